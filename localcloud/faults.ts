/** The effect that an injected fault has on a request. */
export type Effect =
  | { refuse: { code: string; message: string } }
  | { delay: number }
  /** The request is not executed and gets no response. */
  | { drop: true }
  /** The request is executed, but its response is lost. */
  | { lose: true }
  /** The connection closes after half of the response body. */
  | { cut: true }
  /** Responses are held until `times` requests have arrived, and are then sent in reverse order. */
  | { reverse: true }

interface Fault {
  path: string
  email?: string
  /** The number of requests to affect. With 0, the fault stays until it is deleted. */
  times: number
  do: Effect
}

/** The faults that a test has injected. The first one that matches a request is applied to it. */
export class Faults {
  private faults: (Fault & { left: number; held: (() => void)[] })[] = []

  add(fault: Fault): void {
    this.faults.push({ ...fault, left: fault.times || Infinity, held: [] })
  }

  /** Removes all faults and releases the responses that they were holding. */
  clear(): void {
    const { faults } = this
    this.faults = []
    for (const { held } of faults) releaseLastFirst(held)
  }

  take(path: string, email: string | null): AppliedFault | null {
    const fault = this.faults.find(
      each => each.left > 0 && matches(each.path, path) && (!each.email || each.email === email)
    )
    if (!fault) return null
    fault.left--
    return {
      do: fault.do,
      outage: fault.times === 0,
      waitForTurn: () =>
        new Promise(answer => {
          fault.held.push(answer)
          // The faults may have been removed while this request was being handled.
          if (fault.held.length === fault.times || !this.faults.includes(fault)) releaseLastFirst(fault.held)
        })
    }
  }

  /** Whether a total outage is simulated, in which case "/" and the socket are unreachable too. */
  get outage(): boolean {
    return this.faults.some(
      ({ path, email, times, do: effect }) =>
        path === "*" && !email && times === 0 && ("drop" in effect || "lose" in effect)
    )
  }
}

/** A fault as it applies to a single request. */
export interface AppliedFault {
  do: Effect
  /** True if the fault stays until it is deleted, rather than for a number of requests. */
  outage: boolean
  /** For `reverse`: resolves when this request may be answered. */
  waitForTurn(): Promise<void>
}

/** Tests a path against a pattern such as "chat/send", "chat/*" or "*". */
export const matches = (pattern: string, path: string): boolean =>
  pattern.endsWith("*") ? path.startsWith(pattern.slice(0, -1)) : path === pattern

/** The pause between released responses, long enough for them to arrive in order over separate connections. */
const RELEASE_GAP_MS = 20

function releaseLastFirst(held: (() => void)[]): void {
  held
    .splice(0)
    .reverse()
    .forEach((answer, position) => setTimeout(answer, position * RELEASE_GAP_MS))
}
