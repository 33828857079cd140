/*
 * Runs sharing and link requests against a test platform and checks what a second user, or a
 * visitor of a link, can then list, measure and download. The platform and both accounts last for
 * the whole file, while the folder tree is new for each test. Bob's root listing can therefore
 * hold leftovers of other tests and is checked by containment, and a test that shifts the clock
 * must set it back. The helpers build request bodies and reduce listings to UUIDs, so that the
 * tests read as a sequence of actions and visible effects.
 */
import { randomUUID } from "node:crypto"
import { beforeEach, expect, test } from "vitest"
import { setUpTwoUsers } from "../testPeople"

const { platform, ada, bob } = await setUpTwoUsers()

/** The UUIDs of outer/inner/letter, which is created again for each test. */
let outer: string
let inner: string
let letter: string
beforeEach(async () => {
  outer = await ada.addFolder(`outer ${randomUUID()}`, ada.baseFolder)
  inner = await ada.addFolder("inner", outer)
  letter = await ada.addFile("letter", inner)
})

/**
 * Holds only the fields that the tests read. The server's shared listings return more, such as
 * `sharerEmail`, and a `receiverId` for folders too.
 */
interface Listing {
  folders: { uuid: string; metadata: string; parent: string }[]
  uploads: { uuid: string; metadata: string; parent: string; receiverId: number }[]
}
const sharedIn = (uuid: string) => bob.post<Listing>("shared/in", { uuid })
/**
 * Takes the promise itself, so that a request can be passed in directly and a refusal rejects here
 * as well. Folders come before files in the result.
 */
const uuids = async (listing: Promise<Listing>) => {
  const { folders, uploads } = await listing
  return [...folders, ...uploads].map(({ uuid }) => uuid)
}
/**
 * The metadata contains the item's UUID, so an assertion can tell a receiver's copy from the
 * owner's own metadata, which starts with the item's name.
 */
const copy = (type: string, uuid: string, parent: string) => ({ uuid, parent, type, metadata: `copy of ${uuid}` })
/**
 * Shares this one item and nothing below it. The parent "none" makes it a root in Bob's list; with
 * another parent it is only reached through a shared folder.
 */
const share = (type: string, uuid: string, parent: string) =>
  ada.post("item/share", { ...copy(type, uuid, parent), email: bob.email })
/**
 * Only `outer` becomes a root. The other two need requests of their own, because sharing a folder
 * does not share its contents.
 */
const shareAll = async () => {
  await share("folder", outer, "none")
  await share("folder", inner, outer)
  await share("file", letter, inner)
}

test("A receiver sees shared items in the owner's current folder structure", async () => {
  await shareAll()
  expect((await sharedIn("shared-in")).folders).toContainEqual(
    expect.objectContaining({ uuid: outer, metadata: `copy of ${outer}`, parent: "shared-in", sharerEmail: ada.email })
  )
  expect((await sharedIn(inner)).uploads).toMatchObject([
    { uuid: letter, metadata: `copy of ${letter}`, parent: inner }
  ])
  // This file is never shared, so it must not count for the receiver.
  await ada.addFile("later", inner)
  // The folder counted is `inner` and the file is `letter`; `outer` itself is not included in the
  // count.
  expect(await bob.post("dir/size", { uuid: outer, sharerId: 0, receiverId: 0, trash: 0 })).toMatchObject({
    folders: 1,
    files: 1
  })
  // The root of the tree has the parent "base", wherever the folder is for its owner.
  // `toMatchObject` also compares array lengths, so an additional entry for the unshared file
  // would fail here.
  expect(await bob.post("dir/download/shared", { uuid: outer })).toMatchObject({
    folders: [
      { uuid: outer, parent: "base", name: `copy of ${outer}` },
      { uuid: inner, parent: outer }
    ],
    files: [{ uuid: letter, metadata: `copy of ${letter}` }]
  })

  // Moving `inner` out of the shared folder cuts Bob off from it and from `letter`, and Ada's view
  // agrees that it has no receivers. Moving it back restores access without another share request.
  await ada.post("dir/move", { uuid: inner, to: ada.baseFolder })
  expect(await uuids(sharedIn(outer))).toEqual([])
  await expect(sharedIn(inner)).rejects.toMatchObject({ code: "folder_not_found" })
  expect(await ada.post("dir/shared", { uuid: inner })).toEqual({ sharing: false, users: [] })
  await ada.post("dir/move", { uuid: inner, to: outer })
  expect(await uuids(sharedIn(inner))).toEqual([letter])

  // The trash works in the same way: `inner` is not trashed itself, but it cannot be reached while
  // the folder above it is.
  await ada.post("dir/trash", { uuid: outer })
  expect(await uuids(sharedIn("shared-in"))).not.toContain(outer)
  await expect(sharedIn(inner)).rejects.toMatchObject({ code: "folder_not_found" })
  await ada.post("dir/restore", { uuid: outer })
  expect(await uuids(sharedIn(inner))).toEqual([letter])
})

