/*
 * Tests downloads and thumbnails with the worker's answers and the SDK's streams replaced, while
 * files, database and cache are used through the app's own modules. Foreground downloads, which
 * thumbnails of remote pictures also use, get their content from a map that each test fills by
 * UUID. Background downloads read streams that the test supplies. Files on disk carry over from
 * one test to the next, so the order matters where temporary files are counted.
 */
import { beforeEach, expect, test, vi } from "vitest"
import { driveFile } from "../../../tests/driveFile"
import { uuidOf } from "../../../tests/uuidOf"
import { files } from "@/device/files"
import type { DriveFile } from "@/worker/records"
import { ANONYMOUS_SDK_CONFIG } from "../constants"
import { useNetInfoStore } from "../query/netInfo"
import { getSDK, reinitSDK } from "../sdk/sdk"
import { cache } from "../storage/cache"
import { paths } from "../storage/paths"
import { ConnectionError } from "../worker/connectionError"
import { nodeWorker } from "../worker/nodeWorker"
import { isHiddenTransfer } from "../worker/useTransfersStore"
import { download } from "./download"
import { Thumbnails } from "./thumbnails"

/** File contents by UUID, from which the mocked worker downloads. */
const drive = new Map<string, string | Error>()
const downloads = vi.spyOn(nodeWorker, "proxy").mockImplementation(async (_name: string, ...[params]: unknown[]) => {
  // A call without parameters, such as the ping before a remote video frame, would fail here. An
  // unknown UUID resolves without writing, which the foreground download then reports as a missing
  // file.
  const { uuid, destination } = params as { uuid: string; destination: string }
  const content = drive.get(uuid)
  if (content instanceof Error) throw content
  if (content !== undefined) await files.write(destination, content)
})

/**
 * The default size is the byte length of both "content" and "picture", because downloads compare
 * the written size with the item's.
 */
const file = (name: string, size = 7): DriveFile => driveFile(name, { size, mime: "" })

/**
 * Each piece becomes one chunk. The stream closes normally even if the content is too short, so
 * only the size check can notice.
 */
const stream = (...pieces: string[]) =>
  new ReadableStream<Uint8Array<ArrayBuffer>>({
    start(reader) {
      for (const piece of pieces) reader.enqueue(new TextEncoder().encode(piece))
      reader.close()
    }
  })

beforeEach(() => {
  downloads.mockClear()
  // Signs in again, since a test may have signed out.
  reinitSDK({ ...ANONYMOUS_SDK_CONFIG, apiKey: "key" })
})

test("nothing is downloaded while signed out", async () => {
  reinitSDK()
  await expect(download.file.foreground({ ...file("a.txt"), id: "1" })).rejects.toThrow(
    "You must be authenticated to download files."
  )
  expect(downloads).not.toHaveBeenCalled()
})

test("a download without a destination goes to a temporary file with the same extension, and can be hidden", async () => {
  drive.set(uuidOf("a.txt"), "content")
  const path = await download.file.foreground({ ...file("a.txt"), id: "hidden", dontEmitProgress: true })
  expect(path).toMatch(/orvexv3_temporaryDownloads\/[-\w]{36}\.txt$/)
  expect(await files.text(path)).toBe("content")
  expect(["hidden", "shown"].map(id => isHiddenTransfer({ id }))).toEqual([true, false])
})

test("without the worker, a partial download never replaces the existing file or folder", async () => {
  const target = `${files.documents}/target`
  const cloud = (await getSDK()).cloud()
  // Pins one instance, so that the spies on it are the ones the download code calls.
  vi.spyOn(await getSDK(), "cloud").mockReturnValue(cloud)
  const streams = vi.spyOn(cloud, "downloadFileToReadableStream")

  await files.write(target, "former")
  // These are 5 of the expected 7 bytes.
  streams.mockReturnValue(stream("con", "te"))
  await expect(download.file.background({ ...file("a.txt"), id: "1", destination: target })).rejects.toThrow("size")
  expect(await files.text(target)).toBe("former")
  streams.mockReturnValue(stream("con", "tent"))
  await download.file.background({ ...file("a.txt"), id: "1", destination: target })
  expect(await files.text(target)).toBe("content")

  const folder = `${files.documents}/folder`
  const tree = { "/a.txt": file("a.txt"), "/b/c/d.txt": file("d.txt") }
  vi.spyOn(cloud, "getDirectoryTree").mockResolvedValue(tree as Awaited<ReturnType<typeof cloud.getDirectoryTree>>)
  await files.write(`${folder}/former.txt`, "x")
  // One file is complete and the other has 4 of 7 bytes, so the whole folder must be given up.
  streams.mockImplementation(({ uuid }) => stream(uuid === uuidOf("d.txt") ? "half" : "content"))
  const params = { uuid: "f", size: 14, name: "folder", destination: folder }
  await expect(download.directory.background(params)).rejects.toThrow("size")
  expect((await files.list(folder)).map(({ name }) => name)).toEqual(["former.txt"])
  // A stream can be read only once, so each of the two files needs its own.
  streams.mockImplementation(() => stream("content"))
  await download.directory.background(params)
  expect((await files.list(folder)).map(({ name }) => name).sort()).toEqual(["a.txt", "b"])
  expect(await files.text(`${folder}/b/c/d.txt`)).toBe("content")
  // The one entry left is the file from the previous test, whose caller never deleted it. Both
  // unfinished folders are gone.
  expect(await files.list(paths.temporaryDownloads())).toHaveLength(1)
})

