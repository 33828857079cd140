export interface ExecutableTimeout {
  id: ReturnType<typeof setTimeout>
  /** Cancels the timer and runs the callback now, even if it has already run. */
  execute: () => void
  cancel: () => void
}

/** Creates a timeout whose callback can be run early, for example when the app goes to the background. */
export function createExecutableTimeout(work: () => void, delay: number): ExecutableTimeout {
  const id = setTimeout(work, delay)
  const cancel = () => clearTimeout(id)
  return {
    id,
    cancel,
    execute() {
      cancel()
      work()
    }
  }
}
