interface Waiter {
  admit: () => void
  refuse: (reason: string) => void
}

/** Orders interleaved asynchronous tasks. Release in a `finally` what was acquired; one permit makes it a mutex. */
export class Semaphore {
  private counter = 0
  private waiting: Waiter[] = []

  constructor(private maxCount = 1) {}

  acquire(): Promise<void> {
    if (this.counter < this.maxCount) {
      this.counter++
      return Promise.resolve()
    }
    return new Promise((admit, refuse) => this.waiting.push({ admit, refuse }))
  }

  /** Hands the permit to the first waiter before anyone who comes later in the same turn. */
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

  /** Refuses everyone who waits and forgets who holds a permit. Returns the number of refused waiters. */
  purge(): number {
    const refused = this.waiting
    this.waiting = []
    this.counter = 0
    for (const waiter of refused) waiter.refuse("Task has been purged")
    return refused.length
  }

  private processQueue(): void {
    if (this.counter >= this.maxCount) return
    const next = this.waiting.shift()
    if (!next) return
    this.counter++
    next.admit()
  }
}
