import { eventBus } from "@/core/eventBus"
import { askPicker, type PickerMessage } from "@/core/prompts/askPicker"
import type { PreviewType } from "@/core/utils/previewType"
import type { DriveItem } from "@/worker/records"

declare module "@/core/eventBus" {
  interface AppEvents {
    selectDriveItems: PickerMessage<SelectDriveItemsRequest, SelectDriveItemsResponse>
  }
}

export interface SelectDriveItemsRequest {
  id: string
  /** Folders, unless it says otherwise. */
  type?: "file" | "directory"
  /** 1, unless it says otherwise. */
  max?: number
  /** Uuids of what can neither be chosen nor opened: a folder does not go into itself. */
  toMove?: string[]
  /** Only files of these kinds. */
  previewTypes?: PreviewType[]
  /** Only files whose names end in one of these. */
  extensions?: string[]
}

export type SelectDriveItemsResponse = { id: string } & (
  | { cancelled: true }
  /** In the order in which they were selected. */
  | { cancelled: false; items: DriveItem[] }
)

export const selectDriveItems = (request: Omit<SelectDriveItemsRequest, "id">): Promise<SelectDriveItemsResponse> =>
  askPicker(
    listener => eventBus.subscribe("selectDriveItems", listener),
    id => eventBus.emit("selectDriveItems", { type: "request", data: { ...request, id } })
  )
