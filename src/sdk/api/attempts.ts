import { sleep } from "../utils/sleep"
import { APIError } from "./apiError"
import { ConnectionError } from "./connectionError"

/** Callers take this word for the user's stop: no other message may hold it. */
const STOPPED = "Aborted"

/** An attempt in which nothing moved any more. */
export class SilentError extends ConnectionError {}

/** Tries again after each of the pauses while the line, and not the platform's refusal, is what fails. */
export async function repeat<Answer>(
  pauses: Iterable<number>,
  attempt: () => Promise<Answer>,
  signal?: AbortSignal
): Promise<Answer> {
  const left = pauses[Symbol.iterator]()
  let isLast = false
  for (;;) {
    try {
      return await attempt()
    } catch (error) {
      const pause = left.next()
      if (pause.done || isLast || !isPassing(error) || signal?.aborted) throw error
      // It has waited long enough. One more attempt, on a new connection, tells whether the line is back.
      isLast = error instanceof SilentError
      await sleep(pause.value)
      if (signal?.aborted) throw error
    }
  }
}

const isPassing = (error: unknown): boolean =>
  error instanceof ConnectionError || (error instanceof APIError && error.code === "chunk_damaged")

interface Limits {
  abortSignal?: AbortSignal
  timeout?: number
}

/**
 * Settles like the work, or at once when the caller stops it. The signal decides, never a message: runtimes word
 * time-outs and cut answers like a stop.
 */
export function stoppable<Answer>(
  { abortSignal, timeout }: Limits,
  work: (signal: AbortSignal) => Promise<Answer>
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    if (abortSignal?.aborted) return reject(new Error(STOPPED))
    const controller = new AbortController()
    const end = (error: Error) => {
      reject(error)
      controller.abort()
    }
    const stop = () => end(new Error(STOPPED))
    const timer = timeout === undefined ? undefined : setTimeout(() => end(new ConnectionError()), timeout)
    abortSignal?.addEventListener("abort", stop)
    void work(controller.signal)
      .then(resolve, reject)
      .finally(() => {
        clearTimeout(timer)
        abortSignal?.removeEventListener("abort", stop)
      })
  })
}
