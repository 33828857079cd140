import { sleep } from "../utils/sleep"
import { APIError } from "./apiError"
import { ConnectionError } from "./connectionError"

/** The message of a cancellation. Callers look for this word, so no other error message may contain it. */
const ABORT_MESSAGE = "Aborted"

/** A request timed out because no data was sent or received. */
export class IdleTimeoutError extends ConnectionError {}

/** Retries after each of the given delays for as long as the error is transient. */
export async function withRetries<Answer>(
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
      if (pause.done || isLast || !isTransient(error) || signal?.aborted) throw error
      // An idle timeout has already taken long, so make only one more attempt, on a new connection.
      isLast = error instanceof IdleTimeoutError
      await sleep(pause.value)
      if (signal?.aborted) throw error
    }
  }
}

const isTransient = (error: unknown): boolean =>
  error instanceof ConnectionError || (error instanceof APIError && error.code === "chunk_damaged")

interface Limits {
  abortSignal?: AbortSignal
  timeout?: number
}

/**
 * Runs the work, and rejects at once on abort or timeout. Only the signal identifies a cancellation, because runtimes
 * also report timeouts and truncated responses as aborts.
 */
export function runAbortable<Answer>(
  { abortSignal, timeout }: Limits,
  work: (signal: AbortSignal) => Promise<Answer>
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    if (abortSignal?.aborted) return reject(new Error(ABORT_MESSAGE))
    const controller = new AbortController()
    const end = (error: Error) => {
      reject(error)
      controller.abort()
    }
    const stop = () => end(new Error(ABORT_MESSAGE))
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
