import { translateMemoized } from "../text/i18n"
import { isConnectionError, WorkerEndedError } from "../worker/connectionError"

/** Errors with these names were worded for users. All others come from the system, a package or a fault in the code. */
const WORDED = new Set(["Error", "APIError", "NameTakenError", "CannotOpenError"])

/** Returns what to tell the user about an error. */
export function errorText(error: unknown): string {
  if (!(error instanceof Error)) return translateMemoized("listEmpty.error")
  if (isOutOfSpace(error)) return translateMemoized("errors.notEnoughDiskSpace")
  if (isConnectionError(error) && !(error instanceof WorkerEndedError)) return translateMemoized("errors.youAreOffline")
  // Errors of native modules have the name "Error", and a code.
  const isWorded = WORDED.has(error.name) && (error.name === "APIError" || !("code" in error))
  return isWorded ? error.message : translateMemoized("listEmpty.error")
}

/** Returns whether an error means that the device is full. Each system words this differently. */
export const isOutOfSpace = (error: unknown): boolean =>
  error instanceof Error &&
  /QuotaExceeded|storage quota|ENOSPC|no space left|enough space|disk is full/i.test(`${error.name} ${error.message}`)
