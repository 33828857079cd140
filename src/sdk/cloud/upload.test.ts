/*
 * Uploads from disk, from streams and of whole folders run against the test platform, and the
 * tests compare what is stored with the source. All tests share one account, one `Cloud` and one
 * local folder, so most of them create their own remote folder and compare request counts with a
 * count taken just before. Faults are set through the platform's control requests and removed
 * after each test. Several tests end by checking that a semaphore is back at zero, because a place
 * that is not given back would be lacking in the tests that follow.
 */
import { appendFile, mkdir, readFile, rm, truncate, writeFile } from "node:fs/promises"
import { join } from "node:path"
import { Readable } from "readable-stream"
import { afterAll, afterEach, beforeAll, expect, test, vi } from "vitest"
import { countRequests } from "../../../tests/control"
import { readStream, sha512, signedIn, temporaryFolder } from "../../../tests/sdk/accounts"
import { control, platform } from "../../../tests/sdk/platform"
import { host } from "../host"
import { OrvexSDK } from "../orvexSDK"
import type { Cloud } from "./cloud"
import { PauseSignal } from "./pauseSignal"
import type { CloudFile } from "./records"

const MiB = 1024 * 1024
const SECRET = "Swiss account 4711. "
/**
 * One byte more than 3 MiB gives four chunks, the last with a single byte. The repeated text makes
 * unencrypted content easy to search for.
 */
const content = Buffer.alloc(3 * MiB + 1, SECRET)

let sdk: OrvexSDK
let cloud: Cloud
let folder: string

beforeAll(async () => {
  sdk = await signedIn()
  cloud = sdk.cloud()
  folder = await temporaryFolder()
})
afterEach(() => fetch(`${platform.address}/control/faults`, { method: "DELETE" }))
afterAll(async () => {
  await platform.close()
  await rm(folder, { recursive: true })
})

const newFolder = (name: string) => cloud.createDirectory({ name, parent: sdk.config.baseFolderUUID })

/**
 * Overwrites a file of the same name, so tests that run one after the other can use a name again,
 * even after deleting the file.
 */
async function localFile(name: string, bytes: string | Uint8Array): Promise<string> {
  const path = join(folder, name)
  await writeFile(path, bytes)
  return path
}

const fault = (path: string, times: number, effect: object) => control("POST", "faults", { path, times, do: effect })

const requests = (path: string) => countRequests(control, path)

/** Returns the names of the fields in a file's stored metadata, in their order. */
async function storedFields({ uuid }: CloudFile): Promise<string[]> {
  // Reads the encrypted metadata straight from the API and decrypts it here, so that the fields
  // are seen as stored and not as the SDK presents them.
  const { metadata } = await sdk.api(3).file().get({ uuid })
  const text = await sdk
    .crypto()
    .decrypt()
    .metadata({ metadata, key: sdk.config.masterKeys.at(-1) ?? "" })
  return Object.keys(JSON.parse(text) as object)
}

const uploads: Record<string, (parent: string, name: string) => Promise<CloudFile>> = {
  "from disk": async (parent, name) => cloud.uploadLocalFile({ source: await localFile(name, content), parent }),
  "as a stream": (parent, name) => {
    // The 3,145,729 bytes fill 62 pieces of 50,000 and one of 45,729, and the last piece is empty.
    // The pieces do not line up with the chunks, so the upload has to join and split them.
    const pieces = Array.from({ length: 64 }, (_, index) => content.subarray(index * 50_000, (index + 1) * 50_000))
    return cloud.uploadLocalFileStream({ source: Readable.from(pieces, { objectMode: false }), parent, name })
  },
  "as a web stream in one piece": (parent, name) =>
    cloud.uploadLocalFileStream({ source: new Blob([content]).stream(), parent, name })
}

for (const [how, upload] of Object.entries(uploads)) {
  test(`a file uploaded ${how} downloads unchanged, and the server cannot read it`, async () => {
    const parent = await newFolder(`Sent ${how}`)
    const item = await upload(parent, "Numbers.txt")
    expect(item).toMatchObject({ name: "Numbers.txt", mime: "text/plain", chunks: 4, hash: sha512(content) })

    const [listed] = await cloud.listDirectory({ uuid: parent })
    // Only `rm` and `timestamp` may differ from what the upload returned.
    expect(listed).toEqual({ ...item, rm: expect.any(String) as string, timestamp: expect.any(Number) as number })
    expect(await storedFields(item)).toEqual(["name", "size", "mime", "key", "lastModified", "creation", "hash"])
    expect((await readFile(await cloud.downloadFileToLocal(item))).equals(content)).toBe(true)
    expect((await readStream(cloud.downloadFileToReadableStream(item))).equals(content)).toBe(true)
    for (const text of ["Numbers", SECRET]) {
      expect(await control("GET", `find?text=${text}`)).toMatchObject({ found: [] })
    }
  })
}

