import { bytesToHex } from "@noble/hashes/utils.js"
import { Readable } from "readable-stream"
import { UPLOAD_CHUNK_SIZE } from "../constants"
import { fromUtf8 } from "../crypto/bytes"
import type { Bytes } from "../crypto/primitives"
import { host, type HttpRequest, type HttpResponse } from "../host"
import type { OrvexSDK } from "../orvexSDK"
import { APIError } from "./apiError"
import { ConnectionError } from "./connectionError"
import { IdleTimer } from "./idleTimer"
import { IdleTimeoutError, runAbortable, withRetries } from "./retry"

interface APIRequest {
  method: "GET" | "POST"
  /** The URL path, such as "/v3/health". */
  endpoint: string
  data?: object
  /** An API key to use for this request instead of the configured one. */
  apiKey?: string
  /** Returns `{ data: payload }` instead of the bare payload. */
  includeRaw?: boolean
}

interface Transfer {
  abortSignal?: AbortSignal
  /** Time limit for the whole call, in milliseconds. Without it, only the idle timeout applies. */
  timeout?: number
  /** Reports the plaintext bytes transferred since the last call. The count is negative when a retry starts over. */
  onProgress?: (bytes: number, id: unknown) => void
  onProgressId?: unknown
  maxRetries?: number
  /** Delay before each retry, in milliseconds. */
  retryTimeout?: number
}

export interface ChunkDownload extends Transfer {
  uuid: string
  bucket: string
  region: string
  chunk: number
}

export interface ChunkUpload extends Transfer {
  uuid: string
  index: number
  parent: string
  uploadKey: string
  /** The encrypted chunk. */
  buffer: Bytes
}

export interface ChunkPlace {
  bucket: string
  region: string
}

/** Idle timeouts and the retry delay, in milliseconds. */
const TIMEOUTS = {
  response: 30_000,
  promptResponse: 10_000,
  /** Transfers may share a slow connection, so they time out only when none of them makes progress. */
  transfers: 120_000,
  retry: 1000
}

/** Bytes that encryption adds to a chunk (nonce and tag). */
const ENCRYPTION_OVERHEAD = 28
const MAX_CHUNK_BYTES = UPLOAD_CHUNK_SIZE + ENCRYPTION_OVERHEAD
/** The size limit of a JSON response, whose parsing takes a multiple of this in memory. 300,000 files need less. */
const MAX_PAYLOAD_BYTES = 256 * 1024 ** 2

/** The upload repeats these requests itself, because it must first check that its file's name is still free. */
const UPLOAD_COMPLETION_ENDPOINTS = new Set(["/v3/upload/done", "/v3/upload/empty"])
/**
 * These requests time out sooner, because others wait for them: a pending lock blocks every write of this instance, and
 * a chat's messages are sent one after another.
 */
const PROMPT_ENDPOINTS = new Set(["/v3/user/lock", "/v3/chat/send", "/v3/chat/edit"])
/** These endpoints are not idempotent, and a request may have succeeded even though its response was lost. */
const NON_IDEMPOTENT_ENDPOINTS = new Set([
  "/v3/register",
  "/v3/user/settings/password/change",
  "/v3/user/2fa/enable",
  "/v3/user/2fa/disable",
  "/v3/user/affiliate/payout",
  "/v3/user/delete",
  "/v3/user/delete/versions",
  "/v3/user/delete/all",
  "/v3/trash/empty",
  "/v3/notes/tags/create",
  // A repeated read mark would also cover the messages that arrived in the meantime.
  "/v3/chat/conversations/read",
  // A repeated request would overwrite what somebody else has written in between.
  "/v3/notes/content/edit",
  "/v3/notes/type/change"
])

interface Request extends Omit<HttpRequest, "signal"> {
  /** The size limit of the response. A longer one aborts the request, which is then not retried. */
  maxBytes: number
}

/** Sends HTTP requests to the platform and retries those that are safe to retry. */
export class APIClient {
  private readonly times: typeof TIMEOUTS
  private readonly transfers: IdleTimer

  constructor(
    readonly sdk: OrvexSDK,
    times: Partial<typeof TIMEOUTS> = {}
  ) {
    this.times = { ...TIMEOUTS, ...times }
    this.transfers = new IdleTimer(this.times.transfers)
  }

  async request({ method, endpoint, data = {}, apiKey, includeRaw }: APIRequest): Promise<unknown> {
    const { response: responseTimeout, promptResponse, retry } = this.times
    const request = {
      method,
      url: host().addresses.api + endpoint,
      headers: this.headers(method === "POST" ? "application/json" : undefined, apiKey),
      once: NON_IDEMPOTENT_ENDPOINTS.has(endpoint),
      maxBytes: MAX_PAYLOAD_BYTES,
      ...(method === "POST" && { body: JSON.stringify(data) })
    }
    const endsUpload = UPLOAD_COMPLETION_ENDPOINTS.has(endpoint)
    const idleTimer = endsUpload
      ? this.transfers
      : new IdleTimer(PROMPT_ENDPOINTS.has(endpoint) ? promptResponse : responseTimeout)
    const pauses = endsUpload || request.once ? [] : [retry / 2, retry]
    const payload = await withRetries(pauses, async () => readPayload(await this.send(request, idleTimer)))
    return includeRaw ? { data: payload } : payload
  }

