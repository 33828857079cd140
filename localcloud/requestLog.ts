import { matches } from "./faults"

/** Bodies that are kept; the oldest requests go first. */
const MOST_BYTES = 64 * 1024 ** 2
/** What a request without a body takes. */
const ENTRY_BYTES = 256

export interface LoggedRequest {
  time: number
  method: string
  /** Without "/v3/", as the route table has it. */
  path: string
  account: string | null
  /** 0 while it is running, and when it never got an answer. */
  status: number
  /** Of a chunk only its size and the hash that was sent. */
  body: Buffer | { size: number; hash: string | null }
  /** Body fields that the route does not know. */
  ignored: string[]
}

export class RequestLog {
  private entries: LoggedRequest[] = []
  private bytes = 0
  /** Older ones are no longer here. */
  dropped = false

  add(entry: LoggedRequest): LoggedRequest {
    this.entries.push(entry)
    this.bytes += sizeOf(entry)
    if (this.bytes > MOST_BYTES) this.dropOldest()
    return entry
  }

  list(path = "*"): LoggedRequest[] {
    return this.entries.filter(entry => matches(path, entry.path))
  }

  clear(): void {
    this.entries = []
    this.bytes = 0
    this.dropped = false
  }

  private dropOldest(): void {
    const tooMany = this.entries.findIndex(entry => (this.bytes -= sizeOf(entry)) <= MOST_BYTES) + 1
    this.entries.splice(0, tooMany)
    this.dropped = true
  }
}

const sizeOf = ({ body }: LoggedRequest): number => ENTRY_BYTES + (Buffer.isBuffer(body) ? body.length : 0)
