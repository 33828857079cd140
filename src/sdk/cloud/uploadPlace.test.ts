/*
 * Two SDK instances on one account play two phones that add files of equal names to one folder,
 * and the hashes stored there show whether content was lost, replaced or doubled. Each instance
 * has its own view of the folder, so they meet only on the platform, while uploads of the same
 * instance share an `UploadFolder`. Every test works in a new remote folder, whose uuid the
 * helpers take from `parent`.
 */
import { mkdir, writeFile } from "node:fs/promises"
import { join } from "node:path"
import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from "vitest"
import { countRequests } from "../../../tests/control"
import { metadataOf, sha512, temporaryFolder } from "../../../tests/sdk/accounts"
import { control, newAccount, platform } from "../../../tests/sdk/platform"
import { OrvexSDK } from "../orvexSDK"
import { PauseSignal } from "./pauseSignal"
import type { CloudFile } from "./records"
import type { Coexistence } from "./uploadPlace"

/**
 * With these options pictures and videos get a number if their name is taken, other files replace
 * the one of that name as a new version, and content that is already there is not sent.
 */
const ADDED: Coexistence = { keepExisting: "media", skipPresent: true }

let phone: OrvexSDK
let otherPhone: OrvexSDK
let parent: string
let folders = 0

beforeAll(async () => {
  const credentials = await newAccount()
  ;[phone, otherPhone] = [new OrvexSDK(), new OrvexSDK()]
  for (const sdk of [phone, otherPhone]) await sdk.login(credentials)
})
beforeEach(async () => {
  // Creating a folder whose name exists returns the existing one, so the counter keeps the tests
  // apart.
  parent = await phone.cloud().createDirectory({ name: `${folders++}`, parent: phone.config.baseFolderUUID })
})
afterEach(() => fetch(`${platform.address}/control/faults`, { method: "DELETE" }))
afterAll(() => platform.close())

/** Writes the files into a new local folder and returns its path. */
async function localFolder(files: Record<string, string>): Promise<string> {
  // Each call makes a separate local folder, but all are called "DCIM" and so end up in the same
  // remote folder.
  const path = join(await temporaryFolder(), "DCIM")
  await mkdir(path)
  for (const [name, text] of Object.entries(files)) await writeFile(join(path, name), text)
  return path
}

const add = async (sdk: OrvexSDK, name: string, text: string, options: object = {}): Promise<CloudFile> =>
  sdk.cloud().uploadLocalFile({ source: join(await localFolder({ [name]: text }), name), parent, ...ADDED, ...options })

const addFolder = async (sdk: OrvexSDK, files: Record<string, string>) =>
  sdk.cloud().uploadLocalDirectory({ source: await localFolder(files), parent, ...ADDED })

/** Returns the hashes of the files in a folder by their names. */
async function stored(uuid = parent): Promise<Record<string, string | undefined>> {
  const items = await phone.cloud().listDirectory({ uuid })
  // Subfolders and files without a hash get undefined, which `toEqual` treats like a missing
  // entry.
  return Object.fromEntries(items.map(item => [item.name, item.type === "file" ? item.hash : undefined]))
}

const hashes = (texts: Record<string, string>) =>
  Object.fromEntries(Object.entries(texts).map(([name, text]) => [name, sha512(Buffer.from(text))]))

const chunks = () => countRequests(control, "file/upload/chunk")

test("folders of two phones with equal file names are merged without loss, and repeating them sends nothing", async () => {
  const first = {
    "IMG_1.jpg": "mine 1",
    "IMG_2.jpg": "mine 2",
    "IMG_3.CR3": "mine 3",
    "Clip.mov": "mine",
    "notes.txt": "old",
    "same.png": "="
  }
  // "his 1!" is as long as "mine 1", so only the hash tells them apart, while "his 2" already
  // differs in size. CR3 is not in the MIME table and counts as a picture by its extension.
  const second = {
    "IMG_1.jpg": "his 1!",
    "IMG_2.jpg": "his 2",
    "IMG_3.CR3": "his 3",
    "Clip.mov": "his",
    "notes.txt": "new",
    "same.png": "="
  }
  await addFolder(phone, first)
  await addFolder(otherPhone, second)
  const folder = await phone.cloud().createDirectory({ name: "DCIM", parent })
  const merged = {
    ...first,
    "notes.txt": "new",
    "IMG_1-2.jpg": "his 1!",
    "IMG_2-2.jpg": "his 2",
    "IMG_3-2.CR3": "his 3",
    "Clip-2.mov": "his"
  }
  expect(await stored(folder)).toEqual(hashes(merged))

  const sent = await chunks()
  await addFolder(otherPhone, second)
  // The first phone's "old" notes would be uploaded again, because the current version says "new".
  // Its pictures are found under their own names, those of the other phone under the numbered
  // ones.
  await addFolder(phone, { ...first, "notes.txt": "new" })
  expect(await chunks()).toBe(sent)
  expect(await stored(folder)).toEqual(hashes(merged))
})

