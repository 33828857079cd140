import type { SerializedError } from "./messages"

/** The app treats an error that contains this word as a cancellation and does not show it. */
const STOP = /aborted/gi
/**
 * The other phrases make the app ask for a two-factor code or offer to sign out. Only server errors may contain them.
 */
const SIGNALS = /aborted|api key not found|invalid api key|please enter your two factor authentication code/gi

/** Returns whether the error means that the user cancelled. */
export const isAborted = (error: unknown): boolean => error instanceof Error && error.message === "Aborted"

/**
 * Serializes an error for the app. Only primitive fields are kept, because objects could contain a request or a key.
 */
export function serializeError(thrown: unknown): SerializedError {
  const error = thrown instanceof Error ? thrown : new Error(String(thrown))
  const { name, message, stack } = error
  const fields = Object.entries(error).filter(([, value]) => isPlain(value))
  return {
    name,
    message: isAborted(error) ? message : message.replace(name === "APIError" ? STOP : SIGNALS, maskSignal),
    stack,
    stringified: JSON.stringify(Object.fromEntries(fields))
  }
}

/** Inserts an invisible character, so that the app does not mistake a file name like "Aborted.txt" for a signal. */
const maskSignal = (words: string): string => `${words.slice(0, 1)}\u2060${words.slice(1)}`

const isPlain = (value: unknown): boolean => ["string", "number", "boolean"].includes(typeof value)
