import { refuse, refuseField } from "./refusal"

/** Validates the format of one request field. */
export interface Field<T> {
  /** Describes valid values in error messages, completing the sentence "… must be". */
  expected: string
  accepts: (value: unknown) => value is T
}

export type Fields = Record<string, Field<unknown>>

/** The validated input that a handler receives for a set of fields. */
export type Input<F extends Fields> = { [Name in keyof F]: F[Name] extends Field<infer T> ? T : never }

const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/

const isUUID = (value: unknown): value is string => typeof value === "string" && UUID.test(value)

export const id: Field<string> = { expected: "a UUID", accepts: isUUID }

/**
 * Accepts any string, even an empty one, because names, keys and hashes are opaque to the server. Lone surrogates are
 * rejected, since they would not survive being stored.
 */
export const text: Field<string> = {
  expected: "a text",
  accepts: (value): value is string => typeof value === "string" && !/\p{Surrogate}/u.test(value)
}

export const number: Field<number> = { expected: "a number", accepts: value => typeof value === "number" }

/** Accepts a non-negative integer. */
export const unsignedInt: Field<number> = {
  expected: "a whole number from 0 on",
  accepts: (value): value is number => Number.isSafeInteger(value) && Number(value) >= 0
}

/** Accepts a non-negative integer written as a string, as in query parameters. */
export const unsignedIntString: Field<string> = {
  expected: "a whole number from 0 on",
  accepts: (value): value is string => typeof value === "string" && /^\d{1,9}$/.test(value)
}

export const flag: Field<boolean> = { expected: "true or false", accepts: value => typeof value === "boolean" }

/** Accepts a boolean that is sent as 1 or 0. */
export const numericFlag: Field<0 | 1> = { expected: "1 or 0", accepts: value => value === 1 || value === 0 }

export const oneOf = <Word extends string>(...words: Word[]): Field<Word> => ({
  expected: words.map(each => `"${each}"`).join(" or "),
  accepts: (value): value is Word => words.some(each => each === value)
})

/** Accepts a UUID or one of the given keywords. */
export const idOr = (...words: string[]): Field<string> => ({
  expected: `a UUID or ${oneOf(...words).expected}`,
  accepts: (value): value is string => isUUID(value) || oneOf(...words).accepts(value)
})

export const optional = <T>(field: Field<T>): Field<T | undefined> => ({
  expected: field.expected,
  accepts: (value): value is T | undefined => value === undefined || field.accepts(value)
})

export const listOf = <T>(field: Field<T>, maxLength = Infinity): Field<T[]> => ({
  expected: `a list${maxLength === Infinity ? "" : ` of at most ${maxLength} entries`}, each ${field.expected}`,
  accepts: (value): value is T[] => Array.isArray(value) && value.length <= maxLength && value.every(field.accepts)
})

export const record = <F extends Fields>(fields: F): Field<Input<F>> => ({
  expected: `{${Object.keys(fields).join(", ")}}`,
  accepts: (value): value is Input<F> => isRecord(value) && findInvalidField(fields, value) === undefined
})

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value)

/**
 * Validates a request's input. Returns only the declared fields, because some handlers store the whole input as a row,
 * and the name of an undeclared field would become part of the SQL.
 */
export function readInput<F extends Fields>(fields: F, input: unknown): Input<F> {
  check(fields, input)
  const declared = Object.keys(fields).filter(name => name in input)
  return Object.fromEntries(declared.map(name => [name, input[name]])) as Input<F>
}

export function check<F extends Fields>(fields: F, input: unknown): asserts input is Input<F> {
  if (!isRecord(input)) refuse("invalid_request", "Invalid request: the body must be a JSON object of at most 8 MiB.")
  const wrong = findInvalidField(fields, input)
  if (wrong) refuseField(wrong[0], wrong[1].expected)
}

const findInvalidField = (fields: Fields, input: Record<string, unknown>): [string, Field<unknown>] | undefined =>
  Object.entries(fields).find(([name, field]) => !field.accepts(input[name]))
