/** What a fault does to a request. */
export type Effect =
  | { refuse: { code: string; message: string } }
  | { delay: number }
  /** Not carried out, no answer. */
  | { drop: true }
  /** Carried out, no answer. */
  | { lose: true }
  /** Half the answer. */
  | { cut: true }
  /** Held until all have come, answered last first. */
  | { reverse: true }

export interface Fault {
  path: string
  email?: string
  /** 0: until it is deleted. */
  times: number
  do: Effect
}

/** Faults that a test has ordered; the first one that fits a request hits it. */
export class Faults {
  private faults: (Fault & { left: number; held: (() => void)[] })[] = []

  add(fault: Fault): void {
    this.faults.push({ ...fault, left: fault.times, held: [] })
  }

  /** Nobody waits for a fault that is gone. */
  clear(): void {
    const { faults } = this
    this.faults = []
    for (const { held } of faults) releaseLastFirst(held)
  }

  list(): Fault[] {
    return this.faults.map(({ path, email, left, do: effect }) => ({ path, email, times: left, do: effect }))
  }

  take(path: string, email: string | null): Strike | null {
    const fault = this.faults.find(each => matches(each.path, path) && (!each.email || each.email === email))
    if (!fault) return null
    const ends = fault.times > 0 && --fault.left === 0
    if (ends) this.faults = this.faults.filter(each => each !== fault)
    return {
      do: fault.do,
      outage: fault.times === 0,
      turn: () =>
        new Promise(answer => {
          fault.held.push(answer)
          if (ends) releaseLastFirst(fault.held)
        })
    }
  }

  /** The platform is gone: the page's address and the socket too. */
  get outage(): boolean {
    return this.faults.some(
      ({ path, email, times, do: effect }) =>
        path === "*" && !email && times === 0 && ("drop" in effect || "lose" in effect)
    )
  }
}

/** A fault that hits one request. */
export interface Strike {
  do: Effect
  /** It hits every request, not a counted number. */
  outage: boolean
  /** For `reverse`: resolves when this request may be answered. */
  turn(): Promise<void>
}

/** "chat/send", "chat/*" or "*". */
export const matches = (pattern: string, path: string): boolean =>
  pattern.endsWith("*") ? path.startsWith(pattern.slice(0, -1)) : path === pattern

/** Far enough apart that the answers also arrive in this order, each over its own connection. */
const GAP = 20

function releaseLastFirst(held: (() => void)[]): void {
  held.reverse().forEach((answer, position) => setTimeout(answer, position * GAP))
}
