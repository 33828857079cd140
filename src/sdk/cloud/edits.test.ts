/*
 * Runs edits of files and folders against a test platform and checks what remains in the folders,
 * the trash and the shares afterwards. It covers name collisions, outdated items, trashed folders,
 * restored versions, invalid input and edits that stop halfway. The tests share one account, so
 * most work in folders of their own, and faults set for one test are cleared after it. Their order
 * matters where the entire trash is compared.
 */
import { afterAll, afterEach, beforeAll, expect, test } from "vitest"
import { metadataOf, readStream, signedIn, storedFile } from "../../../tests/sdk/accounts"
import { control, platform } from "../../../tests/sdk/platform"
import { host, type Http } from "../host"
import { OrvexSDK } from "../orvexSDK"
import type { Cloud } from "./cloud"

let sdk: OrvexSDK
let cloud: Cloud

beforeAll(async () => {
  sdk = await signedIn()
  cloud = sdk.cloud()
})
// A test that fails early may leave its fault unused, and it would then hit a request of the next
// test.
afterEach(() => fetch(`${platform.address}/control/faults`, { method: "DELETE" }))
afterAll(() => platform.close())

/**
 * The default parent is evaluated at each call, which matters because `sdk` is not set until
 * `beforeAll` has run.
 */
const newFolder = (name: string, parent = sdk.config.baseFolderUUID) => cloud.createDirectory({ name, parent })
/**
 * Sorted so that the order of the listing does not matter. Capitals come before small letters, as
 * in "A", "B", "a.txt".
 */
const names = async (uuid: string) => (await cloud.listDirectory({ uuid })).map(({ name }) => name).sort()
const uuids = (items: { uuid: string }[]) => items.map(({ uuid }) => uuid).sort()
/**
 * Refuses only one request to the path, so repeating the same edit gets through.
 */
const refuse = (path: string) =>
  control("POST", "faults", { path, times: 1, do: { refuse: { code: "forbidden", message: "Not now." } } })

test("an item cannot take a sibling's name unless overwriting is allowed", async () => {
  const parent = await newFolder("Neighbours")
  const [a, b] = [await storedFile(sdk, "a.txt", "a", parent), await storedFile(sdk, "b.txt", "b", parent)]
  const [inner, other] = [await newFolder("A", parent), await newFolder("B", parent)]
  const taken = "with the same name already exists in this directory."
  const metadata = metadataOf(a)

  await expect(cloud.renameFile({ uuid: a.uuid, metadata, name: "b.txt" })).rejects.toThrow(`A file ${taken}`)
  await expect(cloud.editFileMetadata({ uuid: a.uuid, metadata: { ...metadata, name: "b.txt" } })).rejects.toThrow(
    `A file ${taken}`
  )
  await expect(cloud.renameDirectory({ uuid: inner, name: "B" })).rejects.toThrow(`A directory ${taken}`)
  await expect(cloud.editDirectoryMetadata({ uuid: inner, name: "B" })).rejects.toThrow(`A directory ${taken}`)
  expect(await names(parent)).toEqual(["A", "B", "a.txt", "b.txt"])

  // Overwriting moves the item that held the name to the trash instead of deleting it. The exact
  // comparison with the trash below needs this test to run before others put something there.
  await cloud.renameFile({ uuid: a.uuid, metadata, name: "b.txt", overwriteIfExists: true })
  await cloud.renameDirectory({ uuid: inner, name: "B", overwriteIfExists: true })
  expect(uuids(await cloud.listDirectory({ uuid: parent }))).toEqual([a.uuid, inner].sort())
  expect(uuids(await cloud.listTrash())).toEqual([b.uuid, other].sort())
})

test("an item can be renamed to its own name, but an outdated item cannot be renamed", async () => {
  const parent = await newFolder("Vanishing")
  const file = await storedFile(sdk, "a.txt", "a", parent)
  const { uuid } = file
  // The name stays "a.txt", so the check for taken names must not count the file itself as a
  // collision.
  await cloud.editFileMetadata({ uuid, metadata: { ...metadataOf(file), lastModified: 4711000000000 } })
  expect(await cloud.listDirectory({ uuid: parent })).toMatchObject([{ name: "a.txt", lastModified: 4711000000000 }])

  // Saving under the same name turns the first file into an old version, so its uuid no longer
  // stands for the current file.
  await storedFile(sdk, "a.txt", "saved anew", parent)
  await storedFile(sdk, "b.txt", "b", parent)
  // Overwriting is allowed here, so a rename that noticed the outdated uuid too late would already
  // have trashed "b.txt". The names are compared at the end for that reason.
  const rename = () => cloud.renameFile({ uuid, metadata: metadataOf(file), name: "b.txt", overwriteIfExists: true })
  await expect(rename()).rejects.toThrow("File not found.")
  await cloud.deleteFile({ uuid })
  await expect(rename()).rejects.toThrow("File not found.")
  expect(await names(parent)).toEqual(["a.txt", "b.txt"])
})

