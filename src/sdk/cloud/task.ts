import { insist } from "./insist"
import type { PauseSignal } from "./pauseSignal"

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
 * One transfer under way. Its steps wait here for everything they need: a slot, their turn, room in a queue, the end of a
 * pause. Every wait ends at once when the user stops the transfer or one of its steps fails.
 */
export class Task {
  private readonly stopReason = new Error("Aborted")
  private readonly waiting = new Set<(reason: unknown) => void>()
  private failure?: { reason: unknown }

  constructor(private readonly signals: Signals = {}) {
    if (signals.abortSignal?.aborted) this.stop()
    else signals.abortSignal?.addEventListener("abort", this.stop)
  }

  /** By the user, and not by a failure. */
  get stopped(): boolean {
    return this.failure?.reason === this.stopReason
  }

  readonly stop = (): void => this.fail(this.stopReason)

  /** Only the first failure counts. */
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

  /** Runs a request or another transfer that ends with this one. Each has its own signal: runtimes warn of many listeners. */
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
   * For what a transfer asks for besides a file's chunks: like these it outlasts an outage. Only for what may be repeated.
   * After a stop, no further try begins.
   */
  insist<Value>(request: () => Promise<Value>): Promise<Value> {
    return insist(request, () => {
      if (this.failure) throw this.failure.reason
    })
  }

  /** Between two steps. */
  async checkpoint(): Promise<void> {
    if (this.failure) throw this.failure.reason
    const { pauseSignal } = this.signals
    while (pauseSignal?.isPaused()) await this.wait(pauseSignal.resumed())
  }

  /** Works while it has one of the slots. Who comes first is served first. */
  async hold<Result>(slots: Slots, work: () => Promise<Result>): Promise<Result> {
    // A lock is asked for over the line.
    const slot = this.insist(() => slots.acquire())
    try {
      await this.wait(slot)
      return await work()
    } finally {
      // Whoever was stopped in the queue still gets his slot one day.
      void slot.then(() => slots.release()).catch(() => {})
    }
  }

  /**
   * Takes the items in their order, but up to `most` at once. Settles when no step runs any more: what a failed transfer
   * wrote can then be removed.
   */
  async inParallel<Item>(items: Iterable<Item>, most: number, step: (item: Item) => Promise<void>): Promise<void> {
    const left = items[Symbol.iterator]()
    const stepByStep = async () => {
      for (let next = left.next(); !next.done; next = left.next()) {
        await this.checkpoint()
        await step(next.value)
      }
    }
    await Promise.all(Array.from({ length: most }, () => stepByStep().catch(error => this.fail(error))))
    if (this.failure) throw this.failure.reason
  }

  /** The last moment for a stop: what follows cannot be undone. */
  commit(): void {
    if (this.failure) throw this.failure.reason
    this.close()
  }

  /** Call it in every case: the user's signal may serve many transfers. */
  close(): void {
    this.signals.abortSignal?.removeEventListener("abort", this.stop)
  }
}
