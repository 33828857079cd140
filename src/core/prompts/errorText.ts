import { type TextKey, translateMemoized } from "../text/i18n"
import { isConnectionError, WorkerEndedError } from "../worker/connectionError"

/** Errors with these names were worded for users. All others come from the system, a package or a fault in the code. */
const WORDED = new Set(["Error", "APIError", "CannotOpenError"])

/**
 * The texts for errors with a code: the platform's refusals, and what this app refuses itself. Refusals with another code
 * are shown in the platform's own words, which are English.
 */
const TEXTS = new Map<unknown, TextKey>([
  ["name_taken", "errors.nameTaken"],
  ["invalid_name", "errors.invalidName"],
  ["too_large", "errors.tooLarge"],
  ["storage_full", "alertPrompt.storageUsageOverLimit.title"],
  ["wrong_credentials", "errors.wrongCredentials"],
  ["wrong_password", "errors.wrongPassword"],
  ["wrong_two_factor_code", "errors.wrongCode"],
  ["email_not_confirmed", "errors.emailNotConfirmed"],
  ["email_taken", "errors.emailTaken"],
  ["user_not_found", "errors.userNotFound"],
  ["file_not_found", "errors.itemNoLongerExists"],
  ["folder_not_found", "errors.itemNoLongerExists"],
  ["not_found", "errors.itemNoLongerExists"],
  ["link_not_found", "errors.publicLinkNoLongerExists"],
  ["api_key_not_found", "settings.account.prompts.logout.revoked"],
  ["invalid_api_key", "settings.account.prompts.logout.revoked"]
])

/** Returns what to tell the user about an error. */
export function errorText(error: unknown): string {
  if (!(error instanceof Error)) return translateMemoized("listEmpty.error")
  if (isOutOfSpace(error)) return translateMemoized("errors.notEnoughDiskSpace")
  if (isConnectionError(error) && !(error instanceof WorkerEndedError)) return translateMemoized("errors.youAreOffline")
  const code = "code" in error ? error.code : undefined
  const text = TEXTS.get(code)
  if (text) return translateMemoized(text)
  // Errors of native modules have the name "Error", and a code.
  const isWorded = WORDED.has(error.name) && (error.name === "APIError" || code === undefined)
  return isWorded ? error.message : translateMemoized("listEmpty.error")
}

/**
 * Returns whether an error means that the device is full. Each system words this differently. The platform's refusals are
 * excluded, because they can use the same words for a full account.
 */
export const isOutOfSpace = (error: unknown): boolean =>
  error instanceof Error &&
  error.name !== "APIError" &&
  /QuotaExceeded|storage quota|ENOSPC|no space left|enough space|disk is full/i.test(`${error.name} ${error.message}`)
