/*
 * Runs the API client against scripted HTTP responses and checks what callers receive and how many
 * requests were needed. `clientWith` plays the responses in order and records each request, with
 * time limits of milliseconds so that retries and timeouts happen quickly. The tests cover which
 * failures are repeated, how transfers are aborted, how progress is counted and how oversized or
 * wrong responses are refused.
 */
import { expect, test } from "vitest"
import { nodeHost } from "../../worker/host/node"
import { type Http, type HttpResponse, setHost } from "../host"

// Static imports are evaluated before this line, so the SDK is imported dynamically below, when a
// host is already set.
setHost(nodeHost({ address: "http://api.test" }))
const { OrvexSDK } = await import("../orvexSDK")
const { APIClient } = await import("./apiClient")

const text = (body: string, status = 200, contentType = "application/json"): HttpResponse => ({
  status,
  contentType,
  body: new TextEncoder().encode(body)
})
const CHUNK = { ...text("sealed chunk of a file, with 28 bytes more"), contentType: "application/octet-stream" }
const PLACE = text('{"data":{"bucket":"b","region":"r"}}')
const DAMAGED = text('{"error":{"code":"chunk_damaged","message":"The data was damaged on the way."}}', 400)

/**
 * Creates a client that receives these responses in order, repeating the last one. null simulates a dropped connection.
 */
function clientWith(...answers: (HttpResponse | null | Http)[]) {
  const requests: string[] = []
  const http: Http = async request => {
    // The index must be read before the request is recorded. With two answers, requests 1, 2 and 3
    // get the answers 0, 1 and 1.
    const answer = answers[Math.min(requests.length, answers.length - 1)]
    requests.push(request.url)
    // The message contains "abort" on purpose: the client must replace it, which the check of
    // error messages below relies on.
    if (!answer) throw new Error("The operation was aborted due to timeout")
    return typeof answer === "function" ? answer(request) : answer
  }
  const sdk = new OrvexSDK({ apiKey: "k".repeat(64) }, undefined, http)
  // `request` pauses for 1 and then 2 ms here, and a transfer for 2 ms before each retry.
  return { client: new APIClient(sdk, { retry: 2, response: 50, transfers: 50 }), requests }
}

/**
 * Ignores the abort signal too, so a call can only end through the client's own timer or abort
 * handling.
 */
const never: Http = () => new Promise(() => {})
const uuid = "6b2f1c9e-5f0a-4a52-9d0c-3f6f4f0d7c11"
const download = { uuid, bucket: "b", region: "r", chunk: 0 }
/**
 * 1000 bytes of content and the 28 that encryption adds.
 */
const upload = { uuid, index: 0, parent: uuid, uploadKey: "key", buffer: new Uint8Array(1028) }

const NOT_FOUND = '{"error":{"code":"file_not_found","message":"File not found."}}'
const refusal = text(NOT_FOUND, 404)
/**
 * `tries` counts requests. Two pauses allow three, a silent server gets only two, and endpoints
 * that must not be repeated get one.
 */
const outcomes: Record<
  string,
  [endpoint: string, answers: Parameters<typeof clientWith>, outcome: object, tries: number]
> = {
  "a payload": ["/v3/file", [text('{"data":{"a":1}}')], { a: 1 }, 1],
  "a refusal, which is final": ["/v3/file", [refusal], { name: "APIError", code: "file_not_found" }, 1],
  "a refusal with an empty payload": [
    "/v3/file",
    [text(NOT_FOUND.replace("{", '{"data":null,'), 404)],
    { name: "APIError", code: "file_not_found" },
    1
  ],
  "a connection that comes back": ["/v3/file", [null, null, text('{"data":{"a":1}}')], { a: 1 }, 3],
  "a connection that is gone": ["/v3/file", [null], { name: "ConnectionError" }, 3],
  "a proxy's own page": ["/v3/file", [text("<html>Sign in to the hotel</html>")], { name: "ConnectionError" }, 3],
  "a platform in trouble": ["/v3/file", [text(NOT_FOUND, 503)], { name: "ConnectionError" }, 3],
  "no answer at all": ["/v3/file", [never], { name: "ConnectionError" }, 2],
  "a registration that may have arrived": ["/v3/register", [null], { name: "ConnectionError" }, 1],
  "a read mark that may have arrived": ["/v3/chat/conversations/read", [null], { name: "ConnectionError" }, 1],
  "the end of an upload, whose name may be taken by now": ["/v3/upload/done", [null], { name: "ConnectionError" }, 1]
}

