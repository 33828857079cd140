import type { Semaphore } from "../semaphore"
import { type Signals, Task } from "./task"

/** Options common to all uploads and downloads of files and folders. */
export interface TransferOptions extends Signals {
  /** Reports the plaintext bytes transferred since the last call. The count is negative when a retry starts over. */
  onProgress?: (bytes: number, id: unknown) => void
  onProgressId?: unknown
  /** Called before the transfer waits for a free slot. */
  onQueued?: () => void
  onStarted?: () => void
  onFinished?: () => void
  onError?: (error: unknown) => void
}

export async function runTransfer<Result>(
  slots: Semaphore,
  { onQueued, onStarted, onFinished, onError, ...signals }: TransferOptions,
  work: (task: Task) => Promise<Result>,
  task = new Task(signals)
): Promise<Result> {
  try {
    onQueued?.()
    return await task.hold(slots, async () => {
      onStarted?.()
      const result = await work(task)
      onFinished?.()
      return result
    })
  } catch (error) {
    onError?.(error)
    throw error
  } finally {
    task.close()
  }
}
