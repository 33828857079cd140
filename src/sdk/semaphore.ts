interface Waiter {
  resolve: () => void
  reject: (reason: string) => void
}

/** Limits how many async tasks run at once; with one permit it is a mutex. Always release in a `finally` block. */
export class Semaphore {
  private counter = 0
  private waiting: Waiter[] = []

  constructor(private maxCount = 1) {}

  acquire(): Promise<void> {
    if (this.counter < this.maxCount) {
      this.counter++
      return Promise.resolve()
    }
    return new Promise((resolve, reject) => this.waiting.push({ resolve, reject }))
  }

  /** Passes the permit directly to the first waiter, so that a later `acquire` cannot jump the queue. */
  release(): void {
    if (this.counter === 0) return
    this.counter--
    this.processQueue()
  }

  /** Runs the work with a permit. */
  async hold<Result>(work: () => Promise<Result>): Promise<Result> {
    await this.acquire()
    try {
      return await work()
    } finally {
      this.release()
    }
  }

  count(): number {
    return this.counter
  }

  /** Admits one waiter at most; the others follow with later releases. */
  setMax(maxCount: number): void {
    this.maxCount = maxCount
    this.processQueue()
  }

  /** Rejects all waiters and resets the permit count. Returns the number of rejected waiters. */
  purge(): number {
    const refused = this.waiting
    this.waiting = []
    this.counter = 0
    for (const waiter of refused) waiter.reject("Task has been purged")
    return refused.length
  }

  private processQueue(): void {
    if (this.counter >= this.maxCount) return
    const next = this.waiting.shift()
    if (!next) return
    this.counter++
    next.resolve()
  }
}
