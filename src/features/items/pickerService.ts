import { eventBus } from "@/core/eventBus"
import type { PreviewType } from "@/core/utils/previewType"
import { random } from "@/device/random"
import type { ContactRecord, DriveItem } from "@/worker/records"

declare module "@/core/eventBus" {
  interface AppEvents {
    selectDriveItems: PickerMessage<SelectDriveItemsRequest, SelectDriveItemsResponse>
    selectContacts: PickerMessage<SelectContactsRequest, SelectContactsResponse>
  }
}

/** Whoever asks and the picker's screens do not know each other. They go by the request's id. */
type PickerMessage<Request, Response> = { type: "request"; data: Request } | { type: "response"; data: Response }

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

export interface SelectContactsRequest {
  id: string
  type?: "all" | "blocked"
  max?: number
}

export type SelectContactsResponse = { id: string } & (
  { cancelled: true } | { cancelled: false; contacts: ContactRecord[] }
)

export const selectDriveItems = (request: Omit<SelectDriveItemsRequest, "id">): Promise<SelectDriveItemsResponse> =>
  askPicker(
    listener => eventBus.subscribe("selectDriveItems", listener),
    id => eventBus.emit("selectDriveItems", { type: "request", data: { ...request, id } })
  )

export const selectContacts = (request: Omit<SelectContactsRequest, "id">): Promise<SelectContactsResponse> =>
  askPicker(
    listener => eventBus.subscribe("selectContacts", listener),
    id => eventBus.emit("selectContacts", { type: "request", data: { ...request, id } })
  )

/** Opens a picker and answers what the user chose. Never fails; the first answer counts. */
function askPicker<Response extends { id: string }>(
  subscribe: (listener: (message: PickerMessage<unknown, Response>) => void) => { remove: () => void },
  request: (id: string) => void
): Promise<Response> {
  return new Promise(resolve => {
    const id = random.uuid()
    // Ahead of the request, which may be answered at once.
    const subscription = subscribe(message => {
      if (message.type !== "response" || message.data.id !== id) return
      subscription.remove()
      resolve(message.data)
    })
    request(id)
  })
}
