/*
 * Checks chunked file transfer end to end against a local platform that can be told to fail. A
 * helper builds a file of random chunks whose upload, registration and reading share one uuid, one
 * pair of keys and one client, so each step finds what the one before it stored. Chunks are
 * encrypted and sent first, then the file is registered with its chunk count, and only then is it
 * read back. Faults are set before the requests they should hit.
 */
import { createHash, randomBytes, randomUUID } from "node:crypto"
import { afterAll, beforeEach, expect, test } from "vitest"
import { countRequests } from "../../../tests/control"
import { control, newAccount, platform } from "../../../tests/sdk/platform"
import { retryWhileOffline } from "../cloud/retryWhileOffline"
import type { Bytes } from "../crypto/primitives"
import { OrvexSDK } from "../orvexSDK"
import { APIClient, type ChunkPlace } from "./apiClient"
import { FileDownloadChunkBuffer, FileUploadChunkBuffer } from "./chunks"
import { UploadDone } from "./drive"

const CHUNKS = 12

let sdk: OrvexSDK
beforeEach(async () => {
  sdk = new OrvexSDK()
  await sdk.login(await newAccount())
})
afterAll(() => platform.close())

/**
 * Makes the next `times` requests to a path fail in the given way. The outage test passes 0 and
 * ends the fault itself by deleting it.
 */
const fault = (path: string, times: number, effect: object) => control("POST", "faults", { path, times, do: effect })

/** Sets up a chunked upload to the base folder, with a client that retries after `retry` ms. */
function newFile(retry: number) {
  const apiClient = new APIClient(sdk, { retry })
  const uuid = randomUUID()
  const uploadKey = "u".repeat(32)
  const key = "k".repeat(32)
  const { encrypt, decrypt } = sdk.getWorker().crypto
  const plain = Array.from({ length: CHUNKS }, () => new Uint8Array(randomBytes(1000)))

  return {
    uuid,
    plain,
    async send(index: number, abortSignal?: AbortSignal): Promise<ChunkPlace> {
      // The chunk's index goes into the encryption, so `read` has to pass the same index to
      // decrypt it.
      const buffer = await encrypt.data({ data: plain[index] ?? new Uint8Array(), key, index })
      const parent = sdk.config.baseFolderUUID
      return new FileUploadChunkBuffer({ apiClient }).fetch({ uuid, index, parent, uploadKey, buffer, abortSignal })
    },
    register: () =>
      new UploadDone({ apiClient }).fetch({
        uuid,
        name: "sealed name",
        nameHashed: createHash("sha256").update(uuid).digest("hex"),
        size: "sealed size",
        chunks: CHUNKS,
        mime: "sealed type",
        rm: "r".repeat(32),
        metadata: "sealed metadata",
        version: 2,
        uploadKey
      }),
    async read(index: number, place: ChunkPlace): Promise<Bytes> {
      const data = await new FileDownloadChunkBuffer({ apiClient }).fetch({ uuid, ...place, chunk: index })
      return decrypt.data({ data, key, index, version: 2 })
    }
  }
}

const indexes = Array.from({ length: CHUNKS }, (_, index) => index)

test("a file is transferred although chunks are dropped, lost and corrupted", async () => {
  const file = newFile(20)
  // The uploads run in parallel, so which chunks meet these three faults is left open. Each fault
  // costs one extra request.
  await fault("file/upload/chunk", 1, { drop: true })
  await fault("file/upload/chunk", 1, { lose: true })
  await fault("file/upload/chunk", 1, {
    refuse: { code: "chunk_damaged", message: "The data was damaged on the way." }
  })
  await fault("upload/done", 1, { lose: true })
  const [place] = await Promise.all(indexes.map(index => file.send(index)))
  // The chunk client's own retries are not relied on here: the lost registration is repeated from
  // outside, and the repeat must give the same answer as a first success.
  expect(await retryWhileOffline(file.register)).toEqual({ chunks: CHUNKS })

  // The place returned for chunk 0 serves to read all twelve, so the chunks of one upload must
  // share a place.
  expect(await Promise.all(indexes.map(index => file.read(index, place!)))).toEqual(file.plain)
  const { uploads } = await sdk.api(3).dir().content({ uuid: sdk.config.baseFolderUUID })
  expect(uploads.map(({ uuid, chunks, size }) => ({ uuid, chunks, size }))).toEqual([
    { uuid: file.uuid, chunks: CHUNKS, size: CHUNKS * 1000 }
  ])
  const count = (path: string) => countRequests(control, path)
  // Twelve chunks plus three failed attempts make 15 uploads, and the lost registration makes two.
  // Higher numbers would mean needless retries.
  expect([await count("file/upload/chunk"), await count("upload/done")]).toEqual([CHUNKS + 3, 2])
})

test("chunk transfers survive an outage, and one that is aborted during it ends immediately", async () => {
  const file = newFile(20)
  await file.send(0)
  await fault("*", 0, { drop: true })
  // Not awaited yet, because these uploads can finish only once the fault is removed. Chunk 0 is
  // among them although it is already stored, so a repeated upload must do no harm.
  const sent = Promise.all(indexes.map(index => file.send(index)))
  const controller = new AbortController()
  const stopped = file.send(0, controller.signal)
  // With a retry delay of 20 ms, half a second leaves the uploads well inside their retries when
  // the abort comes.
  await new Promise(resolve => setTimeout(resolve, 500))

  controller.abort()
  // This timer starts right after the abort. If the upload first sat out a pause or another
  // attempt, "later" would win the race and fail the test.
  const later = new Promise(resolve => setTimeout(resolve, 0, "later"))
  expect(await Promise.race([stopped.catch(String), later])).toBe("Error: Aborted")
  await fetch(`${platform.address}/control/faults`, { method: "DELETE" })
  await sent
  expect(await file.register()).toEqual({ chunks: CHUNKS })
})
