/*
 * Exercises uploads, versions, trash, moves, retries and search through the API, mostly as one
 * user on one shared platform. Tests work in folders of their own where names matter, but the
 * account settings, the clock and the event log are shared by all of them. A test that changes a
 * setting or the clock therefore puts it back, and one event count depends on tests that ran
 * earlier. Control requests reach behind the API to shift the clock, probe stored chunks and make
 * responses get lost.
 */
import { createHash, randomUUID } from "node:crypto"
import { afterAll, beforeAll, expect, test } from "vitest"
import { newFile, testPlatform, type User } from "../testClient"

let platform: Awaited<ReturnType<typeof testPlatform>>
let ada: User
beforeAll(async () => {
  platform = await testPlatform()
  ada = await platform.user("ada")
})
afterAll(() => platform.close())

interface Content {
  folders: { uuid: string; name: string; parent: string }[]
  uploads: { uuid: string; favorited: number; size: number; metadata: string; bucket: string; region: string }[]
}
/**
 * The listing also takes the word "trash" instead of a folder's UUID, which several tests use.
 */
const content = (uuid: string) => ada.post<Content>("dir/content", { uuid })
const files = async (uuid: string) => (await content(uuid)).uploads.map(file => file.uuid)
/**
 * Counts the events of one type logged since the platform started, including those from earlier
 * tests.
 */
const logged = async (type: string) =>
  (await platform.control<{ type: string }[]>("GET", "data/events")).filter(event => event.type === type).length

test("A file exists once all its chunks are uploaded, and downloads unchanged", async () => {
  const parent = await ada.addFolder("upload", ada.baseFolder)
  const uuid = randomUUID()
  // Each chunk counts 28 bytes of encryption overhead. The second text is 44 bytes long, so it
  // stands for 16 bytes of content.
  const chunks = [Buffer.alloc(1024 ** 2 + 28, 1), Buffer.from("the rest of the file, and 28 bytes of cipher")]
  const done = { ...newFile(uuid, "film"), chunks: 2 }

  const hash = createHash("sha512").update(chunks[1]!).digest("hex")
  // The hash belongs to the real chunk while the body differs, so the upload must be refused as
  // damaged.
  await expect(ada.sendChunk({ uuid, index: 1, parent, hash }, "other bytes")).rejects.toMatchObject({
    code: "chunk_damaged"
  })
  // The last chunk goes first, which shows that chunks may arrive in any order.
  await ada.sendChunk({ uuid, index: 1, parent, hash }, chunks[1])
  // Only one of the two announced chunks is there, so the file cannot be finished yet.
  await expect(ada.post("upload/done", done)).rejects.toMatchObject({ code: "upload_incomplete" })
  // Until the file is finished, sending an index again replaces the chunk. The size and the
  // downloaded bytes checked below are those of the second one.
  await ada.sendChunk({ uuid, index: 0, parent }, "replaced by the next one")
  const { bucket, region } = await ada.sendChunk({ uuid, index: 0, parent }, chunks[0])
  // All chunks are present now, and a wrong upload key alone must still prevent completion.
  await expect(ada.post("upload/done", { ...done, uploadKey: "?" })).rejects.toMatchObject({
    code: "upload_incomplete"
  })
  expect(await ada.post("upload/done", done)).toEqual({ chunks: 2 })

  // A delayed duplicate of a chunk must not change the finished file.
  await ada.sendChunk({ uuid, index: 0, parent }, "sealed once more")
  // The size excludes the overhead of both chunks: 1,048,604 + 44 - 2 * 28 = 1,048,592 bytes,
  // which is 1024 ** 2 + 16.
  expect((await content(parent)).uploads).toMatchObject([{ uuid, bucket, region, size: 1024 ** 2 + 16 }])
  for (const [chunk, bytes] of chunks.entries()) {
    const query = new URLSearchParams({ uuid, bucket, region, chunk: String(chunk) })
    const stored = await fetch(`${platform.address}/v3/file/download/chunk?${query.toString()}`, {
      headers: { Authorization: `Bearer ${ada.key}` }
    })
    expect(Buffer.from(await stored.arrayBuffer()).equals(bytes)).toBe(true)
  }
})

