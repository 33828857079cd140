/** `focusedChat` is the conversation on the screen, if any. */
export type EventHandler = (data: unknown, focusedChat: string | undefined) => unknown

type Guard<Value> = (value: unknown) => value is Value

export const isText: Guard<string> = value => typeof value === "string"
export const isNumber: Guard<number> = value => typeof value === "number"
export const isFlag: Guard<boolean> = value => typeof value === "boolean"

/** Handles events that have the needed fields. Others are damaged, and nothing is to be done about them. */
export function on<Data extends object>(
  needed: { [Name in keyof Data]?: Guard<Data[Name]> },
  handle: (data: Data, focusedChat: string | undefined) => unknown
): EventHandler {
  const names = Object.keys(needed) as (keyof Data)[]
  const isReadable = (data: unknown): data is Data =>
    typeof data === "object" && data !== null && names.every(name => needed[name]?.(Reflect.get(data, name)))
  return (data, focusedChat) => isReadable(data) && handle(data, focusedChat)
}
