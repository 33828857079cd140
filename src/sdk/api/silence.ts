/** Silence is counted in steps, not by the clock: a phone that slept for an hour has not waited for an hour. */
const STEPS = 10

/** Tells everyone who waits when nothing has moved for `limit` milliseconds. */
export class Silence {
  private readonly waiting = new Set<() => void>()
  private steps = 0
  private timer?: ReturnType<typeof setInterval>

  constructor(private readonly limit: number) {}

  moved(): void {
    this.steps = 0
  }

  /** Answers the function that ends the waiting. */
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
