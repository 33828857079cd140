import { fetchableURL } from "./fetchableURL"
import { isPublicAddress } from "./isPublicAddress"
import { joinBytes } from "./joinBytes"

export interface RequestOptions {
  method?: "GET" | "HEAD"
  headers?: Record<string, string>
  /** The time limit for the whole response, in milliseconds. */
  timeout: number
  /** A larger response is cancelled as soon as it is known to exceed this size. */
  maxBytes?: number
  /** Returns the first `maxBytes` of a longer answer instead of failing. */
  truncate?: boolean
  /** Refuses to contact hosts without a public name, also as the target of a redirect. For links from other people. */
  publicOnly?: boolean
  signal?: AbortSignal
}

export interface Answer {
  status: number
  headers: Headers
  bytes: Uint8Array<ArrayBuffer>
}

export class TimeoutError extends Error {}

export class SizeLimitError extends Error {
  readonly code = "too_large"
}

/** Fetches a URL into memory. Resolves for any HTTP status, and rejects only if no complete response arrives. */
export async function request(url: string, options: RequestOptions): Promise<Answer> {
  const { method = "GET", headers, timeout, maxBytes = Infinity, truncate = false, publicOnly, signal } = options
  const timeoutSignal = AbortSignal.timeout(timeout)
  try {
    const init = { method, headers, signal: AbortSignal.any(signal ? [signal, timeoutSignal] : [timeoutSignal]) }
    const response = await (publicOnly ? fetchPublic(url, init) : fetch(fetchableURL(url), init))
    return { status: response.status, headers: response.headers, bytes: await read(response, maxBytes, truncate) }
  } catch (error) {
    // Runtimes report a timeout as an abort, which callers would treat as a cancellation and not show.
    throw timeoutSignal.aborted ? new TimeoutError("The server took too long to answer.") : error
  }
}

const MAX_REDIRECTS = 5

/** Follows redirects step by step, in order to check each target before contacting it. */
async function fetchPublic(url: string, options: RequestInit, redirects = 0): Promise<Response> {
  if (!isPublicAddress(url) || redirects > MAX_REDIRECTS) throw new Error("This address cannot be opened.")
  const response = await fetch(fetchableURL(url), { ...options, redirect: "manual" })
  const target = response.headers.get("location")
  if (response.status < 300 || response.status >= 400 || !target) return response
  await response.body?.cancel()
  return fetchPublic(new URL(target, url).href, options, redirects + 1)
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