test("The owner's list of shares has the owner's metadata, once per receiver", async () => {
  // The UUID makes the user name unique. Eve starts without any shares, so her listing can be
  // compared exactly.
  const eve = await platform.user(`eve-${letter}`)
  await shareAll()
  await ada.post("item/share", { ...copy("file", letter, "none"), email: eve.email })
  const sharedOut = (uuid: string, receiverId: number) => ada.post<Listing>("shared/out", { uuid, receiverId })

  // Receiver 0 stands for all receivers: `outer` is listed because of Bob, and `letter` because it
  // is a root for Eve. Bob's nested copy of `letter` is no root and does not count here.
  expect(await uuids(sharedOut("shared-out", 0))).toEqual(expect.arrayContaining([outer, letter]))
  expect(await uuids(sharedOut("shared-out", eve.id))).toEqual([letter])
  // Eve has `letter` too, but cannot reach `inner`, so this folder lists the file once, for Bob.
  expect((await sharedOut(inner, 0)).uploads).toMatchObject([
    { uuid: letter, metadata: `letter, sealed as ${letter}`, receiverId: bob.id }
  ])
  // Here the path does not matter: Bob reaches the file through the folders and Eve through her
  // own root.
  expect(await ada.post("item/shared", { uuid: letter })).toEqual({
    sharing: true,
    users: [bob, eve].map(({ id, email }) => ({ id, email, publicKey: expect.any(String) as string }))
  })
})

test("Ending a share keeps the items that are still reachable through another share", async () => {
  await shareAll()
  // `inner` now has two ways in: through `outer`, and as a root of its own. Ending the share of
  // `outer` may remove only the first.
  await share("folder", inner, "none")
  await ada.post("item/shared/out/remove", { uuid: outer, receiverId: bob.id })
  // The repetition checks that a retried removal succeeds although nothing is left to remove.
  await ada.post("item/shared/out/remove", { uuid: outer, receiverId: bob.id })
  await expect(sharedIn(outer)).rejects.toMatchObject({ code: "folder_not_found" })
  expect(await uuids(sharedIn(inner))).toEqual([letter])

  // This takes away the last way in, this time from the receiver's side, so `letter` loses its
  // receiver along with the folder.
  await bob.post("item/shared/in/remove", { uuid: inner })
  await bob.post("item/shared/in/remove", { uuid: inner })
  expect(await ada.post("item/shared", { uuid: letter })).toEqual({ sharing: false, users: [] })
  // Unlike the repeated removals above, this concerns an item that Bob never had, so it must not
  // pass as a retry.
  const never = await ada.addFile("never shared", outer)
  await expect(bob.post("item/shared/in/remove", { uuid: never })).rejects.toMatchObject({ code: "file_not_found" })
})

test("Nothing is added below a folder whose share was ended until it is shared again", async () => {
  await shareAll()
  // These items are created after the folders were shared, so Bob has no copies of them when the
  // share ends.
  const [late, deep] = [await ada.addFile("late", inner), await ada.addFolder("deep", inner)]
  const deepFile = await ada.addFile("deep file", deep)
  await ada.post("item/shared/out/remove", { uuid: inner, receiverId: bob.id })
  // `deepFile` is refused as well, although its direct parent `deep` was never shared. The ended
  // share of `inner` counts for everything below it.
  for (const [type, uuid, parent] of [
    ["file", late, inner],
    ["folder", deep, inner],
    ["file", deepFile, deep]
  ] as const) {
    await expect(share(type, uuid, parent)).rejects.toMatchObject({ code: "share_not_found" })
  }
  // The share of `outer` is still in force, so a file next to `inner` is accepted.
  await share("file", await ada.addFile("beside", outer), outer)
  // For `inner` itself the folder above is what counts, so sharing it again is allowed, and that
  // also opens the way for the items below.
  await share("folder", inner, outer)
  await share("file", deepFile, deep)
  await share("file", late, inner)
  // `letter` lost its copy when the share ended, and `deep` was refused and not sent again, so
  // only `late` is visible.
  expect(await uuids(sharedIn(inner))).toEqual([late])
})

