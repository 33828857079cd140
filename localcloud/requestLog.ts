import { matches } from "./faults"

/** The size limit of the log. Beyond it, the oldest requests are dropped. */
const MAX_BYTES = 64 * 1024 ** 2
/** The estimated size of an entry without its body. */
const ENTRY_BYTES = 256

export interface LoggedRequest {
  time: number
  method: string
  /** The path without "/v3/", as in the route table. */
  path: string
  account: string | null
  /** The HTTP status, or 0 if the request is still running or got no complete response. */
  status: number
  /** The request body. For a chunk upload, only its size and the submitted hash are kept. */
  body: Buffer | { size: number; hash: string | null }
  /** The names of body fields that the route does not declare. */
  ignored: string[]
}

export class RequestLog {
  private entries: LoggedRequest[] = []
  private bytes = 0
  /** Whether older entries have been dropped to stay within the size limit. */
  dropped = false

  add(entry: LoggedRequest): LoggedRequest {
    this.entries.push(entry)
    this.bytes += sizeOf(entry)
    if (this.bytes > MAX_BYTES) this.dropOldest()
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
    const tooMany = this.entries.findIndex(entry => (this.bytes -= sizeOf(entry)) <= MAX_BYTES) + 1
    this.entries.splice(0, tooMany)
    this.dropped = true
  }
}

const sizeOf = ({ body }: LoggedRequest): number => ENTRY_BYTES + (Buffer.isBuffer(body) ? body.length : 0)