test("emptying an outdated view of the trash keeps what has been restored", async () => {
  const parent = await newFolder("Rescued")
  const [kept, gone] = [await storedFile(sdk, "kept.txt", "a", parent), await storedFile(sdk, "gone.txt", "b", parent)]
  const inner = await newFolder("Inner", parent)
  for (const { uuid } of [kept, gone]) await cloud.trashFile({ uuid })
  await cloud.trashDirectory({ uuid: inner })
  // Two of the three trashed items are restored, while the calls below still act on the earlier
  // view in which all three were in the trash.
  await cloud.restoreFile(kept)
  await cloud.restoreDirectory({ uuid: inner })

  const restored = "This item has been restored in the meantime."
  await expect(cloud.deleteFile({ uuid: kept.uuid, unlessRestored: true })).rejects.toThrow(restored)
  await expect(cloud.deleteDirectory({ uuid: inner, unlessRestored: true })).rejects.toThrow(restored)
  await cloud.deleteFile({ uuid: gone.uuid, unlessRestored: true })
  expect(await names(parent)).toEqual(["Inner", "kept.txt"])
  expect(uuids(await cloud.listTrash())).not.toContain(gone.uuid)
})

test("a platform may also call trashed files and old versions present", async () => {
  // Only the answers to "/present" are replaced, and everything else reaches the real test
  // platform. The SDK must therefore recognise trashed files and old versions by other means.
  const http: Http = async request =>
    request.url.endsWith("/present")
      ? { status: 200, contentType: "application/json", body: new TextEncoder().encode('{"data":{"present":true}}') }
      : host().http(request)
  // Uses the same account as `cloud`, so both see the same items and differ only in the faked
  // answers.
  const elsewhere = new OrvexSDK(sdk.config, [], http).cloud()
  const parent = await newFolder("Present")
  const former = await storedFile(sdk, "a.txt", "former", parent)
  const current = await storedFile(sdk, "a.txt", "current", parent)
  expect([await elsewhere.isCurrentFile(former), await elsewhere.isCurrentFile(current)]).toEqual([false, true])

  const { uuid } = current
  // The file was never trashed, which counts as restored. Once it is in the trash, the same call
  // must go through.
  await expect(elsewhere.deleteFile({ uuid, unlessRestored: true })).rejects.toThrow("has been restored")
  await cloud.trashFile({ uuid })
  expect(await elsewhere.isCurrentFile(current)).toBe(false)
  await elsewhere.deleteFile({ uuid, unlessRestored: true })
  expect(uuids(await cloud.listTrash())).not.toContain(uuid)
})

/**
 * This uuid and the record below serve only the table of refusals. No item needs to exist for
 * them, since each call must fail before it reaches the platform.
 */
const uuid = "6b2f1c9e-5f0a-4a52-9d0c-3f6f4f0d7c11"
const metadata = { name: "a", size: 1, mime: "text/plain", key: "k".repeat(32), lastModified: 1 }
/**
 * The name shown for an item whose metadata cannot be decrypted. It contains the item's own uuid,
 * so it must be used together with that uuid to be recognised.
 */
const placeholder = ` cannot_decrypt_name_${uuid}`
/**
 * The edits are wrapped in functions so that none runs, or rejects, before its own test awaits it.
 */
const refusals: Record<string, [edit: () => Promise<unknown>, message: string]> = {
  "a file's record without its key": [
    () => cloud.editFileMetadata({ uuid, metadata: { ...metadata, key: "" } }),
    "Invalid metadata key."
  ],
  "a file's record with a size that is none": [
    () => cloud.editFileMetadata({ uuid, metadata: { ...metadata, size: NaN } }),
    "Invalid metadata size."
  ],
  "a file's record with a placeholder": [
    () => cloud.editFileMetadata({ uuid, metadata: { ...metadata, name: placeholder } }),
    "Cannot edit item with malformed metadata."
  ],
  "the new name of an unreadable file": [
    () => cloud.renameFile({ uuid, metadata: { ...metadata, name: placeholder }, name: "b" }),
    "Cannot rename item with malformed metadata."
  ],
  "a file name that is a path": [
    () => cloud.renameFile({ uuid, metadata, name: "a/b" }),
    '"a/b" is not a valid file name.'
  ],
  "a folder name that is a path": [
    () => cloud.createDirectory({ name: "a/b", parent: uuid }),
    '"a/b" is not a valid directory name.'
  ]
}
test.each(Object.entries(refusals))("%s is rejected before any request is sent", async (_, [edit, message]) => {
  // The entire request log is compared, so even a harmless lookup before the validation would fail
  // the test.
  const before = await control("GET", "requests")
  await expect(edit()).rejects.toThrow(message)
  expect(await control("GET", "requests")).toEqual(before)
})

