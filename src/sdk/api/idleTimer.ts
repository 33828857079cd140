/** Idle time is counted in timer ticks instead of clock time, so that time the phone spends asleep does not count. */
const STEPS = 10

/** Calls its listeners when no progress has been reported for `limit` milliseconds. */
export class IdleTimer {
  private readonly waiting = new Set<() => void>()
  private steps = 0
  private timer?: ReturnType<typeof setInterval>

  constructor(private readonly limit: number) {}

  moved(): void {
    this.steps = 0
  }

  /** Registers a timeout callback and returns a function that removes it. */
  wait(expired: () => void): () => void {
    if (this.waiting.size === 0) {
      this.steps = 0
      this.timer = setInterval(() => this.step(), this.limit / STEPS)
    }
    this.waiting.add(expired)
    return () => {
      if (this.waiting.delete(expired) && this.waiting.size === 0) clearInterval(this.timer)
    }
  }

  private step(): void {
    this.steps++
    if (this.steps < STEPS) return
    this.steps = 0
    for (const expired of [...this.waiting]) expired()
  }
}
