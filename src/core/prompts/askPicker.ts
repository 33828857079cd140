import { random } from "@/device/random"

/** The caller and the picker's screen talk over the event bus. A response repeats the id of its request. */
export type PickerMessage<Request, Response> = { type: "request"; data: Request } | { type: "response"; data: Response }

/** Opens a picker and resolves with its first response. Never rejects. */
export function askPicker<Response extends { id: string }>(
  subscribe: (listener: (message: PickerMessage<unknown, Response>) => void) => { remove: () => void },
  request: (id: string) => void
): Promise<Response> {
  return new Promise(resolve => {
    const id = random.uuid()
    // Subscribe first, because the request may be answered synchronously.
    const subscription = subscribe(message => {
      if (message.type !== "response" || message.data.id !== id) return
      subscription.remove()
      resolve(message.data)
    })
    request(id)
  })
}
