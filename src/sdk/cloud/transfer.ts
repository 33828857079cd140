import type { Semaphore } from "../semaphore"
import { type Signals, Task } from "./task"

/** What every upload and download takes, of files and of folders. */
export interface TransferOptions extends Signals {
  /** Plain bytes since the last call. Negative when a repetition starts again from the beginning. */
  onProgress?: (bytes: number, id: unknown) => void
  onProgressId?: unknown
  /** Before it waits for its slot. */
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
