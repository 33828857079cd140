import type { PauseSignal } from "./pauseSignal"
import { retryWhileOffline } from "./retryWhileOffline"

export interface Signals {
  abortSignal?: AbortSignal
  pauseSignal?: PauseSignal
}

/** A semaphore or a lock. */
interface Slots {
  acquire(): Promise<void>
  release(): void | Promise<void>
}

/**
 * The state of one running transfer. Its steps do all their waiting through this class, so that every wait rejects at
 * once when the transfer is aborted or a step fails.
 */
export class Task {
  private readonly stopReason = new Error("Aborted")
  private readonly waiting = new Set<(reason: unknown) => void>()
  private failure?: { reason: unknown }

  constructor(private readonly signals: Signals = {}) {
    if (signals.abortSignal?.aborted) this.stop()
    else signals.abortSignal?.addEventListener("abort", this.stop)
  }

  /** True if the transfer was aborted, as opposed to having failed. */
  get stopped(): boolean {
    return this.failure?.reason === this.stopReason
  }

  readonly stop = (): void => this.fail(this.stopReason)

  /** Marks the task as failed and rejects everything that is waiting. Only the first failure is recorded. */
  fail(reason: unknown): void {
    if (this.failure) return
    this.failure = { reason }
    for (const end of [...this.waiting]) end(reason)
  }

  wait<Value>(event: Promise<Value>): Promise<Value> {
    return new Promise((resolve, reject) => {
      void event.then(resolve, reject).finally(() => this.waiting.delete(reject))
      if (this.failure) reject(this.failure.reason)
      else this.waiting.add(reject)
    })
  }

  /**
   * Runs a request or nested transfer that is aborted with this task. Each gets its own signal, because runtimes warn
   * about signals with many listeners.
   */
  async send<Value>(request: (abortSignal: AbortSignal) => Promise<Value>): Promise<Value> {
    if (this.failure) throw this.failure.reason
    const controller = new AbortController()
    const end = () => controller.abort()
    this.waiting.add(end)
    try {
      return await request(controller.signal)
    } finally {
      this.waiting.delete(end)
    }
  }

  /**
   * Retries a request during a network outage, unless the task has been aborted or has failed. The request must be safe
   * to repeat.
   */
  retryWhileOffline<Value>(request: () => Promise<Value>): Promise<Value> {
    return retryWhileOffline(request, () => {
      if (this.failure) throw this.failure.reason
    })
  }

  /** Call this between steps. It throws if the task was aborted or has failed, and waits while it is paused. */
  async checkpoint(): Promise<void> {
    if (this.failure) throw this.failure.reason
    const { pauseSignal } = this.signals
    while (pauseSignal?.isPaused()) await this.wait(pauseSignal.resumed())
  }

  /** Runs the work while holding a semaphore permit or a lock. */
  async hold<Result>(slots: Slots, work: () => Promise<Result>): Promise<Result> {
    // Retry during an outage, because acquiring a lock is a network request.
    const slot = this.retryWhileOffline(() => slots.acquire())
    try {
      await this.wait(slot)
      return await work()
    } finally {
      // A task that was aborted while queued still receives its slot later and must release it.
      void slot.then(() => slots.release()).catch(() => {})
    }
  }

  /**
   * Processes the items in order, up to `concurrency` at a time. Settles only when no step is running, so that a failed
   * transfer's output can be removed safely.
   */
  async inParallel<Item>(
    items: Iterable<Item>,
    concurrency: number,
    step: (item: Item) => Promise<void>
  ): Promise<void> {
    const left = items[Symbol.iterator]()
    const runSteps = async () => {
      for (let next = left.next(); !next.done; next = left.next()) {
        await this.checkpoint()
        await step(next.value)
      }
    }
    await Promise.all(Array.from({ length: concurrency }, () => runSteps().catch(error => this.fail(error))))
    if (this.failure) throw this.failure.reason
  }

  /**
   * Throws if the task was aborted or has failed, and ignores the abort signal from then on. Call it before a step that
   * cannot be undone.
   */
  commit(): void {
    if (this.failure) throw this.failure.reason
    this.close()
  }

  /** Removes the abort listener. Always call this, because one signal may be shared by many transfers. */
  close(): void {
    this.signals.abortSignal?.removeEventListener("abort", this.stop)
  }
}
