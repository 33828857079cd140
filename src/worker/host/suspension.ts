/** Tracks whether the phone has suspended the worker together with the app. */
class Suspension {
  private current?: { since: number; ended: Promise<void>; end: () => void }
  private timeSuspended = 0
  private readonly listeners = new Set<() => void>()

  get isSuspended(): boolean {
    return this.current !== undefined
  }

  suspend(): void {
    if (this.current) return
    let end = () => {}
    const ended = new Promise<void>(resolve => (end = resolve))
    this.current = { since: globalThis.performance.now(), ended, end }
    for (const listener of [...this.listeners]) listener()
  }

  resume(): void {
    if (!this.current) return
    this.timeSuspended += globalThis.performance.now() - this.current.since
    this.current.end()
    this.current = undefined
  }

  /** Resolves when the current suspension ends. The next one can begin before the caller continues. */
  async resumed(): Promise<void> {
    await this.current?.ended
  }

  /** Returns the function that removes the listener. */
  onSuspend(listener: () => void): () => void {
    this.listeners.add(listener)
    return () => void this.listeners.delete(listener)
  }

  /** Returns milliseconds on a clock that stands still during a suspension. */
  now(): number {
    return (this.current?.since ?? globalThis.performance.now()) - this.timeSuspended
  }
}

export const suspension = new Suspension()
