import { joinBytes } from "./joinBytes"
import { reach } from "./reach"

export interface RequestOptions {
  method?: "GET" | "HEAD"
  headers?: Record<string, string>
  /** Milliseconds until the whole answer must be there. */
  timeout: number
  /** A longer answer is cancelled as soon as that is known. */
  maxBytes?: number
  /** Returns the first `maxBytes` of a longer answer instead of failing. */
  truncate?: boolean
  signal?: AbortSignal
}

export interface Answer {
  status: number
  headers: Headers
  bytes: Uint8Array<ArrayBuffer>
}

export class TimeoutError extends Error {}

export class SizeLimitError extends Error {}

/** Reads a page, a file or a stream address. Answers with any status; fails only when no whole answer comes. */
export async function request(url: string, options: RequestOptions): Promise<Answer> {
  const { method = "GET", headers, timeout, maxBytes = Infinity, truncate = false, signal } = options
  const late = AbortSignal.timeout(timeout)
  try {
    const response = await fetch(reach(url), {
      method,
      headers,
      signal: AbortSignal.any(signal ? [signal, late] : [late])
    })
    return { status: response.status, headers: response.headers, bytes: await read(response, maxBytes, truncate) }
  } catch (error) {
    // Engines word a timeout like a stop by the user, which callers do not report.
    throw late.aborted ? new TimeoutError("The server took too long to answer.") : error
  }
}

async function read(
  { body, headers }: Response,
  maxBytes: number,
  truncate: boolean
): Promise<Uint8Array<ArrayBuffer>> {
  const reader = body?.getReader()
  if (!reader) return new Uint8Array()
  const pieces: Uint8Array[] = []
  let length = 0
  const expected = Number(headers.get("content-length"))
  for (;;) {
    if (truncate && length >= maxBytes) {
      await reader.cancel()
      return joinBytes(pieces, length).subarray(0, maxBytes)
    }
    if (!truncate && Math.max(length, expected) > maxBytes) {
      await reader.cancel()
      throw new SizeLimitError("File size exceeds the maximum limit.")
    }
    const { done, value } = await reader.read()
    if (done) return joinBytes(pieces, length)
    pieces.push(value)
    length += value.length
  }
}
