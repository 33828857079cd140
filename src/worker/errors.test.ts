/*
 * Checks that `serializeError` lets the app's signal phrases through only where they are genuine,
 * and that it passes on no field whose value is an object.
 */
import { expect, test } from "vitest"
import { APIError } from "@/sdk/api/apiError"
import { serializeError } from "./errors"

/** The phrases that the app looks for in error messages. */
const SIGNAL = /aborted|api key not found|invalid api key|please enter your two factor authentication code/i

const errors: [error: Error, isSignal: boolean][] = [
  [new Error("Aborted"), true],
  [new APIError({ code: "invalid_api_key", message: "Invalid API key." }), true],
  [new APIError({ code: "conflict", message: "The change was aborted." }), false],
  [new DOMException("The transaction was aborted.", "AbortError"), false],
  [new Error('"Invalid API key.txt" was changed while it was uploaded.'), false]
]
test.each(errors)("the app treats %s as an abort or a rejected API key: %s", (error, isSignal) => {
  const { name, message } = serializeError(error)
  // Taking the word joiner out must restore the original text. `replace` with a string removes
  // only the first match, so a message in this table may contain at most one masked phrase.
  expect([name, message.replace("\u2060", "")]).toEqual([error.name, error.message])
  expect(SIGNAL.test(message)).toBe(isSignal)
})

// The field that refers to the error itself would make `JSON.stringify` throw if objects were not
// filtered out first.
test("only an error's plain-data fields are sent to the app", () => {
  const error = Object.assign(new Error("No."), { code: 7, request: { key: "secret" }, self: {} })
  error.self = error
  expect(serializeError(error)).toMatchObject({ message: "No.", stringified: '{"code":7}' })
  expect(serializeError("a text")).toMatchObject({ name: "Error", message: "a text", stringified: "{}" })
})