for (const [name, [endpoint, answers, outcome, tries]] of Object.entries(outcomes)) {
  test(`request: ${name}`, async () => {
    const { client, requests } = clientWith(...answers)
    // Turns a rejection into a value, so that one comparison serves payloads and errors.
    const result = await client.request({ method: "POST", endpoint }).catch((error: unknown) => error)
    expect(result).toMatchObject(outcome)
    expect(requests).toHaveLength(tries)
    // Error messages must not contain words that callers would interpret as a cancellation or an invalid API key.
    if (result instanceof Error) expect(result.message).not.toMatch(/abort|api.*key/i)
  })
}

test("a message that gets no response is sent again without waiting as long as other requests", async () => {
  const { client, requests } = clientWith(never, text('{"data":{}}'))
  // If the message used the `response` limit, the second request would not be sent before the test
  // itself times out.
  const impatient = new APIClient(client.sdk, { retry: 2, response: 1_000_000, promptResponse: 10 })
  await impatient.request({ method: "POST", endpoint: "/v3/chat/send" })
  expect(requests).toHaveLength(2)
})

test("an aborted transfer ends immediately, both in flight and between two attempts", async () => {
  // `never` is aborted in flight. `null` fails at once, so the abort falls into the pause of 10
  // seconds before the next attempt.
  for (const answer of [never, null]) {
    const { client, requests } = clientWith(answer)
    const controller = new AbortController()
    const stopped = client.downloadChunkToBuffer({
      ...download,
      abortSignal: controller.signal,
      retryTimeout: 10_000
    })
    setTimeout(() => controller.abort(), 10)
    await expect(stopped).rejects.toThrow(/^Aborted$/)
    // The signal is already aborted, so the upload must reject without sending anything. The one
    // request counted below is the download's.
    await expect(client.uploadChunkBuffer({ ...upload, abortSignal: controller.signal })).rejects.toThrow("Aborted")
    expect(requests).toHaveLength(1)
  }
})

test("progress adds up to the unencrypted length despite retries", async () => {
  const half: Http = async ({ onMoved }) => {
    onMoved?.(514, 0)
    throw new Error("cut")
  }
  // The reports are 486 (514 - 28), -486, 486, -486 and 1000. The damaged answer moves no bytes
  // and adds no report.
  const { client, requests } = clientWith(half, DAMAGED, half, PLACE)
  const reports: number[] = []
  // A wrong identifier yields NaN, which spoils the sum.
  const onProgress = (bytes: number, id: unknown) => void reports.push(id === "file" ? bytes : NaN)
  expect(await client.uploadChunkBuffer({ ...upload, onProgress, onProgressId: "file" })).toEqual({
    bucket: "b",
    region: "r"
  })
  expect(requests).toHaveLength(4)
  expect(reports.reduce((sum, bytes) => sum + bytes)).toBe(1000)
})

test("a transfer does not time out while another one makes progress", async () => {
  let moving = true
  // Takes at least 200 ms, four times the idle limit, but reports a byte about every 10 ms.
  const slow: Http = async ({ onMoved }) => {
    for (let i = 0; i < 20; i++) {
      await new Promise(resolve => setTimeout(resolve, 10))
      onMoved?.(0, 1)
    }
    moving = false
    return CHUNK
  }
  const { client, requests } = clientWith(slow, never)
  const other = client.downloadChunkToBuffer(download)
  await expect(client.downloadChunkToBuffer({ ...download, maxRetries: 0 })).rejects.toThrow("could not be reached")
  // The silent download may only time out after the slow one has finished.
  expect(moving).toBe(false)
  expect(await other).toBe(CHUNK.body)
  expect(requests).toHaveLength(2)
})

test("a web page returned in place of a chunk is rejected", async () => {
  // The page counts as a connection error and is retried, so the caller sees the second answer.
  const { client } = clientWith(text("<html></html>", 200, "text/html"), refusal)
  await expect(client.downloadChunkToBuffer(download)).rejects.toMatchObject({ code: "file_not_found" })
})

test("an endless chunk is cut off at the largest possible size, and not requested again", async () => {
  let sent = 0
  const endless: Http = async ({ onMoved, signal }) => {
    // The upper bound ends the loop even if nothing aborts it.
    for (; !signal.aborted && sent < 400 * 1024; sent++) onMoved?.(0, 1024)
    return CHUNK
  }
  const { client, requests } = clientWith(endless)
  await expect(client.downloadChunkToBuffer(download)).rejects.toThrow("more data than")
  // 1024 steps, or 1,048,576 bytes, are within the limit. The 1025th exceeds it and aborts the
  // request.
  expect([sent, requests.length]).toEqual([1025, 1])
})
