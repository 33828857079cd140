/*
 * Tests uploads and downloads from the app's request to the stored data, while the test platform
 * delays, holds back, refuses or damages what it serves. Most tests share one worker, whose list
 * of finished transfers grows from test to test. The order therefore matters: the first test
 * compares the complete list, and the second expects no finished file download in it. The sign-out
 * test uses a worker of its own.
 */
import { randomUUID } from "node:crypto"
import { mkdir, readdir, readFile, writeFile } from "node:fs/promises"
import { join } from "node:path"
import { afterAll, afterEach, beforeAll, expect, test } from "vitest"
import { countRequests } from "../../tests/control"
import { control, platform } from "../../tests/sdk/platform"
import { type SignedInWorker, signedInWorker } from "../../tests/worker/startWorker"
import type { DriveFile, TransferState } from "./records"

const MiB = 1024 * 1024
const content = Buffer.alloc(3 * MiB + 1, "All the pictures. ")

let ada: SignedInWorker
beforeAll(async () => {
  ada = await signedInWorker()
})
// Runs after a failed test too, so its faults cannot disturb the next one.
afterEach(() => removeFaults())
afterAll(() => platform.close())

const fault = (path: string, times: number, effect: object) => control("POST", "faults", { path, times, do: effect })
const removeFaults = () => fetch(`${platform.address}/control/faults`, { method: "DELETE" })

const requests = (path: string) => countRequests(control, path)

/**
 * The default parent is evaluated on each call, when `beforeAll` has already set `ada`.
 */
const newFolder = (name: string, parent = ada.sdkConfig.baseFolderUUID) => ada.ask("createDirectory", { parent, name })

/**
 * Each file gets a new folder, so files of the same name do not overwrite each other.
 */
async function localFile(name: string, bytes: string | Uint8Array): Promise<string> {
  const folder = join(ada.folder, randomUUID())
  await mkdir(folder)
  await writeFile(join(folder, name), bytes)
  return join(folder, name)
}

async function uploadFrom(
  localPath: string,
  parent: string,
  name: string,
  id: string = randomUUID()
): Promise<DriveFile> {
  // The size of 0 is only a placeholder, because the real size is read from disk.
  const item = await ada.ask("uploadFile", { id, parent, localPath, name, size: 0, isShared: false })
  return item.type === "file" ? item : expect.unreachable("A file was uploaded.")
}

const upload = async (parent: string, name: string, bytes: string | Uint8Array): Promise<DriveFile> =>
  uploadFrom(await localFile(name, bytes), parent, name)

const namesIn = async (parent: string) =>
  (await ada.ask("fetchCloudItems", { of: "drive", parent, receiverId: 0 })).map(({ name }) => name).sort()

/** Returns the state of each transfer by id, including finished ones. */
async function states(): Promise<Record<string, TransferState>> {
  const { transfers, finishedTransfers } = await ada.ask("fetchTransfers")
  // If an id occurs more than once, the last entry wins. A finished transfer thus hides a running
  // one with the same id, and a later finished one hides an earlier one.
  return Object.fromEntries([...transfers, ...finishedTransfers].map(({ id, state }) => [id, state]))
}

test("eight uploads run and the ninth waits; one is paused and resumed, two are stopped, the others complete", async () => {
  const parent = await newFolder("Nine")
  const ids = Array.from({ length: 9 }, (_, index) => `${index}`)
  const localPath = await localFile("picture.jpg", content)
  // The paused file has more chunks than are sent at once, so it cannot complete while it is paused.
  const longSize = 17 * MiB
  const longPath = await localFile("long.jpg", Buffer.alloc(longSize))
  // Hold all responses until the faults are removed.
  await fault("file/upload/chunk", 1000, { reverse: true })
  const start = (id: string) => uploadFrom(id === "0" ? longPath : localPath, parent, `${id}.jpg`, id)
  // The ninth upload starts only after the first eight are seen running. Otherwise, any of the
  // nine could be the one that waits.
  const uploads = ids.slice(0, 8).map(start)
  const running = Object.fromEntries(ids.slice(0, 8).map(id => [id, "started"]))
  await expect.poll(states).toEqual(running)
  uploads.push(start("8"))
  await expect.poll(states).toEqual({ ...running, 8: "queued" })

  const act = (id: string, action: "pause" | "resume" | "stop") => ada.ask("transferAction", { id, action })
  // The expectations are attached before the stop, so the rejections are handled when they arrive.
  // Upload 1 is running and upload 8 is still waiting, and both must end with the same error.
  const stopped = [uploads[1], uploads[8]].map(each => expect(each).rejects.toThrow(/^Aborted$/))
  // The last id belongs to no transfer, and stopping it must do nothing rather than fail.
  await Promise.all([act("0", "pause"), act("1", "stop"), act("8", "stop"), act("nobody's", "stop")])
  // The responses are still held here, so a stop must not depend on an answer from the platform.
  await Promise.all(stopped)
  await removeFaults()
  await Promise.all(uploads.slice(2, 8))
  // Uploads 2 to 7 have completed and 1 and 8 were stopped, so the paused one is the only transfer
  // still running.
  const [paused] = (await ada.ask("fetchTransfers")).transfers
  expect(paused).toMatchObject({ id: "0", type: "uploadFile", size: longSize, state: "paused" })
  expect(paused?.bytes).toBeLessThan(longSize)

  await act("0", "resume")
  expect((await uploads[0])?.size).toBe(longSize)
  // Stopping a transfer that has ended must not change its state, which the next check expects to
  // be `finished`.
  await act("0", "stop")
  const finished = Object.fromEntries(ids.map(id => [id, "finished"]))
  expect(await states()).toEqual({ ...finished, 1: "stopped", 8: "stopped" })
  expect(await namesIn(parent)).toEqual([0, 2, 3, 4, 5, 6, 7].map(id => `${id}.jpg`))
})

