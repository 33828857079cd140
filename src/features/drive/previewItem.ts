import type { DriveFile } from "@/worker/records"

/** The file that the text, PDF or DOCX screen opens. It is passed in the route parameter "item". */
export type PreviewItem =
  | {
      type: "cloud"
      driveItem: DriveFile
      /** Set for files in the trash and files shared by other users, which cannot be saved. */
      readOnly?: boolean
    }
  | { type: "remote"; uri: string; name: string }

export const nameOfPreviewItem = (item: PreviewItem): string =>
  item.type === "cloud" ? item.driveItem.name : item.name