// Upload 0 is paused, 1 to 7 run, and 8 has to wait for a place until it is aborted.
test("eight uploads run while the ninth waits, and single uploads can be paused and aborted", async () => {
  const parent = await newFolder("Nine")
  const source = await localFile("nine.bin", content)
  const started: number[] = []
  const sent = Array<number>(9).fill(0)
  const pauseSignal = new PauseSignal()
  const stop = new AbortController()
  await fault("file/upload/chunk", 0, { delay: 100 })

  // Pausing before the start lets upload 0 take one of the eight places without sending anything.
  pauseSignal.pause()
  const nine = sent.map((_, index) =>
    cloud.uploadLocalFile({
      source,
      parent,
      name: `${index}.bin`,
      onStarted: () => started.push(index),
      // `bytes` is the amount added since the last call, so the calls have to be summed up.
      onProgress: bytes => (sent[index] = (sent[index] ?? 0) + bytes),
      ...(index === 0 && { pauseSignal }),
      ...(index === 8 && { abortSignal: stop.signal })
    })
  )
  // There is no await since the uploads were called, so no place can have become free and the
  // ninth is still waiting.
  stop.abort()
  await expect(nine[8]).rejects.toThrow("Aborted")
  expect(started).toEqual([0, 1, 2, 3, 4, 5, 6, 7])

  // These seven finish while upload 0 is still paused, which shows that its signal does not hold
  // up the others.
  await Promise.all(nine.slice(1, 8))
  expect(sent).toEqual([0, ...Array<number>(7).fill(content.length), 0])
  pauseSignal.resume()
  expect(await nine[0]).toMatchObject({ hash: sha512(content) })
  expect(sent[0]).toBe(content.length)
  expect((await cloud.listDirectory({ uuid: parent })).map(({ name }) => name)).not.toContain("8.bin")
  expect(cloud._semaphores.uploads.count()).toBe(0)
})

/**
 * Appending a byte or writing 40 MiB anew leaves every expected chunk at full length, so only the
 * `isUnchanged` check after the last chunk can notice it. Truncating to 17 MiB can also show
 * earlier, as a chunk that is too short.
 */
const changes: Record<string, (path: string) => Promise<void>> = {
  "grows by a byte": path => appendFile(path, "!"),
  "loses its end": path => truncate(path, 17 * MiB),
  "is written anew": path => writeFile(path, Buffer.alloc(40 * MiB, "new")),
  "is deleted": path => rm(path)
}

for (const [change, apply] of Object.entries(changes)) {
  test(`a file that ${change} during its upload is not added to the drive`, async () => {
    const parent = await newFolder(`Which ${change}`)
    const source = await localFile("changing.bin", Buffer.alloc(40 * MiB))
    const pauseSignal = new PauseSignal()
    // Only the first progress call pauses. If later ones did too, the upload would stop again
    // after `resume`.
    const onProgress = vi.fn().mockImplementationOnce(() => pauseSignal.pause())
    const upload = cloud.uploadLocalFile({ source, parent, pauseSignal, onProgress })
    // The expectation is attached now and awaited later, so that a rejection in between does not
    // count as unhandled.
    const refused = expect(upload).rejects.toThrow(/changed while it was uploaded|ENOENT/)
    // Once progress was reported, the source is open and part of the old content has been sent, so
    // the change falls into the middle of the upload.
    await expect.poll(() => pauseSignal.isPaused()).toBe(true)
    await apply(source)
    pauseSignal.resume()
    await refused
    expect(await cloud.listDirectory({ uuid: parent })).toEqual([])
    expect(cloud._semaphores.uploads.count()).toBe(0)
  })
}

test.each(["from disk", "as a stream"] as const)(
  "an upload %s whose chunk is rejected fails with that error and sends no more requests",
  async how => {
    const parent = await newFolder(`Refused ${how}`)
    await fault("file/upload/chunk", 1, { refuse: { code: "storage_full", message: "Your storage is full." } })
    // Counts the requests under "upload/", such as the completing "upload/done". Chunks go to
    // "file/upload/chunk" and are not included, or the comparison below could not hold.
    const closed = await requests("upload/*")
    // Only one chunk is refused. The others may well be accepted, but the file must not be
    // completed with a gap.
    await expect(uploads[how]?.(parent, "refused.bin")).rejects.toThrow("Your storage is full.")
    expect(await cloud.listDirectory({ uuid: parent })).toEqual([])
    expect(await requests("upload/*")).toBe(closed)
    expect(cloud._semaphores.uploads.count()).toBe(0)
  }
)