test("progress of many transfers is reported a few times a second, and hidden ones only while they run", async () => {
  const parent = await newFolder("Hidden")
  const files = await Promise.all(Array.from({ length: 20 }, (_, index) => upload(parent, `${index}.png`, content)))
  // The delay is longer than the 250 ms between two reports, so the first report comes while all
  // 20 downloads are still waiting for data.
  await fault("file/download/chunk", 0, { delay: 300 })
  const [before, start] = [ada.messages.length, Date.now()]
  const download = (file: DriveFile) =>
    ada.ask("downloadFile", {
      ...file,
      id: file.uuid,
      destination: join(ada.folder, file.uuid),
      dontEmitProgress: true
    })
  await Promise.all(files.map(download))
  // Wait for the closing report, which is sent by the first tick after the last download has
  // ended.
  await expect.poll(() => ada.messages.at(-1)).toMatchObject({ data: { transfers: [], speed: 0 } })

  const reports = ada.messages.slice(before).flatMap(({ type, data }) => (type === "transfers" ? [data] : []))
  // At most one report is sent per 250 ms. A run of 2 seconds, for example, allows 2000 / 250 + 1
  // = 9.
  expect(reports.length).toBeLessThanOrEqual((Date.now() - start) / 250 + 1)
  expect(reports[0]?.transfers).toHaveLength(20)
  expect(Math.max(...reports.map(({ speed }) => speed))).toBeGreaterThan(MiB)
  // Progress must not fall when single downloads finish and leave the list. The last report is
  // left out, because with nothing running its progress is 0.
  expect(reports.map(({ progress }) => progress).slice(0, -1)).toEqual(
    reports
      .map(({ progress }) => progress)
      .slice(0, -1)
      .sort((a, b) => a - b)
  )
  // The filter is needed because the uploads above are listed as finished.
  const { finishedTransfers } = await ada.ask("fetchTransfers")
  expect(finishedTransfers.filter(({ type }) => type === "downloadFile")).toEqual([])
})

test("a folder upload reports one rejected file and uploads the others, and a stopped one is reported as stopped", async () => {
  const localPath = join(ada.folder, "album")
  await mkdir(join(localPath, "2024/May"), { recursive: true })
  // Five files of one byte each, spread over the top folder and two nested ones.
  await Promise.all(
    ["1", "2024/2", "2024/3", "2024/May/4", "2024/May/5"].map(name => writeFile(join(localPath, name), "x"))
  )
  const params = { parent: ada.sdkConfig.baseFolderUUID, localPath, name: "Album", size: 0, isShared: false }
  // Only one completion is refused. It does not matter which file it hits, because the checks
  // below only count files.
  await fault("upload/done", 1, { refuse: { code: "storage_full", message: "Your storage is full." } })
  await expect(ada.ask("uploadDirectory", { ...params, id: "album" })).rejects.toThrow(
    "1 of 5 files could not be uploaded."
  )
  // The folder exists already, and creating it again returns its UUID. The size of 4 is one byte
  // for each file that arrived.
  const uuid = await newFolder("Album")
  expect(await ada.ask("fetchDirectorySize", { uuid })).toEqual({ size: 4, files: 4, folders: 2 })

  await fault("file/upload/chunk", 0, { delay: 500 })
  // The delay keeps this second upload running long enough to be stopped.
  const again = expect(ada.ask("uploadDirectory", { ...params, id: "again" })).rejects.toThrow(/^Aborted$/)
  await expect.poll(states).toMatchObject({ album: "error", again: "started" })
  await ada.ask("transferAction", { id: "again", action: "stop" })
  await again
  expect(await states()).toMatchObject({ again: "stopped" })
})