test("The chunks of an unfinished upload are kept for a day", async () => {
  const uuid = randomUUID()
  const chunk = { uuid, index: 0, parent: ada.baseFolder }
  // Sets the offset from the real time instead of adding to the previous one. 23 hours become
  // 82,800,000 milliseconds, and 0 returns to the present.
  const later = (hours: number) => platform.control("POST", "settings", { clockOffset: hours * 60 * 60 * 1000 })
  // Used as a probe: the request succeeds while the chunk is stored and fails with not_found once
  // it has been removed.
  const flip = () => platform.control("POST", "chunks", { uuid, index: 0, flip: 0 })
  await ada.sendChunk(chunk)
  await later(23)
  // Another upload is completed before each probe. At 23 hours it must leave the waiting chunk
  // alone, and at 25 hours the chunk must be gone afterwards.
  await ada.addFile("another one", ada.baseFolder)
  await flip()
  await later(25)
  // After 25 hours the upload can no longer be finished, even before another upload has taken
  // place.
  await expect(ada.post("upload/done", newFile(uuid, "late"))).rejects.toMatchObject({ code: "upload_incomplete" })
  await ada.addFile("another one", ada.baseFolder)
  await expect(flip()).rejects.toMatchObject({ code: "not_found" })
  // The following tests use the same platform and need the normal clock.
  await later(0)
})

test("Uploading under an existing name creates a version, and a restored version becomes the current file", async () => {
  const parent = await ada.addFolder("versions", ada.baseFolder)
  const first = await ada.addFile("letter", parent)
  await ada.post("item/favorite", { uuid: first, type: "file", value: 1 })
  const second = await ada.addFile("letter", parent)
  // The new version takes over the favorite mark of the one it replaces, and only the current
  // version is listed.
  expect((await content(parent)).uploads).toMatchObject([{ uuid: second, favorited: 1 }])

  // The repeated request must not swap the versions back.
  for (const _ of ["request", "repetition"]) {
    await ada.post("file/version/restore", { uuid: first, current: second })
    expect((await content(parent)).uploads).toMatchObject([{ uuid: first, favorited: 1 }])
  }
  expect(await ada.post("file/exists", { parent, nameHashed: "letter" })).toEqual({ exists: true, uuid: first })
  // The file still exists as an old version, but only a current file counts as present.
  expect(await ada.post("file/present", { uuid: second })).toEqual({ present: false })
  const { versions } = await ada.post<{ versions: { uuid: string }[] }>("file/versions", { uuid: first })
  // Versions are ordered by age, newest first, regardless of which one is current.
  expect(versions.map(({ uuid }) => uuid)).toEqual([second, first])

  // Deleting an old version permanently leaves the current file and the rest of its history alone.
  await ada.post("file/delete/permanent", { uuid: second })
  expect(await ada.post("file/versions", { uuid: first })).toHaveProperty("versions.length", 1)
  await ada.post("user/versioning", { enabled: 0 })
  // With versioning switched off, the upload replaces the current file instead of keeping it as a
  // version. That is why the history has one entry and the first file is not found any more.
  const third = await ada.addFile("letter", parent)
  await ada.post("user/versioning", { enabled: 1 })
  expect(await ada.post("file/versions", { uuid: third })).toHaveProperty("versions.length", 1)
  await expect(ada.post("file", { uuid: first })).rejects.toMatchObject({ code: "file_not_found" })
})

