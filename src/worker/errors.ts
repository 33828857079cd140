import type { SerializedError } from "./messages"

/** At this word the app ends an action silently. */
const STOP = /aborted/gi
/** Here it also asks for a code, or asks to sign out and delete everything. Only the platform may say so. */
const SIGNALS = /aborted|api key not found|invalid api key|please enter your two factor authentication code/gi

/** By the user. */
export const isStop = (error: unknown): boolean => error instanceof Error && error.message === "Aborted"

/** Only plain fields go along, a code for example: anything else could hold a request or a key. */
export function serializeError(thrown: unknown): SerializedError {
  const error = thrown instanceof Error ? thrown : new Error(String(thrown))
  const { name, message, stack } = error
  const fields = Object.entries(error).filter(([, value]) => isPlain(value))
  return {
    name,
    message: isStop(error) ? message : message.replace(name === "APIError" ? STOP : SIGNALS, harmless),
    stack,
    stringified: JSON.stringify(Object.fromEntries(fields))
  }
}

/** A file may be named "Aborted.txt". An invisible letter keeps the app from taking its name for a signal. */
const harmless = (words: string): string => `${words.slice(0, 1)}\u2060${words.slice(1)}`

const isPlain = (value: unknown): boolean => ["string", "number", "boolean"].includes(typeof value)
