type Listener = () => void

/** Holds up a transfer between two of its steps. What a step has begun, it ends. */
export class PauseSignal {
  paused = false
  readonly listeners: Listener[] = []
  private waiting: Listener[] = []

  pause(): void {
    this.paused = true
    for (const listener of this.listeners) listener()
  }

  resume(): void {
    this.paused = false
    const waiting = this.waiting
    this.waiting = []
    for (const wake of waiting) wake()
  }

  onPaused(listener: Listener): void {
    this.listeners.push(listener)
  }

  isPaused(): boolean {
    return this.paused
  }

  /** By the time the caller wakes, it may be paused again. */
  resumed(): Promise<void> {
    return new Promise(resolve => (this.paused ? this.waiting.push(resolve) : resolve()))
  }
}
