/**
 * Waits for work that cannot be aborted, but rejects with "Aborted" as soon as the signal fires. The work keeps
 * running.
 */
export function untilAborted<Result>(work: Promise<Result>, signal: AbortSignal): Promise<Result> {
  return new Promise((resolve, reject) => {
    const abort = () => reject(new Error("Aborted"))
    if (signal.aborted) abort()
    else signal.addEventListener("abort", abort)
    void work.then(resolve, reject).finally(() => signal.removeEventListener("abort", abort))
  })
}

/** Throws if the signal has been aborted. React Native's `AbortSignal` lacks this method. */
export function throwIfAborted(signal: AbortSignal): void {
  if (signal.aborted) throw new Error("Aborted")
}