test("an aborted stream upload ends immediately and cancels its source", async () => {
  const parent = await newFolder("Stopped")
  const stop = new AbortController()
  let cancelled = false
  // Never closes, so only the abort can end this upload.
  const endless = new ReadableStream<Uint8Array>({
    pull: controller => controller.enqueue(new Uint8Array(MiB)),
    cancel: () => void (cancelled = true)
  })
  // Each chunk request takes five seconds. Ending sooner than that shows that the abort does not
  // wait for requests under way.
  await fault("file/upload/chunk", 0, { delay: 5000 })
  const upload = cloud.uploadLocalFileStream({ source: endless, parent, name: "endless", abortSignal: stop.signal })
  const aborted = expect(upload).rejects.toThrow("Aborted")
  const before = Date.now()
  setTimeout(() => stop.abort(), 100)
  await aborted
  expect(Date.now() - before).toBeLessThan(5000)
  expect(await cloud.listDirectory({ uuid: parent })).toEqual([])
  // The producer has to learn that nobody reads any more, or it would keep its resources.
  expect(cancelled).toBe(true)
  expect(cloud._semaphores.uploads.count()).toBe(0)
})

test("an outage before or after the completing request only delays an upload", async () => {
  const parent = await newFolder("Delayed")
  const source = await localFile("delayed.txt", "late")
  // Fail as many requests as the API client attempts by itself.
  for (const path of ["user/lock", "dir/shared"]) await fault(path, 3, { drop: true })
  const { uuid } = await cloud.uploadLocalFile({ source, parent })
  // `toMatchObject` also compares the length of arrays, so a second copy made by a repeated
  // request would fail here.
  expect(await cloud.listDirectory({ uuid: parent })).toMatchObject([{ uuid }])
})

test("an upload whose process dies leaves nothing behind, and the next upload succeeds", async () => {
  const parent = await newFolder("Killed")
  const source = await localFile("killed.bin", Buffer.alloc(40 * MiB, SECRET))
  const { http } = host()
  // The content needs at least 40 chunks, so the 21st request comes long before the upload could
  // be completed.
  let left = 20
  let die = () => {}
  const death = new Promise<void>(resolve => (die = resolve))
  // A second SDK for the same account stands for the dying process. From the 21st request on its
  // promises never settle, so none of its error handling or cleanup runs, just as if the process
  // had been killed.
  const dying = new OrvexSDK(sdk.config, [], request => {
    if (left-- > 0) return http(request)
    die()
    return new Promise(() => {})
  })
  // This promise never settles, so awaiting it would hang the test. `death` tells when the
  // requests have stopped.
  void dying.cloud().uploadLocalFile({ source, parent })
  await death
  expect(await cloud.listDirectory({ uuid: parent })).toEqual([])

  const { hash } = await cloud.uploadLocalFile({ source, parent })
  const files = await cloud.listDirectory({ uuid: parent })
  expect(files).toMatchObject([{ name: "killed.bin", hash }])
  // A second version would mean that the dead upload had been completed after all.
  expect((await cloud.fileVersions({ uuid: files[0]?.uuid ?? "" })).versions).toHaveLength(1)
})

test("empty files are stored without chunks", async () => {
  const parent = await newFolder("Empty")
  const source = await localFile("empty.txt", "")
  const sent = await requests("file/upload/chunk")
  const fromDisk = await cloud.uploadLocalFile({ source, parent })
  // No chunk is sent that could report a bucket, so `sendFile` keeps its default. From disk, the
  // hash is that of zero bytes, whereas the empty stream below gets none.
  expect(fromDisk).toMatchObject({ size: 0, chunks: 0, bucket: "orvex-1", hash: sha512(Buffer.alloc(0)) })
  const streamed = await cloud.uploadLocalFileStream({ source: new Blob().stream(), parent, name: "streamed.txt" })
  expect(streamed).toMatchObject({ size: 0, chunks: 0 })
  expect(streamed.hash).toBeUndefined()
  expect(await requests("file/upload/chunk")).toBe(sent)
  expect(await readFile(await cloud.downloadFileToLocal(streamed))).toHaveLength(0)
})

