import * as v from "valibot"
import { isUUID } from "../utils/isUUID"

// The app draws and caches what the platform answers, so every answer is validated where it is read. A record may have
// more fields than those that are named.

type Schema<T> = v.GenericSchema<unknown, T>

/** The platform's answer is not what the app expects. Users read a text from the catalogues instead of the message. */
class InvalidAnswerError extends Error {
  // Set explicitly, because minifiers rename classes.
  override name = "InvalidAnswerError"
}

/** Creates the function that reads an endpoint's answer. It throws if the answer cannot be used. */
export const read =
  <T>(schema: Schema<T>) =>
  (answer: unknown): T => {
    const result = v.safeParse(schema, answer)
    if (!result.success) throw new InvalidAnswerError("The server sent an answer that this app cannot read.")
    return result.output
  }

type Outputs<Fields extends v.ObjectEntries> = { [Name in keyof Fields]: v.InferOutput<Fields[Name]> }
type Optional<T> = { [Name in keyof T]-?: undefined extends T[Name] ? Name : never }[keyof T]
/** The type of a record with these fields. Those that can be undefined are optional. */
type RecordOf<Fields extends v.ObjectEntries, T = Outputs<Fields>> = Omit<T, Optional<T>> &
  Partial<Pick<T, Optional<T>>>

export const record = <Fields extends v.ObjectEntries>(fields: Fields): Schema<RecordOf<Fields>> =>
  v.looseObject(fields) as v.GenericSchema as Schema<RecordOf<Fields>>

/**
 * Reads a list that is only shown, and leaves out the entries that cannot be used. Where a missing entry would do harm,
 * for example in a folder that is downloaded or among the receivers of a file, use `v.array`, which refuses the list.
 */
export const shownList = <T>(entry: Schema<T>): Schema<T[]> =>
  v.pipe(
    v.array(v.unknown()),
    v.transform(entries =>
      entries.flatMap(each => {
        const result = v.safeParse(entry, each)
        return result.success ? [result.output] : []
      })
    )
  )

/** Like `v.array`, but leaves out entries without an identifier, with which the app could do nothing. */
export const identifiedList = <T extends { uuid: string }>(entry: Schema<T>): Schema<T[]> =>
  v.pipe(
    v.array(v.unknown()),
    v.transform(entries => entries.filter(each => v.is(v.object({ uuid: identifier }), each))),
    v.array(entry)
  )

/** The UUID of an item that can get local files. These are named after it, and "../auth" would lead somewhere else. */
export const uuid: Schema<string> = v.pipe(v.string(), v.check(isUUID))

/** Identifies any other record. */
export const identifier: Schema<string> = v.pipe(v.string(), v.nonEmpty())

/** The latest date that JavaScript can represent, in milliseconds. */
const MAX_TIME = 8.64e15

export const time: Schema<number> = v.pipe(v.number(), v.minValue(0), v.maxValue(MAX_TIME))

/** Platforms send flags as true and false or as 1 and 0. */
export const flag: Schema<boolean> = v.pipe(
  v.union([v.boolean(), v.picklist([0, 1])]),
  v.transform(value => value === true || value === 1)
)

/** A flag that callers expect as 1 or 0. */
export const numericFlag: Schema<number> = v.pipe(
  flag,
  v.transform(value => (value ? 1 : 0))
)

// Fields that the app can do without. A missing or invalid value is replaced.

export const optionalText: Schema<string> = v.fallback(v.string(), "")
export const optionalNumber: Schema<number> = v.fallback(v.pipe(v.number(), v.finite()), 0)
export const optionalFlag: Schema<boolean> = v.fallback(flag, false)
export const optionalNumericFlag: Schema<number> = v.fallback(numericFlag, 0)
export const optionalTime: Schema<number> = v.fallback(time, 0)

/** Like the schemas above, but the field stays undefined. */
export const maybe = <T>(schema: Schema<T>): Schema<T | undefined> => v.fallback(v.optional(schema), undefined)
