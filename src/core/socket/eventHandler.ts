import * as v from "valibot"

/** `focusedChat` is the conversation on the screen, if any. */
export const optionalText = v.fallback(v.string(), "")

/** Platforms send flags as true and false or as 1 and 0. */
export const flag = v.pipe(
  v.union([v.boolean(), v.picklist([0, 1])]),
  v.transform(value => Boolean(value))
)

/** The fields that describe a participant besides the user's id. */
export const participantFields = {
  email: optionalText,
  avatar: optionalText,
  nickName: optionalText,
  metadata: optionalText,
  addedTimestamp: v.fallback(v.number(), 0)
}

export type EventHandler = (data: unknown, focusedChat: string | undefined) => unknown

/**
 * Creates a handler that ignores events whose `fields` are missing or invalid, unless their schema has a fallback. Other
 * fields pass through unchecked.
 */
export function on<Data extends object>(
  fields: { [Name in keyof Data]?: v.GenericSchema<unknown, Data[Name]> },
  handle: (data: Data, focusedChat: string | undefined) => unknown
): EventHandler {
  const schema = v.looseObject(fields as v.ObjectEntries)
  return (data, focusedChat) => {
    const event = v.safeParse(schema, data)
    return event.success && handle(event.output as Data, focusedChat)
  }
}
