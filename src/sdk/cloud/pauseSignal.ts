type Listener = () => void

/** Pauses a transfer between steps. A step that has already started runs to completion. */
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

  /** Resolves on resume. The signal may be paused again by the time the caller continues. */
  resumed(): Promise<void> {
    return new Promise(resolve => (this.paused ? this.waiting.push(resolve) : resolve()))
  }
}
