export interface ExecutableTimeout {
  id: ReturnType<typeof setTimeout>
  /** Now instead of later, also after the time has passed. */
  execute: () => void
  cancel: () => void
}

/** For work that can wait, but not until the app is left. */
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