test("Items in a trashed folder cannot be found until the folder is restored", async () => {
  const top = await ada.addFolder("top", ada.baseFolder)
  const below = await ada.addFolder("below", top)
  // One file is trashed on its own before the folder is, the other only goes along with the
  // folder. The two must behave differently from here on.
  const [kept, trashedBefore] = [await ada.addFile("kept", below), await ada.addFile("trashed before", below)]
  await ada.post("file/trash", { uuid: trashedBefore })
  await ada.post("dir/trash", { uuid: top })

  for (const uuid of [top, below]) {
    for (const path of ["dir", "dir/content", "dir/download"]) {
      await expect(ada.post(path, { uuid })).rejects.toMatchObject({ code: "folder_not_found" })
    }
  }
  await expect(ada.addFile("late", below)).rejects.toMatchObject({ code: "folder_not_found" })
  const trash = await content("trash")
  // The trash lists what was trashed directly. The inner folder and the kept file are reachable
  // only by restoring the top folder.
  expect(trash.folders.map(({ uuid }) => uuid)).toEqual([top])
  expect(trash.uploads.map(({ uuid }) => uuid)).toEqual([trashedBefore])

  // The file's folder is still in the trash, so it is restored to the base folder.
  await ada.post("file/restore", { uuid: trashedBefore })
  expect(await files(ada.baseFolder)).toContain(trashedBefore)
  await ada.post("dir/restore", { uuid: top })
  // Restoring the folder brings back what went with it. The other file was restored to the base
  // folder before and stays there.
  expect(await files(below)).toEqual([kept])
  // The folder itself is not counted: one folder below it and one file in that.
  expect(await ada.post("dir/size", { uuid: top, sharerId: 0, receiverId: 0, trash: 0 })).toMatchObject({
    folders: 1,
    files: 1
  })
})

test("Deleting a folder keeps the items that were trashed earlier and removes the chunks of all others", async () => {
  const folder = await ada.addFolder("doomed", ada.baseFolder)
  const [deleted, trashed] = [await ada.addFile("deleted", folder), await ada.addFile("trashed", folder)]
  await ada.post("file/trash", { uuid: trashed })
  await ada.post("dir/delete/permanent", { uuid: folder })
  // The trashed file outlives its folder and can still be found in the trash.
  expect(await files("trash")).toContain(trashed)
  await expect(ada.post("file", { uuid: deleted })).rejects.toMatchObject({ code: "file_not_found" })
  // The database row and the stored chunks must both be gone, so the chunk is probed too.
  await expect(platform.control("POST", "chunks", { uuid: deleted, index: 0, flip: 0 })).rejects.toMatchObject({
    code: "not_found"
  })
  await ada.post("trash/empty")
  expect(await files("trash")).toEqual([])
})

test("Names are unique within a folder, and a folder cannot be moved into itself", async () => {
  // Sets up a/inner and b/inner. The equal names are allowed because the parents differ.
  const [a, b] = [await ada.addFolder("a", ada.baseFolder), await ada.addFolder("b", ada.baseFolder)]
  const inner = await ada.addFolder("inner", a)
  const other = await ada.addFolder("inner", b)
  const taken = {
    code: "name_taken",
    message: "A directory with the same name already exists in this directory."
  }
  await expect(ada.addFolder("a", ada.baseFolder)).rejects.toMatchObject(taken)
  // A lone surrogate is half of a character pair and not valid Unicode text.
  await expect(ada.addFolder("half a letter: \ud800", a)).rejects.toMatchObject({ code: "invalid_request" })
  await expect(ada.post("dir/move", { uuid: other, to: a })).rejects.toMatchObject(taken)
  // The hash decides whether a name is taken. The name itself differs here.
  await expect(ada.post("dir/rename", { uuid: b, name: "?", nameHashed: "a" })).rejects.toMatchObject(taken)
  // A trashed folder gives up its name, so the other "inner" can move in. Restoring the first one
  // then collides with it.
  await ada.post("dir/trash", { uuid: inner })
  await ada.post("dir/move", { uuid: other, to: a })
  await expect(ada.post("dir/restore", { uuid: inner })).rejects.toMatchObject(taken)

  // The target folder was moved into "a" above, so this move would make "a" its own descendant.
  await expect(ada.post("dir/move", { uuid: a, to: other })).rejects.toMatchObject({ code: "forbidden" })
  await expect(ada.post("dir/trash", { uuid: ada.baseFolder })).rejects.toMatchObject({ code: "forbidden" })
})