test("Receivers and link visitors keep the file version that was shared with them", async () => {
  await share("file", letter, "none")
  const link = randomUUID()
  const settings = { expiration: "never", password: "empty", passwordHashed: "?", salt: "?", downloadBtn: true }
  await ada.post("file/link/edit", { uuid: link, fileUUID: letter, type: "enable", ...settings })
  // The same name in the same folder turns `letter` into an old version. The new file has its own
  // UUID and inherits neither the share nor the link.
  const newer = await ada.addFile("letter", inner)
  expect(await uuids(sharedIn("shared-in"))).toContain(letter)
  expect(await bob.post("file/link/info", { uuid: link, password: "?" })).toMatchObject({ uuid: letter })
  expect(await ada.post("file/link/status", { uuid: newer })).toMatchObject({ enabled: false })
  // The old version stays in the list of links, so that the owner can disable its link.
  expect(await uuids(ada.post("dir/content", { uuid: "links" }))).toEqual([letter])
  await ada.post("file/link/edit", { uuid: link, fileUUID: letter, type: "disable", ...settings })
  await expect(bob.post("file/link/info", { uuid: link, password: "?" })).rejects.toMatchObject({
    code: "link_not_found"
  })
})

test("A folder link keeps its password and expiry when items are added, and stops working when it expires", async () => {
  const linkUUID = randomUUID()
  const add = (type: string, uuid: string, parent: string) =>
    ada.post("dir/link/add", { ...copy(type, uuid, parent), linkUUID, key: "link key", expiration: "never" })
  // Clients add items concurrently, so the linked folder itself may not arrive first.
  await add("file", letter, inner)
  await add("folder", outer, "base")
  await add("folder", inner, outer)
  const settings = { password: "notempty", passwordHashed: "right", salt: "salt", downloadBtn: false }
  await ada.post("dir/link/edit", { uuid: outer, expiration: "1h", ...settings })
  // This request says "never" although the link has just been set to one hour. The checks below
  // show that neither the expiry nor the password gives way to it.
  await add("file", await ada.addFile("added", outer), outer)

  const visit = (password: string, parent = inner) =>
    bob.post<{ files: unknown[] }>("dir/link/content", { uuid: linkUUID, password, parent })
  expect(await bob.post("dir/link/info", { uuid: linkUUID })).toEqual({
    parent: outer,
    metadata: `copy of ${outer}`,
    hasPassword: true,
    salt: "salt"
  })
  await expect(visit("wrong")).rejects.toMatchObject({ code: "wrong_password" })
  expect((await visit("right")).files).toMatchObject([{ uuid: letter, metadata: `copy of ${letter}` }])
  // The base folder is above `outer`, so even the right password does not open it through this
  // link.
  await expect(visit("right", ada.baseFolder)).rejects.toMatchObject({ code: "folder_not_found" })
  // The folder is `inner`; the files are `letter` and the one that was added last.
  expect(await bob.post("dir/size/link", { uuid: outer, linkUUID })).toMatchObject({ folders: 1, files: 2 })
  expect(await ada.post("item/linked", { uuid: letter })).toEqual({
    link: true,
    links: [{ linkUUID, linkKey: "link key" }]
  })

  const endOfLink = async () => (await ada.post<{ expiration: number }>("dir/link/status", { uuid: outer })).expiration
  const end = await endOfLink()
  // Half an hour into the hour, the same expiry is sent with another salt. The end must stay where
  // it was, so that editing other settings does not prolong the link.
  await platform.control("POST", "settings", { clockOffset: 30 * 60 * 1000 })
  await ada.post("dir/link/edit", { uuid: outer, expiration: "1h", ...settings, salt: "another salt" })
  expect(await endOfLink()).toBe(end)

  // Two hours after the start the link is closed to visitors, but its owner still sees it with all
  // its settings.
  await platform.control("POST", "settings", { clockOffset: 2 * 60 * 60 * 1000 })
  await expect(visit("right")).rejects.toMatchObject({ code: "link_not_found" })
  expect(await ada.post("dir/link/status", { uuid: outer })).toMatchObject({
    exists: true,
    uuid: linkUUID,
    password: "notempty",
    expirationText: "1h",
    downloadBtn: 0
  })
  // Once the link has expired, choosing the same "1h" starts a new hour at the shifted time, so
  // the visit succeeds.
  await ada.post("dir/link/edit", { uuid: outer, expiration: "1h", ...settings })
  await visit("right")
  // The clock belongs to the platform that all tests here use.
  await platform.control("POST", "settings", { clockOffset: 0 })

  await ada.post("dir/link/remove", { uuid: outer })
  // After the removal, adding an item does not bring the link back, even for the folder that was
  // its root.
  await expect(add("folder", outer, "base")).rejects.toMatchObject({ code: "link_not_found" })
  expect(await ada.post("dir/link/status", { uuid: outer })).toMatchObject({ exists: false, uuid: "" })
  expect(await ada.post("dir/linked", { uuid: inner })).toEqual({ link: false, links: [] })
})
