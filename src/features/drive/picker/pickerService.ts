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
  /** The type of item to select. Defaults to "directory". */
  type?: "file" | "directory"
  /** The maximum number of items to select. Defaults to 1. */
  max?: number
  /** The UUIDs of the items being moved. They cannot be selected or opened, so a folder cannot be moved into itself. */
  toMove?: string[]
  /** Restricts the selection to files with one of these preview types. */
  previewTypes?: PreviewType[]
  /** Restricts the selection to files with one of these extensions. */
  extensions?: string[]
}

export type SelectDriveItemsResponse = { id: string } & (
  | { cancelled: true }
  /** The items are in the order in which they were selected. */
  | { cancelled: false; items: DriveItem[] }
)

export const selectDriveItems = (request: Omit<SelectDriveItemsRequest, "id">): Promise<SelectDriveItemsResponse> =>
  askPicker(
    listener => eventBus.subscribe("selectDriveItems", listener),
    id => eventBus.emit("selectDriveItems", { type: "request", data: { ...request, id } })
  )