test("two requests for one thumbnail download the picture once and leave no temporary file", async () => {
  const thumbnails = new Thumbnails()
  drive.set(uuidOf("p.jpg"), "picture")
  const before = (await files.list(paths.temporaryDownloads())).length
  // Both calls start together. The second waits for the first one's lock and then finds the
  // finished file.
  const made = await Promise.all([1, 2].map(() => thumbnails.generate({ item: file("p.jpg") })))
  expect(made).toEqual([`${paths.thumbnails()}/${uuidOf("p.jpg")}.png`, `${paths.thumbnails()}/${uuidOf("p.jpg")}.png`])
  expect(downloads).toHaveBeenCalledOnce()
  expect(await files.list(paths.temporaryDownloads())).toHaveLength(before)
  // Emptying the memory cache shows that the entry is rebuilt from the database row.
  cache.availableThumbnails.clear()
  await thumbnails.warmupCache()
  expect(cache.availableThumbnails.get(uuidOf("p.jpg"))).toBe(made[0])
})

test("a file that keeps failing is no longer tried, but aborted requests and failures without a connection do not count", async () => {
  const thumbnails = new Thumbnails()
  const item = file("bad.jpg")
  const attempt = (abortSignal?: AbortSignal) =>
    thumbnails.generate({ item, abortSignal }).catch((error: Error) => error.message)
  drive.set(uuidOf("bad.jpg"), new ConnectionError("Gone."))
  // Five rounds are enough to pass the limit if either kind of failure counted.
  for (let i = 0; i < 5; i++) {
    expect(await attempt()).toBe("Gone.")
    expect(await attempt(AbortSignal.abort())).toBe("Aborted")
  }
  drive.set(uuidOf("bad.jpg"), new Error("Refused."))
  useNetInfoStore.setState({ hasInternet: false })
  for (let i = 0; i < 5; i++) expect(await attempt()).toBe("Refused.")
  useNetInfoStore.setState({ hasInternet: true })
  // An attempt is refused once more than 3 failures are recorded. The fourth still runs with 3,
  // and the fifth finds 4.
  for (let i = 0; i < 4; i++) expect(await attempt()).toBe("Refused.")
  expect(await attempt()).toBe("Max error count for bad.jpg reached.")
})

test("a thumbnail that cannot be shown is regenerated a limited number of times", async () => {
  const thumbnails = new Thumbnails()
  drive.set(uuidOf("odd.png"), "picture")
  // A successful generation resets the failed attempts but not the count of broken thumbnails, so
  // four discards reach the limit.
  for (let i = 0; i < 4; i++) {
    const path = await thumbnails.generate({ item: file("odd.png") })
    await thumbnails.discardBroken(file("odd.png"))
    expect(await files.exists(path)).toBe(false)
  }
  await expect(thumbnails.generate({ item: file("odd.png") })).rejects.toThrow("Max error count")
})

test("a video frame that cannot be scaled is deleted", async () => {
  const thumbnails = new Thumbnails()
  await files.write(`${files.cache}/broken.mp4`, "film")
  // With a local original, the frame is taken without the worker, and the failure comes from
  // scaling it.
  const failed = thumbnails.generate({ item: file("film.mp4"), originalFilePath: `${files.cache}/broken.mp4` })
  await expect(failed).rejects.toThrow("This picture cannot be opened.")
  expect((await files.list(files.cache)).filter(({ name }) => name.endsWith(".jpg"))).toEqual([])
})