test("creating the same folder twice concurrently yields one folder", async () => {
  // Without serialisation, both calls could look for "Twice" before either had created it. As it
  // is, the second finds the first one's folder and returns its uuid.
  const [first, second] = await Promise.all([newFolder("Twice"), newFolder("Twice")])
  expect(first).toBe(second)
  expect(cloud._semaphores.createDirectory.count()).toBe(0)
})

test("nothing can be put into a trashed folder, and a move replaces a file only when asked to", async () => {
  const [trashed, target] = [await newFolder("Trashed"), await newFolder("Target")]
  const file = await storedFile(sdk, "moving.txt", "moving")
  const move = (to: string, overwriteIfExists?: boolean) =>
    cloud.moveFile({ uuid: file.uuid, to, metadata: metadataOf(file), overwriteIfExists })
  await cloud.trashDirectory({ uuid: trashed })
  await expect(storedFile(sdk, "lost.txt", "lost", trashed)).rejects.toThrow("Directory not found.")
  // An empty file is tried too, so that the refusal does not depend on there being content to
  // send.
  await expect(storedFile(sdk, "lost.txt", "", trashed)).rejects.toThrow("Directory not found.")
  await expect(move(trashed)).rejects.toThrow("Directory not found.")
  await cloud.restoreDirectory({ uuid: trashed })
  // The folder is restored only to look inside: the refused uploads and the refused move must not
  // have left anything there.
  expect(await names(trashed)).toEqual([])

  const former = await storedFile(sdk, "moving.txt", "former", target)
  // The target already holds another "moving.txt", so the move is refused until overwriting is
  // allowed, which sends the former file to the trash.
  await expect(move(target)).rejects.toThrow()
  await move(target, true)
  expect(uuids(await cloud.listDirectory({ uuid: target }))).toEqual([file.uuid])
  expect(uuids(await cloud.listTrash())).toContain(former.uuid)
})

test("a restored version becomes the current file, and an undecryptable one keeps its metadata", async () => {
  const parent = await newFolder("Versions")
  const [first, second, third] = [
    await storedFile(sdk, "v.txt", "first", parent),
    await storedFile(sdk, "v.txt", "second", parent),
    await storedFile(sdk, "v.txt", "third", parent)
  ]
  expect(uuids((await cloud.fileVersions({ uuid: third.uuid })).versions)).toEqual(uuids([first, second, third]))
  const before = Date.now()
  // From here on `first` is the current file, which is why the second restore below names it as
  // `currentUUID`.
  await cloud.restoreFileVersion({ uuid: first.uuid, currentUUID: third.uuid })
  const [restored] = await cloud.listDirectory({ uuid: parent })
  // Narrows the type for the download below, and also fails clearly if the folder is empty.
  if (restored?.type !== "file") throw new Error("The file is missing.")
  expect(restored.lastModified).toBeGreaterThanOrEqual(before)
  expect((await readStream(cloud.downloadFileToReadableStream(restored))).toString()).toBe("first")

  const sealed = "t1.AAECAwQFBgcICQoLzC+d7x3UYlrCxHIzhUBi3g=="
  // Writes to the platform's data directly, because the SDK would encrypt the metadata properly.
  // The restore must hand this text back unchanged, or a placeholder could replace the real name
  // for good.
  await control("POST", "data/items", { uuid: second.uuid, set: { metadata: sealed } })
  await cloud.restoreFileVersion({ uuid: second.uuid, currentUUID: first.uuid })
  expect(await cloud.getFile({ uuid: second.uuid })).toMatchObject({ metadata: sealed })
})

test("an edit that failed halfway is completed when it is repeated", async () => {
  const bob = await signedIn()
  const shared = await newFolder("Shared")
  await cloud.shareItemsToUser({
    files: [],
    directories: [{ uuid: shared, metadata: { name: "Shared" } }],
    email: bob.config.email
  })
  const file = await storedFile(sdk, "moved.txt", "moved")
  const move = () => cloud.moveFile({ uuid: file.uuid, to: shared, metadata: metadataOf(file) })

  // The share request is what fails, so the move may already have taken effect. Repeating it must
  // still share the file with the receiver.
  await refuse("item/share")
  await expect(move()).rejects.toThrow("Not now.")
  await move()
  await refuse("item/share")
  await expect(newFolder("Inner", shared)).rejects.toThrow("Not now.")
  // Reinitialise the SDK to simulate a restart, so that nothing of the first attempt remains in memory.
  sdk.init(sdk.config)
  // The folder exists since the failed attempt, so this call finds it by name and takes the branch
  // for existing folders, which completes its copies.
  await sdk.cloud().createDirectory({ name: "Inner", parent: shared })
  // Looks from the receiver's account, since the owner's own listing would not show whether the
  // sharing was completed.
  const received = await bob.cloud().listDirectorySharedIn({ uuid: shared })
  expect(received.map(({ name }) => name).sort()).toEqual(["Inner", "moved.txt"])
})