// In both cases the platform refuses "IMG.jpg" and the folder is listed again. A different picture
// then leads to "IMG-2.jpg", whereas the same one is found and returned as the result.
test.each([
  ["another picture", "theirs", { "IMG.jpg": "theirs", "IMG-2.jpg": "mine" }],
  ["the same picture", "mine", { "IMG.jpg": "mine" }]
])("when another phone uploads %s under the same name meanwhile, both are kept once", async (_, text, expected) => {
  const pauseSignal = new PauseSignal()
  pauseSignal.pause()
  let start = () => {}
  const started = new Promise<void>(resolve => (start = resolve))
  const upload = add(phone, "IMG.jpg", "mine", { pauseSignal, onStarted: start })
  await started
  // The first phone has listed the folder before the other one adds its picture.
  await expect.poll(() => phone.cloud()._uploadFolders.size).toBe(1)
  // Waits until the listing is complete, so that it cannot contain the picture added next. The
  // call starts the listing if the paused upload has not done so yet.
  await phone.cloud()._uploadFolders.get(parent)?.files()
  await add(otherPhone, "IMG.jpg", text)
  pauseSignal.resume()
  expect((await upload).hash).toBe(sha512(Buffer.from("mine")))
  expect(await stored()).toEqual(hashes(expected))
})

test("a folder that is uploaded twice at the same moment is stored once", async () => {
  const pictures = Object.fromEntries(Array.from({ length: 30 }, (_, index) => [`${index}.jpg`, `picture ${index}`]))
  // The two uploads of one phone wait for each other through `closing`. The other phone knows
  // nothing of them and relies on the platform's refusal.
  await Promise.all([phone, phone, otherPhone].map(sdk => addFolder(sdk, pictures)))
  const folder = await phone.cloud().createDirectory({ name: "DCIM", parent })
  expect(await stored(folder)).toEqual(hashes(pictures))
})

test("an upload that starts during an outage waits, and then gets another name than the picture in its folder", async () => {
  await add(otherPhone, "IMG.jpg", "theirs")
  // Four failures are one more than the API client attempts by itself, so listing the folder has
  // to go on beyond that. Without the listing, the upload would not know that the name is taken.
  await control("POST", "faults", { path: "dir/content", times: 4, do: { drop: true } })
  expect((await add(phone, "IMG.jpg", "mine")).name).toBe("IMG-2.jpg")
})

test("an upload whose completion has to be repeated is stored once", async () => {
  // The platform may have added the file although the response was lost. The repetition must not
  // take that file for a stranger's and store "IMG-2.jpg" as well.
  await control("POST", "faults", { path: "upload/done", times: 2, do: { lose: true } })
  await add(phone, "IMG.jpg", "mine")
  expect(await stored()).toEqual(hashes({ "IMG.jpg": "mine" }))
})

test("a picture does not replace one that took its name while the connection was lost during its completion", async () => {
  const { httpClient } = phone
  let isOffline = false
  const offline = new Promise<void>(resolve => {
    // From the completing request on, everything this phone sends fails, including whatever would
    // keep its lock alive.
    const loseAtEnd: typeof httpClient = async request => {
      if (request.url.endsWith("/upload/done")) {
        isOffline = true
        resolve()
      }
      if (isOffline) throw new Error("offline")
      return httpClient(request)
    }
    Object.assign(phone, { httpClient: loseAtEnd })
  })
  const upload = add(phone, "IMG.jpg", "mine")
  await offline
  // The platform gives up the lock of a device that has been gone for longer than this.
  await control("POST", "settings", { clockOffset: 20_000 })
  await add(otherPhone, "IMG.jpg", "theirs")
  // The connection returns only after the name is taken, so the repeated completion meets the
  // other picture and must choose a new name.
  Object.assign(phone, { httpClient })
  expect((await upload).name).toBe("IMG-2.jpg")
  expect(await stored()).toEqual(hashes({ "IMG.jpg": "theirs", "IMG-2.jpg": "mine" }))
})

test("only a stored hash proves that a file is there, and a trashed file is sent again", async () => {
  const hashless = await add(phone, "IMG.jpg", "mine")
  const { hash: _, ...metadata } = metadataOf(hashless)
  // Without a stored hash the file is no proof of its content, so the same picture is sent again
  // and numbered.
  await phone.cloud().editFileMetadata({ uuid: hashless.uuid, metadata })
  const copy = await add(phone, "IMG.jpg", "mine")
  expect(copy.name).toBe("IMG-2.jpg")
  await phone.cloud().trashFile(copy)
  expect((await add(phone, "IMG.jpg", "mine")).uuid).not.toBe(copy.uuid)
})

// In the second case "report.txt" already holds "yours". It must not count as present for the
// second document, because "mine" is about to replace it, so "yours" is stored once more.
test.each([
  ["a new name", []],
  ["the name of a file that has the second one's content", ["report.txt"]]
])("of two documents with %s, neither replaces the other or a file that has the next number", async (_, present) => {
  await add(phone, "report-2.txt", "unrelated")
  for (const name of present) await add(phone, name, "yours")
  const addBoth = async () => {
    // The second document may arrive before the first one.
    await add(phone, "report-2.txt", "yours", { originalName: "report.txt" })
    await add(phone, "report.txt", "mine")
  }
  const both = { "report.txt": "mine", "report-2.txt": "unrelated", "report-3.txt": "yours" }
  await addBoth()
  expect(await stored()).toEqual(hashes(both))
  // The second round finds "yours" as "report-3.txt" and "mine" as "report.txt", so nothing
  // changes.
  await addBoth()
  expect(await stored()).toEqual(hashes(both))
})

test("while versioning is off, no upload replaces a file", async () => {
  // A replaced file could not be restored without versions, so even documents are numbered now.
  // The setting applies to the account of both phones and stays off, so tests that expect versions
  // have to come before this one.
  await phone.user().versioning({ enabled: false })
  await add(phone, "notes.txt", "old")
  await add(otherPhone, "notes.txt", "new")
  expect(await stored()).toEqual(hashes({ "notes.txt": "old", "notes-2.txt": "new" }))
})
