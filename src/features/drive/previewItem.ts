import type { DriveFile } from "@/worker/records"

/** What the screens for texts, PDF files and documents open. It travels as a route record under the name "item". */
export type PreviewItem =
  | {
      type: "cloud"
      driveItem: DriveFile
      /** Set for files in the trash and files that somebody else shares. They cannot be saved. */
      readOnly?: boolean
    }
  | { type: "remote"; uri: string; name: string }

export const nameOfPreviewItem = (item: PreviewItem): string =>
  item.type === "cloud" ? item.driveItem.name : item.name
