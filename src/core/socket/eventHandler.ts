import * as v from "valibot"

/** `focusedChat` is the conversation on the screen, if any. */
export type EventHandler = (data: unknown, focusedChat: string | undefined) => unknown

/** Creates a handler that ignores events whose `fields` are missing or invalid. Other fields pass through unchecked. */
export function on<Data extends object>(
  fields: { [Name in keyof Data]?: v.GenericSchema<unknown, Data[Name]> },
  handle: (data: Data, focusedChat: string | undefined) => unknown
): EventHandler {
  const schema = v.looseObject(fields as v.ObjectEntries)
  return (data, focusedChat) => v.is(schema, data) && handle(data as Data, focusedChat)
}
