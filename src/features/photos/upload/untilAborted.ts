/** Waits for work that takes no signal, but fails with "Aborted" as soon as the signal is set. The work runs on. */
export function untilAborted<Result>(work: Promise<Result>, signal: AbortSignal): Promise<Result> {
  return new Promise((resolve, reject) => {
    const abort = () => reject(new Error("Aborted"))
    if (signal.aborted) abort()
    else signal.addEventListener("abort", abort)
    void work.then(resolve, reject).finally(() => signal.removeEventListener("abort", abort))
  })
}

/** React Native's `AbortSignal` has no method for this. */
export function throwIfAborted(signal: AbortSignal): void {
  if (signal.aborted) throw new Error("Aborted")
}
