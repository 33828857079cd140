import { eventBus } from "../eventBus"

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
  error: (description: string) => eventBus.emit("notice", { kind: "banner", text: description }),
  nativeError: (title: string) => eventBus.emit("notice", { kind: "errorToast", text: title }),
  normal: (title: string) => eventBus.emit("notice", { kind: "toast", text: title })
}
export default alerts

/** Whoever started an action shows its failure, unless the user stopped it. */
export function showError(error: unknown): void {
  if (error instanceof Error && !/aborted/i.test(error.message)) alerts.error(error.message)
}
