import { eventBus } from "../eventBus"
import { clearOnSignOut } from "../storage/accountData"
import { isAborted } from "../utils/isAborted"
import { errorText } from "./errorText"
import { usePromptsLocked } from "./prompt"

declare module "../eventBus" {
  interface AppEvents {
    notice: Notice
  }
}

export interface Notice {
  kind: "banner" | "errorToast" | "toast"
  text: string
}

/** Banners and toasts, which dismiss themselves. */
export const alerts = {
  /** Shows the red banner that reports most failed actions. */
  error: (description: string, { byLock = false } = {}) => notify({ kind: "banner", text: description }, byLock),
  nativeError: (title: string) => notify({ kind: "errorToast", text: title }),
  normal: (title: string) => notify({ kind: "toast", text: title })
}
export default alerts

/** Shows an error in the banner, unless the user aborted the action. */
export function showError(error: unknown): void {
  if (error instanceof Error && !isAborted(error)) alerts.error(errorText(error))
}

/** The latest failure that happened while the app was locked. */
let deferredFailure: Notice | undefined

/**
 * Notices can contain names, so while the app is locked only those of the lock screen are shown. The latest error is
 * shown after unlocking.
 */
function notify(notice: Notice, byLock = false): void {
  if (byLock || !usePromptsLocked.getState()) eventBus.emit("notice", notice)
  else if (notice.kind !== "toast") deferredFailure = notice
}

usePromptsLocked.subscribe(isLocked => {
  if (isLocked || !deferredFailure) return
  eventBus.emit("notice", deferredFailure)
  deferredFailure = undefined
})
clearOnSignOut(() => (deferredFailure = undefined))
