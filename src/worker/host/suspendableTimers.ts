// The build of the phone's worker puts these exports in place of the globals with the same names, so that no timer
// keeps a suspended worker busy and no timeout counts the time asleep. The runtime's own modules keep the real ones.
import { suspension } from "./suspension"

class Timer {
  private handle?: ReturnType<typeof globalThis.setTimeout>
  private due: number
  private isCleared = false
  private readonly unsubscribe = suspension.onSuspend(() => this.schedule())

  constructor(
    private readonly callback: () => void,
    private readonly delay: number,
    private readonly repeats: boolean
  ) {
    this.due = suspension.now() + delay
    this.schedule()
  }

  clear(): void {
    this.isCleared = true
    globalThis.clearTimeout(this.handle)
    this.unsubscribe()
  }

  private schedule(): void {
    globalThis.clearTimeout(this.handle)
    if (this.isCleared) return
    if (suspension.isSuspended) void suspension.resumed().then(() => this.schedule())
    else this.handle = globalThis.setTimeout(() => this.fire(), this.due - suspension.now())
  }

  private fire(): void {
    if (this.repeats) {
      this.due = suspension.now() + this.delay
      this.schedule()
    } else {
      this.clear()
    }
    this.callback()
  }
}

export const setTimeout = (callback: () => void, delay = 0): Timer => new Timer(callback, delay, false)
export const setInterval = (callback: () => void, delay = 0): Timer => new Timer(callback, delay, true)
export const clearTimeout = (timer?: Timer): void => timer?.clear()
export const clearInterval = clearTimeout
export const performance = { now: (): number => suspension.now() }