test("a corrupt file leaves its former copy unchanged, and a folder arrives without it", async () => {
  const parent = await newFolder("Letters")
  const inner = await newFolder("2024", parent)
  // In UTF-8 each of these letters takes two bytes. With the four of `last`, that makes the 8
  // bytes passed as the folder's size below.
  await Promise.all([upload(inner, "ä.txt", "ä"), upload(inner, "ö.txt", "ö")])
  const file = await upload(parent, "last.txt", "last")
  const folder = join(ada.folder, "copies")
  // Downloads the same file alone and as part of its folder. One destination is a file URL and the
  // other a plain path. Called a second time, it writes over the copies of the first round.
  const ask = () =>
    Promise.allSettled([
      ada.ask("downloadFile", { ...file, id: "file", destination: `file://${folder}/last.txt` }),
      ada.ask("downloadDirectory", {
        id: "folder",
        uuid: parent,
        destination: `${folder}/all`,
        size: 8,
        name: "Letters"
      })
    ])
  const copies = async () => (await readdir(folder, { recursive: true })).sort()
  const whole = ["all", "all/2024", "all/2024/ä.txt", "all/2024/ö.txt", "all/last.txt", "last.txt"]
  // The first round, with intact data, creates the copies that the second round must keep or
  // replace.
  expect(await ask()).toMatchObject([{ status: "fulfilled" }, { status: "fulfilled", value: { missing: [] } }])
  expect(await copies()).toEqual(whole)

  // Damages the file on the platform, so that both downloads of it fail from now on.
  await control("POST", "chunks", { uuid: file.uuid, index: 0, flip: 13 })
  const missing = { missing: ["/last.txt"], total: 3 }
  expect(await ask()).toMatchObject([{ status: "rejected" }, { status: "fulfilled", value: missing }])
  // The folder's old copy of the damaged file is gone as well, so the folder does not mix old and
  // new content. The exact list also shows that no partial file is left behind.
  expect(await copies()).toEqual(whole.filter(path => path !== "all/last.txt"))
  expect(await readFile(join(folder, "last.txt"), "utf8")).toBe("last")
  // A folder with missing files still counts as finished, since its result names them.
  expect(await states()).toMatchObject({ file: "error", folder: "finished" })
})

test("a sign-out ends uploads and downloads before it resolves, and leaves none of their data", async () => {
  const bob = await signedInWorker()
  // This file lies in the folder of `ada`, so it does not appear when the folder of `bob` is
  // listed below.
  const localPath = await localFile("large.bin", Buffer.alloc(20 * MiB))
  const params = { parent: bob.sdkConfig.baseFolderUUID, localPath, size: 0, isShared: false }
  const file = await bob.ask("uploadFile", { ...params, id: "0", name: "0.bin" })
  if (file.type !== "file") return expect.unreachable("A file was uploaded.")
  const before = await requests("file/*")
  // With answers this late, the transfers cannot complete before the sign-out.
  await fault("file/*", 0, { delay: 10_000 })
  const destination = join(bob.folder, "copy.bin")
  // `allSettled` handles the rejections from the start, although they are only checked at the end.
  const calls = Promise.allSettled([
    bob.ask("uploadFile", { ...params, id: "1", name: "1.bin" }),
    bob.ask("downloadFile", { ...file, id: "2", destination }),
    bob.ask("downloadDirectory", { id: "3", uuid: params.parent, destination: `${destination}s`, size: 0, name: "" })
  ])
  // Wait until the upload and both downloads have sent their requests, so that the sign-out meets
  // each of them in the middle of its work. The folder download fetches the same large file again.
  await expect.poll(() => requests("file/*")).toBeGreaterThanOrEqual(before + 16 + 20 + 20)

  // Reinitialising with the same account, as after a change of its configuration, must keep its transfers.
  await bob.ask("reinitSDK", { sdkConfig: bob.sdkConfig, tmpPath: bob.folder })
  expect((await bob.ask("fetchTransfers")).transfers).toHaveLength(3)
  const { sdkConfig } = await signedInWorker()
  await bob.ask("reinitSDK", { sdkConfig, tmpPath: bob.folder })
  // Counted directly after the sign-out. The same count after the pause below shows that nothing
  // retries or continues in the background.
  const asked = await requests("file/*")
  // The folder is read as soon as the call resolves, so a download that still wrote or cleaned up
  // later would show here.
  expect(await readdir(bob.folder, { recursive: true })).toEqual(["orvex-sdk"])
  expect(await bob.ask("fetchTransfers")).toMatchObject({ transfers: [], finishedTransfers: [] })
  expect(await calls).toMatchObject(Array(3).fill({ status: "rejected", reason: { message: "Aborted" } }))
  await new Promise(resolve => setTimeout(resolve, 1500))
  expect(await requests("file/*")).toBe(asked)
})
