/*
 * Checks that downloads return exactly the wanted bytes without superfluous chunk requests, and
 * that slow, paused, aborted and failing transfers end as they should. One random file is stored
 * once and read through the stream, the local download or both. The tests share the account, the
 * platform's request count and the semaphores, so they must run one after another, and counts are
 * compared with a value taken beforehand.
 */
import { randomBytes } from "node:crypto"
import { readdir, readFile, writeFile } from "node:fs/promises"
import { join } from "node:path"
import { afterAll, beforeAll, expect, test } from "vitest"
import { countRequests } from "../../../tests/control"
import { readStream, signedIn, storedFile, temporaryFolder } from "../../../tests/sdk/accounts"
import { control, platform } from "../../../tests/sdk/platform"
import type { Cloud } from "./cloud"
import { PauseSignal } from "./pauseSignal"
import type { CloudFile } from "./records"

const MiB = 1024 * 1024
const CHUNKS = 100
/**
 * The last chunk holds only two bytes and starts at 99 MiB, so mistakes in the length or offset of
 * a short final chunk show up.
 */
const content = randomBytes((CHUNKS - 1) * MiB + 2)

let cloud: Cloud
let file: CloudFile

beforeAll(async () => {
  const sdk = await signedIn()
  cloud = sdk.cloud()
  file = await storedFile(sdk, "film.mp4", content)
})
afterAll(() => platform.close())

const fault = (times: number, effect: object) =>
  control("POST", "faults", { path: "file/download/chunk", times, do: effect })

const chunkRequests = () => countRequests(control, "file/download/chunk")

/** Waits until no further requests are made. */
async function settledRequestCount(): Promise<number> {
  // The first count cannot equal -1, so this takes at least 100 ms. Callers may also use it as a
  // plain delay.
  for (let before = -1; ;) {
    const now = await chunkRequests()
    if (now === before) return now
    before = now
    await new Promise(resolve => setTimeout(resolve, 100))
  }
}

const slotsInUse = () => [cloud._semaphores.downloadStream.count(), cloud._semaphores.downloadToLocal.count()]

/**
 * All callbacks write to one list, so a test can compare their order as well as their number.
 */
function recorded() {
  const events: string[] = []
  return {
    events,
    callbacks: {
      onQueued: () => events.push("queued"),
      onStarted: () => events.push("started"),
      onFinished: () => events.push("finished"),
      onError: (error: unknown) => events.push(String(error))
    }
  }
}

/**
 * `end` is inclusive, and `chunks` is the number of requests that one download may make. For
 * example, MiB - 100 to MiB + 99 is 200 bytes from chunks 0 and 1. Invalid ranges give empty
 * content without a request.
 */
const ranges: [what: string, start: number | undefined, end: number | undefined, chunks: number][] = [
  ["the whole file", undefined, undefined, CHUNKS],
  ["the last 100 bytes but two", content.length - 102, content.length - 3, 1],
  ["the first byte", 0, 0, 1],
  ["the end of one chunk and the beginning of the next", MiB - 100, MiB + 99, 2],
  ["exactly the second chunk", MiB, 2 * MiB - 1, 1],
  ["all from the last chunk on", content.length - 2, undefined, 1],
  ["a range that ends behind the file", 0, content.length, 0],
  ["a range that ends before it starts", 5, 4, 0]
]
test.each(ranges)(
  "%s downloads as a stream and to disk without requesting extra chunks",
  async (_, start, end, chunks) => {
    // `subarray` excludes its end, hence the + 1. Without an `end` this goes one past the content,
    // which `subarray` clamps.
    const expected = chunks === 0 ? Buffer.alloc(0) : content.subarray(start, (end ?? content.length) + 1)
    const before = await chunkRequests()
    let progress = 0
    const onProgress = (bytes: number) => (progress += bytes)

    const read = await readStream(cloud.downloadFileToReadableStream({ ...file, start, end, onProgress }))
    expect(read.equals(expected)).toBe(true)
    expect(await chunkRequests()).toBe(before + chunks)

    const path = await cloud.downloadFileToLocal({ ...file, start, end, onProgress })
    expect((await readFile(path)).equals(expected)).toBe(true)
    expect(await chunkRequests()).toBe(before + 2 * chunks)
    expect(progress).toBe(2 * expected.length)
  }
)

