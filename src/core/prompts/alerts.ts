import { eventBus } from "../eventBus"
import { emptyAtSignOut } from "../storage/accountData"
import { useOnlyLockAsks } from "./prompt"

declare module "../eventBus" {
  interface AppEvents {
    notice: Notice
  }
}

export interface Notice {
  kind: "banner" | "errorToast" | "toast"
  text: string
}

/** Short notices. They go away by themselves. */
export const alerts = {
  /** The red banner: how nearly every failure of an action is told. */
  error: (description: string, { byLock = false } = {}) => notify({ kind: "banner", text: description }, byLock),
  nativeError: (title: string) => notify({ kind: "errorToast", text: title }),
  normal: (title: string) => notify({ kind: "toast", text: title })
}
export default alerts

/** Whoever started an action shows its failure, unless the user stopped it. */
export function showError(error: unknown): void {
  if (error instanceof Error && !/aborted/i.test(error.message)) alerts.error(error.message)
}

/** The latest failure that happened while the app was locked. */
let withheld: Notice | undefined

/** Notices name files and people, so under the app lock only its own are shown. A failure waits for the unlock. */
function notify(notice: Notice, byLock = false): void {
  if (byLock || !useOnlyLockAsks.getState()) eventBus.emit("notice", notice)
  else if (notice.kind !== "toast") withheld = notice
}

useOnlyLockAsks.subscribe(isLocked => {
  if (isLocked || !withheld) return
  eventBus.emit("notice", withheld)
  withheld = undefined
})
emptyAtSignOut(() => (withheld = undefined))