test("A request whose response was lost can be sent again", async () => {
  const parent = await ada.addFolder("repeated", ada.baseFolder)
  const [old, uuid] = [await ada.addFile("repeated", parent), randomUUID()]
  await ada.sendChunk({ uuid, index: 0, parent })
  // Each entry holds a path, a body and the answer expected on the repetition. The order matters:
  // the upload creates the version that is renamed, the restore then swaps it for the old one, and
  // the deletion needs the old one to be current. Routes that return nothing answer null.
  const requests: [string, Record<string, unknown>, unknown][] = [
    ["upload/done", newFile(uuid, "repeated"), { chunks: 1 }],
    ["file/metadata", { uuid, name: "new", nameHashed: "new", metadata: "sealed anew" }, null],
    ["file/version/restore", { uuid: old, current: uuid }, null],
    ["file/delete/permanent", { uuid: old }, null]
  ]
  const before = await logged("fileUploaded")
  for (const [path, body, answer] of requests) {
    // The fault applies once, so the first call takes effect but loses its response, and the
    // second call is the client's retry.
    await platform.control("POST", "faults", { path, times: 1, do: { lose: true } })
    await expect(ada.post(path, body)).rejects.not.toHaveProperty("code", "invalid_request")
    expect(await ada.post(path, body)).toEqual(answer)
  }
  const types = ["fileUploaded", "fileMetadataChanged", "versionedFileRestored"]
  // Every request ran twice but may be logged once. The two restores are one from this test and
  // one from the versions test above, so this number depends on that test having run.
  expect(await Promise.all(types.map(logged))).toEqual([before + 1, 1, 2])
  // Repeating a deletion is fine, whereas a UUID that never existed is still an error.
  await expect(ada.post("file/delete/permanent", { uuid: randomUUID() })).rejects.toMatchObject({
    code: "file_not_found"
  })
})

test("Other users' items are not found, and their UUIDs cannot be reused", async () => {
  const bob = await platform.user("bob")
  const [file, folder] = [await ada.addFile("mine", ada.baseFolder), await ada.addFolder("mine", ada.baseFolder)]
  await expect(bob.post("file", { uuid: file })).rejects.toMatchObject({ code: "file_not_found" })
  await expect(bob.post("dir/content", { uuid: folder })).rejects.toMatchObject({ code: "folder_not_found" })
  await expect(bob.post("dir/delete/permanent", { uuid: folder })).rejects.toMatchObject({ code: "folder_not_found" })
  await expect(bob.addFile("theirs", folder)).rejects.toMatchObject({ code: "folder_not_found" })
  // The UUID is in use by ada's file, so bob cannot upload chunks under it, even into his own
  // folder.
  await expect(bob.sendChunk({ uuid: file, index: 0, parent: bob.baseFolder })).rejects.toMatchObject({
    code: "forbidden"
  })
})

test("A search finds items by their hashes and returns their parent folders", async () => {
  const folder = await ada.addFolder("outer", ada.baseFolder)
  const file = await ada.addFile("needle", await ada.addFolder("inner", folder))
  const entry = (hash: string, uuid = file, type = "file") => ({ hash, uuid, type })
  await ada.post("search/add", { items: [entry("ne"), entry("needle"), entry("outer", folder, "directory")] })
  // Adding hashes extends the earlier ones instead of replacing them: "ne" is still found below,
  // and the repeated "needle" gives no second result.
  await ada.post("search/add", { items: [entry("needle"), entry("new name")] })
  const find = (...hashes: string[]) =>
    ada.post<{ items: { uuid: string; metadataPath: string[] }[] }>("search/find", { hashes })

  for (const hashes of [["ne"], ["new name"], ["ne", "needle"]]) {
    const { items } = await find(...hashes)
    // The path runs from the base folder down to the direct parent and does not include the item.
    // An item that matches several hashes appears once.
    expect(items).toMatchObject([{ uuid: file, metadataPath: ["default", "outer, sealed", "inner, sealed"] }])
  }
  expect((await find("outer")).items).toMatchObject([{ uuid: folder, type: "directory", metadataPath: ["default"] }])
  // Hashes are compared as a whole, so a part of a stored one finds nothing.
  expect((await find("eedle")).items).toEqual([])
})