test("stalled readers stop further requests, and a cancelled reader frees its slots immediately", async () => {
  const before = await chunkRequests()
  const readers = Array.from({ length: 20 }, () => cloud.downloadFileToReadableStream(file).getReader())
  const [first] = readers
  for (let read = 0; read < 30; read++) await first?.read()
  // After 30 reads, chunks up to index 64 may be fetched, because (64 - 4) / 2 = 30. Each unread
  // stream may fetch indices 0 to 4, which gives the 5 below.
  const ahead = (await settledRequestCount()) - before - 30
  // The other streams have not been read from, so only a few chunks are prefetched for them.
  expect(ahead).toBeLessThanOrEqual(64 + 15 * 5)
  // Of the 20 streams, 16 hold a slot and four wait. The short download below can only deliver
  // once cancelling has freed slots.
  expect(slotsInUse()).toEqual([16, 0])

  await Promise.all(readers.map(reader => reader.cancel()))
  const { value } = await cloud
    .downloadFileToReadableStream({ ...file, start: 7, end: 8 })
    .getReader()
    .read()
  expect(value).toEqual(new Uint8Array(content.subarray(7, 9)))
  await expect.poll(slotsInUse).toEqual([0, 0])
})

test("a paused download makes no progress, and completes after resuming", async () => {
  const pauseSignal = new PauseSignal()
  let moved = 0
  const download = cloud.downloadFileToLocal({
    ...file,
    pauseSignal,
    // Progress comes in steps of 1 MiB, except for the two-byte last chunk. The sum therefore hits
    // 10 MiB exactly, provided that chunk is not among the first ten to finish.
    onProgress: bytes => {
      moved += bytes
      if (moved === 10 * MiB) pauseSignal.pause()
    }
  })
  await expect.poll(() => pauseSignal.isPaused()).toBe(true)
  // Chunks that were past their last checkpoint when the pause began may still be written, so the
  // amount is noted only after they have settled.
  await settledRequestCount()
  const before = moved
  expect(before).toBeLessThan(50 * MiB)
  await settledRequestCount()
  expect(moved).toBe(before)
  pauseSignal.resume()
  expect((await readFile(await download)).equals(content)).toBe(true)
})

test("an aborted download rejects, sends no more requests and keeps the existing file", async () => {
  const folder = await temporaryFolder()
  const to = join(folder, "film.mp4")
  await writeFile(to, "former")
  const stop = new AbortController()
  const { events, callbacks } = recorded()
  // Aborting at the first written chunk ensures that a partial file exists, which must then be
  // discarded without touching the former one.
  const onProgress = () => stop.abort()
  await expect(
    cloud.downloadFileToLocal({ ...file, ...callbacks, to, abortSignal: stop.signal, onProgress })
  ).rejects.toThrow("Aborted")
  const requests = await chunkRequests()

  expect(events).toEqual(["queued", "started", "Error: Aborted"])
  expect(await readdir(folder)).toEqual(["film.mp4"])
  expect(await readFile(to, "utf8")).toBe("former")
  expect(await settledRequestCount()).toBe(requests)
  expect(slotsInUse()).toEqual([0, 0])
})

test("an aborted stream simply ends, but any other failure reaches the reader whatever its message", async () => {
  const stop = new AbortController()
  const stopped = recorded()
  const reader = cloud
    .downloadFileToReadableStream({ ...file, ...stopped.callbacks, abortSignal: stop.signal })
    .getReader()
  await reader.read()
  stop.abort()
  expect(await reader.read()).toEqual({ done: true, value: undefined })
  // An aborted stream reports both the error and the end, whereas an aborted local download
  // reports only the error.
  await expect.poll(() => stopped.events).toEqual(["queued", "started", "Error: Aborted", "finished"])

  // A late request of the aborted stream would use up the fault.
  await settledRequestCount()
  // The message resembles that of an abort on purpose: the stream must decide by the task's state,
  // not by the text. The range below needs a single request, which takes this one fault.
  await fault(1, { refuse: { code: "forbidden", message: "The connection was aborted." } })
  const failed = recorded()
  await expect(
    readStream(cloud.downloadFileToReadableStream({ ...file, ...failed.callbacks, start: content.length - 1 }))
  ).rejects.toThrow("The connection was aborted.")
  expect(failed.events).toEqual(["queued", "started", "APIError: The connection was aborted."])
  await expect.poll(slotsInUse).toEqual([0, 0])
})

test("a download fails if the chunks do not add up to the file's size", async () => {
  // The first two sizes make the last chunk one byte too long or too short. The third needs 101
  // chunks, so it fails before any request.
  for (const size of [content.length - 1, content.length + 1, content.length + MiB]) {
    const damaged = { ...file, size }
    // The stream function throws synchronously for the third size, and the async wrapper turns
    // that into a rejection.
    const read = async () => (await readStream(cloud.downloadFileToReadableStream(damaged))).length
    await expect(read()).rejects.toThrow(/This file/)
    await expect(cloud.downloadFileToLocal(damaged)).rejects.toThrow(/This file/)
  }
  expect(() => cloud.downloadFileToReadableStream({ ...file, key: "" })).toThrow("Invalid key.")
  await expect(cloud.downloadFileToLocal({ ...file, key: "" })).rejects.toThrow("Invalid key.")
})
