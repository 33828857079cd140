import { refuse, refuseField } from "./refusal"

/** What a request field must be, by its form alone. */
export interface Field<T> {
  /** Completes the sentence "… must be". */
  wanted: string
  accepts: (value: unknown) => value is T
}

export type Fields = Record<string, Field<unknown>>

/** The types that a handler sees. */
export type Input<F extends Fields> = { [Name in keyof F]: F[Name] extends Field<infer T> ? T : never }

const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/

export const isUUID = (value: unknown): value is string => typeof value === "string" && UUID.test(value)

export const id: Field<string> = { wanted: "a UUID", accepts: isUUID }

/** Any text, the empty one too: names, keys and hashes arrive sealed. Half a letter would not be found again. */
export const text: Field<string> = {
  wanted: "a text",
  accepts: (value): value is string => typeof value === "string" && !/\p{Surrogate}/u.test(value)
}

export const number: Field<number> = { wanted: "a number", accepts: value => typeof value === "number" }

/** A number that counts or numbers something. */
export const whole: Field<number> = {
  wanted: "a whole number from 0 on",
  accepts: (value): value is number => Number.isSafeInteger(value) && Number(value) >= 0
}

/** As `whole`, for query parameters. */
export const digits: Field<string> = {
  wanted: "a whole number from 0 on",
  accepts: (value): value is string => typeof value === "string" && /^\d{1,9}$/.test(value)
}

export const flag: Field<boolean> = { wanted: "true or false", accepts: value => typeof value === "boolean" }

/** A flag that travels as a number. */
export const bit: Field<0 | 1> = { wanted: "1 or 0", accepts: value => value === 1 || value === 0 }

export const word = <Word extends string>(...words: Word[]): Field<Word> => ({
  wanted: words.map(each => `"${each}"`).join(" or "),
  accepts: (value): value is Word => words.some(each => each === value)
})

/** A UUID, or a word that stands for one in this place. */
export const idOr = (...words: string[]): Field<string> => ({
  wanted: `a UUID or ${word(...words).wanted}`,
  accepts: (value): value is string => isUUID(value) || word(...words).accepts(value)
})

export const maybe = <T>(field: Field<T>): Field<T | undefined> => ({
  wanted: field.wanted,
  accepts: (value): value is T | undefined => value === undefined || field.accepts(value)
})

export const listOf = <T>(field: Field<T>, most = Infinity): Field<T[]> => ({
  wanted: `a list${most === Infinity ? "" : ` of at most ${most} entries`}, each ${field.wanted}`,
  accepts: (value): value is T[] => Array.isArray(value) && value.length <= most && value.every(field.accepts)
})

export const record = <F extends Fields>(fields: F): Field<Input<F>> => ({
  wanted: `{${Object.keys(fields).join(", ")}}`,
  accepts: (value): value is Input<F> => isRecord(value) && wrongField(fields, value) === undefined
})

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value)

export function check<F extends Fields>(fields: F, input: unknown): asserts input is Input<F> {
  if (!isRecord(input)) refuse("invalid_request", "Invalid request: the body must be a JSON object of at most 8 MiB.")
  const wrong = wrongField(fields, input)
  if (wrong) refuseField(wrong[0], wrong[1].wanted)
}

const wrongField = (fields: Fields, input: Record<string, unknown>): [string, Field<unknown>] | undefined =>
  Object.entries(fields).find(([name, field]) => !field.accepts(input[name]))
