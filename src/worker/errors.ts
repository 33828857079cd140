import type { SerializedError } from "./messages"

/** At these words the app ends an action silently, asks for a code, or asks to sign out and delete everything. */
const SIGNALS = /aborted|api key not found|invalid api key|please enter your two factor authentication code/gi

/** Of a transfer that the user stopped. */
const STOPPED = "Aborted"

export const isStop = (error: unknown): boolean => error instanceof Error && error.message === STOPPED

/** Only plain fields go along, a code for example: anything else could hold a request or a key. */
export function serializeError(error: unknown): SerializedError {
  const { name, message, stack } = error instanceof Error ? error : new Error(String(error))
  const fields = Object.entries(Object(error) as object).filter(([, value]) => isPlain(value))
  return {
    name,
    message: name === "APIError" || isStop(error) ? message : message.replace(SIGNALS, harmless),
    stack,
    stringified: JSON.stringify(Object.fromEntries(fields))
  }
}

/** A file may be named "Aborted.txt". An invisible letter keeps the app from taking its name for a signal. */
const harmless = (words: string): string => `${words.slice(0, 1)}\u2060${words.slice(1)}`

const isPlain = (value: unknown): boolean => ["string", "number", "boolean"].includes(typeof value)