  /** Returns the chunk as stored, still encrypted. */
  downloadChunkToBuffer({ uuid, bucket, region, chunk, ...transfer }: ChunkDownload): Promise<Bytes> {
    const url = chunkUrl("download", { uuid, bucket, region, chunk })
    return this.transfer({ method: "GET", url, headers: this.headers() }, transfer, readChunk)
  }

  async downloadChunkToStream(params: ChunkDownload): Promise<Readable> {
    return Readable.from([await this.downloadChunkToBuffer(params)], { objectMode: false })
  }

  /** Replaces a file at `to` once the chunk is whole. */
  async downloadChunkToLocal({ to, ...params }: ChunkDownload & { to: string }): Promise<void> {
    const { files } = host()
    if (!files) throw new Error("There are no files in this environment.")
    const chunk = await this.downloadChunkToBuffer(params)
    const file = await files.create(to)
    try {
      await file.write(chunk, 0)
      await file.finish()
    } catch (error) {
      await file.discard()
      throw error
    }
  }

  /** Returns the bucket and region in which the platform stored the chunk. */
  async uploadChunkBuffer({ uuid, index, parent, uploadKey, buffer, ...transfer }: ChunkUpload): Promise<ChunkPlace> {
    const hash = await host().sha512?.(buffer)
    const url = chunkUrl("upload", { uuid, index, parent, uploadKey, ...(hash && { hash: bytesToHex(hash) }) })
    const headers = this.headers("application/octet-stream")
    return this.transfer({ method: "POST", url, headers, body: buffer }, transfer, response =>
      readPlace(readPayload(response))
    )
  }

  private transfer<Answer>(
    request: Omit<Request, "maxBytes">,
    { onProgress, onProgressId, maxRetries, retryTimeout = this.times.retry, ...limits }: Transfer,
    read: (response: HttpResponse) => Answer
  ): Promise<Answer> {
    let reported = 0
    const report = (moved: number) => {
      const plain = Math.max(moved - ENCRYPTION_OVERHEAD, 0)
      if (plain !== reported) onProgress?.(plain - reported, onProgressId)
      reported = plain
    }
    const attempt = async (signal: AbortSignal) => {
      let moved = 0
      report(moved)
      const onMoved = (sent: number, received: number) => report((moved += request.body ? sent : received))
      const response = await this.send({ ...request, onMoved, maxBytes: MAX_CHUNK_BYTES }, this.transfers, signal)
      const answer = read(response)
      report((request.body ?? response.body).length)
      return answer
    }
    return runAbortable(limits, signal =>
      withRetries(outageDelays(retryTimeout, maxRetries), () => attempt(signal), signal)
    )
  }

  /** Sends the request once. Rejects with a `ConnectionError` if no complete response arrives. */
  private send({ maxBytes, ...request }: Request, idleTimer: IdleTimer, signal?: AbortSignal): Promise<HttpResponse> {
    return new Promise((resolve, reject) => {
      const controller = new AbortController()
      const abortRequest = () => controller.abort()
      signal?.addEventListener("abort", abortRequest)
      const stopWaiting = idleTimer.wait(() => {
        reject(new IdleTimeoutError())
        abortRequest()
      })
      let length = 0
      const onMoved = (sent: number, received: number) => {
        length += received
        if (length > maxBytes) {
          reject(new Error("The server sent more data than this app can process."))
          return abortRequest()
        }
        idleTimer.moved()
        request.onMoved?.(sent, received)
      }
      void this.sdk
        .httpClient({ ...request, onMoved, signal: controller.signal })
        .then(resolve, () => reject(new ConnectionError()))
        .finally(() => {
          stopWaiting()
          signal?.removeEventListener("abort", abortRequest)
        })
    })
  }

  private headers(contentType?: string, apiKey = this.sdk.config.apiKey): Record<string, string> {
    return { Authorization: `Bearer ${apiKey}`, ...(contentType && { "Content-Type": contentType }) }
  }
}

/** Yields enough retry delays to outlast a short network outage. */
function* outageDelays(pause: number, retries = 120): Generator<number> {
  for (let retry = 0; retry < retries; retry++) yield pause
}

const chunkUrl = (direction: "upload" | "download", query: Record<string, string | number>): string => {
  const parts = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
  return `${host().addresses.chunks}/v3/file/${direction}/chunk?${parts.join("&")}`
}

/**
 * Returns the payload or throws the platform's error. A 5xx status or any other body, such as a proxy's error page,
 * counts as a connection error.
 */
function readPayload({ status, body }: HttpResponse): unknown {
  const { data, error } = status < 500 ? parseRecord(fromUtf8(body)) : {}
  // Some platforms send an empty payload along with an error.
  if (!data && isRecord(error) && typeof error.code === "string" && typeof error.message === "string") {
    throw new APIError({ code: error.code, message: error.message })
  }
  if (data === undefined) throw new ConnectionError()
  return data
}

function readChunk(response: HttpResponse): Bytes {
  if (response.status === 200 && response.contentType.startsWith("application/octet-stream")) return response.body
  readPayload(response)
  throw new ConnectionError()
}

function readPlace(payload: unknown): ChunkPlace {
  if (isRecord(payload) && typeof payload.bucket === "string" && typeof payload.region === "string") {
    return { bucket: payload.bucket, region: payload.region }
  }
  throw new ConnectionError()
}

function parseRecord(text: string): Record<string, unknown> {
  try {
    const value: unknown = JSON.parse(text)
    return isRecord(value) ? value : {}
  } catch {
    return {}
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === "object" && value !== null