test("a file is never encrypted with a key that could not be read back from its metadata", async () => {
  const before = await requests("*")
  // The key has 64 characters, which the metadata check refuses. `sendFile` runs that check before
  // the first chunk, since content under such a key could not be decrypted later.
  const file = { parent: sdk.config.baseFolderUUID, name: "a.txt", encryptionKey: "0123456789abcdef".repeat(4) }
  const source = await localFile("a.txt", "a")
  await expect(cloud.uploadLocalFile({ ...file, source })).rejects.toThrow("Invalid metadata key.")
  const stream = new Blob(["a"]).stream()
  await expect(cloud.uploadLocalFileStream({ ...file, source: stream })).rejects.toThrow("Invalid metadata key.")
  expect(await requests("*")).toBe(before)
})

/**
 * An undefined name falls back to that of the source, but an empty one is an error. The source "."
 * is the local folder itself. Messages are compared as substrings, so the first can stop before
 * the path, which differs between runs.
 */
const refusals: [source: string, name: string | undefined, message: string][] = [
  ["missing.txt", undefined, 'Could not find source file at path "'],
  ["real.txt", "a/b", '"a/b" is not a valid file name.'],
  ["real.txt", "", "Could not parse file name."],
  [".", undefined, "Not a file."]
]
test.each(refusals)(
  "the source %s with the name %s is rejected before any request is sent",
  async (file, name, message) => {
    await localFile("real.txt", "real")
    const before = await requests("*")
    const upload = cloud.uploadLocalFile({ source: join(folder, file), name, parent: sdk.config.baseFolderUUID })
    await expect(upload).rejects.toThrow(message)
    expect(await requests("*")).toBe(before)
  }
)

test("a folder is uploaded with all its contents, and a second upload creates new versions", async () => {
  const parent = await newFolder("Folders")
  const source = join(folder, "Trip")
  await mkdir(join(source, "2024", "May"), { recursive: true })
  await mkdir(join(source, "Empty"))
  await writeFile(join(source, "2024", "May", "a.txt"), "a")
  await writeFile(join(source, "b.txt"), "b")
  const tree = async () => Object.keys(await cloud.getDirectoryTree({ uuid: parent })).sort()
  const paths = ["/", "/Trip", "/Trip/2024", "/Trip/2024/May", "/Trip/2024/May/a.txt", "/Trip/Empty", "/Trip/b.txt"]

  const made: string[] = []
  await cloud.uploadLocalDirectory({ source, parent, onDirectoryCreated: ({ name }) => made.push(name) })
  // The callback reports the folders inside "Trip" but not "Trip" itself, although it is created
  // too, as the tree shows.
  expect(made.sort()).toEqual(["2024", "Empty", "May"])
  expect(await tree()).toEqual(paths)
  await cloud.uploadLocalDirectory({ source, parent })
  // The paths stay the same because files of equal names become versions. Numbered names would
  // appear as additional paths.
  expect(await tree()).toEqual(paths)
})

test("a folder upload skips a failing file unless it is told to throw", async () => {
  const parent = await newFolder("Partly")
  const source = join(folder, "Partly")
  await mkdir(source)
  for (const name of ["1", "2", "3"]) await writeFile(join(source, name), name)
  // Refuses a single chunk, so one of the three files fails. Which one depends on the order of the
  // requests, so only the number of uploaded files is checked. The fault is then used up and has
  // to be set again for the strict upload.
  const refuse = () => fault("file/upload/chunk", 1, { refuse: { code: "storage_full", message: "Full." } })
  const uploaded: string[] = []

  await refuse()
  await cloud.uploadLocalDirectory({ source, parent, onUploaded: ({ name }) => uploaded.push(name) })
  expect(uploaded).toHaveLength(2)
  await refuse()
  const strict = cloud.uploadLocalDirectory({ source, parent, throwOnSingleFileUploadError: true })
  await expect(strict).rejects.toThrow("Full.")
  expect(cloud._semaphores.directoryUploads.count()).toBe(0)
})

// A folder upload skips failing files by default, but an abort must not be taken for such a
// failure and end in success.
test("an aborted folder upload rejects", async () => {
  const source = join(folder, "Stopped")
  await mkdir(source)
  await writeFile(join(source, "1"), "1")
  await fault("file/upload/chunk", 0, { delay: 1000 })
  const stop = new AbortController()
  const upload = cloud.uploadLocalDirectory({
    source,
    parent: sdk.config.baseFolderUUID,
    abortSignal: stop.signal,
    // The abort comes after 300 ms, while the chunk is held back for 1000 ms, so it hits a file
    // that is being sent.
    onStarted: () => setTimeout(() => stop.abort(), 300)
  })
  await expect(upload).rejects.toThrow("Aborted")
})
