/*
 * Tests sharing with another account and public links, mostly while something else changes or
 * fails. Ada owns the items, Bob receives shares and the visitor opens links, so a result is
 * judged by what the other side can list and decrypt. Faults set through `control`, or a custom
 * `http` function, delay, refuse or drop chosen requests to force a certain timing. The accounts
 * are kept for the whole run, so the tests work in folders or files of their own.
 */
import { afterAll, afterEach, beforeAll, expect, test } from "vitest"
import { countRequests } from "../../../tests/control"
import { metadataOf, readStream, signedIn, storedFile } from "../../../tests/sdk/accounts"
import { control, platform } from "../../../tests/sdk/platform"
import { host, type Http } from "../host"
import { OrvexSDK } from "../orvexSDK"
import type { CloudItem } from "./records"

let ada: OrvexSDK
let bob: OrvexSDK
/** A visitor of public links. It is signed in only because the SDK requires an account. */
let visitor: OrvexSDK

beforeAll(async () => {
  ;[ada, bob, visitor] = await Promise.all([signedIn(), signedIn(), signedIn()])
})
// A fault that was not used up would otherwise hit a request of the next test.
afterEach(() => fetch(`${platform.address}/control/faults`, { method: "DELETE" }))
afterAll(() => platform.close())

/**
 * The default parent is evaluated at each call, so `ada` is already signed in by then.
 */
const newFolder = (name: string, parent = ada.config.baseFolderUUID) => ada.cloud().createDirectory({ name, parent })

const shareWithBob = (uuid: string, name: string) =>
  ada.cloud().shareItemsToUser({ files: [], directories: [{ uuid, metadata: { name } }], email: bob.config.email })

/** Returns the link's key as it appears in the URL. */
async function linkOf(uuid: string): Promise<{ linkUUID: string; linkKey: string }> {
  // The status holds the key in encrypted form, which the owner has to decrypt before a visitor
  // can use it.
  const { uuid: linkUUID, key } = await ada.cloud().publicLinkStatus({ type: "directory", uuid })
  return { linkUUID, linkKey: await ada.crypto().decrypt().folderLinkKey({ metadata: key }) }
}

const bobsTree = (uuid: string) => bob.cloud().getDirectoryTree({ uuid, type: "shared" })
const visitorsTree = async (uuid: string) =>
  visitor.cloud().getDirectoryTree({ uuid, type: "linked", ...(await linkOf(uuid)) })

async function contentOf(sdk: OrvexSDK, item: CloudItem | undefined): Promise<string> {
  // Looking up a path that is absent from a tree gives undefined, which fails here with a clear
  // message.
  if (item?.type !== "file") throw new Error("This file is missing.")
  return (await readStream(sdk.cloud().downloadFileToReadableStream(item))).toString()
}

test("a tree moved into a shared and linked folder is fully readable by receivers and visitors", async () => {
  const shared = await newFolder("Shared")
  await shareWithBob(shared, "Shared")
  await ada.cloud().enablePublicLink({ type: "directory", uuid: shared })

  const top = await newFolder("Trip")
  // Each new folder becomes the parent of the next, so the files end up four levels below the
  // shared folder once "Trip" is moved.
  let deepest = top
  for (const name of ["2024", "May", "Rome"]) deepest = await newFolder(name, deepest)
  await Promise.all(Array.from({ length: 50 }, (_, index) => storedFile(ada, `${index}.txt`, `${index}`, deepest)))
  await ada.cloud().moveDirectory({ uuid: top, to: shared, metadata: { name: "Trip" } })

  const path = "/Trip/2024/May/Rome/49.txt"
  expect(await contentOf(bob, (await bobsTree(shared))[path])).toBe("49")
  const linked = await visitorsTree(shared)
  // The link shows "/", the four folders from "Trip" to "Rome" and the 50 files, which makes 55.
  expect(Object.keys(linked)).toHaveLength(55)
  expect(await contentOf(visitor, linked[path])).toBe("49")
})

test("a file uploaded while its folder is being shared and linked is included in both", async () => {
  const shared = await newFolder("Busy")
  const inner = await newFolder("Inner", shared)
  await storedFile(ada, "first.txt", "first", inner)
  // Slow down the copies, so that uploads finish before their folder is shared or linked.
  for (const path of ["item/share", "dir/link/add"]) {
    await control("POST", "faults", { path, times: 3, do: { delay: 200 } })
  }
  // The uploads start after 0, 80 and 160 ms, while the share and link requests are held back by
  // 200 ms each. A file can thus be missing from the listing that is being copied, and the upload
  // itself has to add it.
  await Promise.all([
    shareWithBob(shared, "Busy"),
    ada.cloud().enablePublicLink({ type: "directory", uuid: shared }),
    ...["a.txt", "b.txt", "c.txt"].map(async (name, index) => {
      await new Promise(resolve => setTimeout(resolve, index * 80))
      await storedFile(ada, name, name, inner)
    })
  ])
  const paths = ["/", "/Inner", "/Inner/a.txt", "/Inner/b.txt", "/Inner/c.txt", "/Inner/first.txt"]
  expect(Object.keys(await bobsTree(shared)).sort()).toEqual(paths)
  expect(Object.keys(await visitorsTree(shared)).sort()).toEqual(paths)
})

test("deleting a file while its folder is being shared does not affect the other files", async () => {
  const shared = await newFolder("Shrinking")
  // The array's elements are awaited one after the other, so "gone.txt" is stored before
  // "kept.txt".
  const [gone] = [await storedFile(ada, "gone.txt", "gone", shared), await storedFile(ada, "kept.txt", "kept", shared)]
  // Delay the first share request, which is for the folder itself and precedes those for its contents.
  await control("POST", "faults", { path: "item/share", times: 1, do: { delay: 200 } })
  const sharing = shareWithBob(shared, "Shrinking")
  // After 100 ms the first share request is still held back, so the deletion falls in the middle
  // of the sharing.
  await new Promise(resolve => setTimeout(resolve, 100))
  await ada.cloud().deleteFile({ uuid: gone.uuid })
  // Sharing must also finish without an error, although an item it may have listed no longer
  // exists.
  await sharing
  expect(Object.keys(await bobsTree(shared))).toEqual(["/", "/kept.txt"])
})

test("a file keeps its new name if it is renamed and moved to another shared folder while its own is being shared", async () => {
  const [from, to] = [await newFolder("From"), await newFolder("To")]
  await shareWithBob(to, "To")
  const file = await storedFile(ada, "old.txt", "text", from)
  // The rename and the move happen after the platform has listed the folder, but before the app receives the list.
  await control("POST", "faults", { path: "dir/download", times: 1, do: { delay: 1500 } })
  const listings = () => countRequests(control, "dir/download")
  const before = await listings()
  const sharing = shareWithBob(from, "From")
  // Waits until the listing request has reached the platform. A rename before that could already
  // be part of the list, and the test would prove nothing.
  await expect.poll(listings).toBe(before + 1)
  const metadata = metadataOf(file)
  await ada.cloud().renameFile({ uuid: file.uuid, metadata, name: "new.txt" })
  // The move is given the new name, since the metadata from before the rename would bring the old
  // one back.
  await ada.cloud().moveFile({ uuid: file.uuid, metadata: { ...metadata, name: "new.txt" }, to })
  await sharing
  // The delayed list still says "old.txt". Sharing "From" must not write that name over the copy
  // that Bob has through "To".
  expect(Object.keys(await bobsTree(to))).toEqual(["/", "/new.txt"])
})

test("a link or share that is removed midway does not affect the others", async () => {
  const shared = await newFolder("Ending")
  await shareWithBob(shared, "Ending")
  await ada.cloud().enablePublicLink({ type: "directory", uuid: shared })
  const gone = (path: string, code: string) =>
    control("POST", "faults", { path, times: 1, do: { refuse: { code, message: "It is gone." } } })
  // The next link request is told that the link is gone, so adding the file to the link fails
  // while the share is still there.
  await gone("dir/link/add", "link_not_found")
  const file = await storedFile(ada, "a.txt", "a", shared)
  await gone("item/linked/rename", "link_not_found")
  await ada.cloud().renameFile({ uuid: file.uuid, metadata: metadataOf(file), name: "b.txt" })
  // Bob sees the file under its second name, so both the upload and the rename reached him despite
  // the refused link requests.
  expect(Object.keys(await bobsTree(shared))).toEqual(["/", "/b.txt"])
  await gone("item/shared/rename", "file_not_found")
  // There is no expectation after this call: the test passes if the rename resolves although the
  // shared copy is reported as gone.
  await ada.cloud().renameFile({ uuid: file.uuid, metadata: metadataOf(file), name: "c.txt" })
})

test("receivers and visitors see renamed items and items restored from the trash", async () => {
  const shared = await newFolder("Papers")
  const file = await storedFile(ada, "draft.txt", "text", shared)
  // The file is in the trash when the folder is shared and linked, so it is left out of both
  // copies. Restoring it has to add it to them later.
  await ada.cloud().trashFile({ uuid: file.uuid })
  await shareWithBob(shared, "Papers")
  await ada.cloud().enablePublicLink({ type: "directory", uuid: shared })
  expect(await bob.cloud().listDirectorySharedIn({ uuid: shared })).toEqual([])

  await ada.cloud().restoreFile({ uuid: file.uuid })
  await ada.cloud().renameFile({ uuid: file.uuid, metadata: metadataOf(file), name: "final.txt" })
  await ada.cloud().renameDirectory({ uuid: shared, name: "Results" })
  expect(await bob.cloud().listDirectorySharedIn({ uuid: shared })).toMatchObject([{ name: "final.txt" }])
  const linked = await visitorsTree(shared)
  // The root's name comes from the link's own copy of the metadata, so this also shows that
  // renaming the folder updated the link.
  expect(linked).toMatchObject({ "/": { name: "Results" }, "/final.txt": { name: "final.txt" } })
  expect(await contentOf(visitor, linked["/final.txt"])).toBe("text")
})

test("receivers see a new folder, a rename, a move and a restore although the connection drops after each change", async () => {
  const shared = await newFolder("Shaky")
  await shareWithBob(shared, "Shaky")
  const [renamed, moved, trashed] = [
    await storedFile(ada, "old.txt", "1", shared),
    await storedFile(ada, "moved.txt", "2"),
    await storedFile(ada, "restored.txt", "3", shared)
  ]
  await ada.cloud().trashFile(trashed)
  // Ends Bob's share of the trashed file, so that he can see it again only if restoring shares it
  // anew.
  await ada.cloud().stopSharingItem({ uuid: trashed.uuid, receiverId: bob.config.userId })
  // Each change is paired with the request that its follow-up makes to find out who has to be
  // told. That request is dropped, not the change itself.
  const changes = [
    ["dir/shared", () => newFolder("New", shared)],
    ["item/shared", () => ada.cloud().renameFile({ ...renamed, metadata: metadataOf(renamed), name: "new.txt" })],
    ["dir/shared", () => ada.cloud().moveFile({ ...moved, metadata: metadataOf(moved), to: shared })],
    ["dir/shared", () => ada.cloud().restoreFile(trashed)]
  ] as const
  for (const [path, change] of changes) {
    // Fail as many requests as the API client attempts by itself.
    await control("POST", "faults", { path, times: 3, do: { drop: true } })
    // The client's own three attempts are used up by the fault, so the change reaches Bob only if
    // the call is then repeated.
    await change()
  }
  expect(Object.keys(await bobsTree(shared)).sort()).toEqual(["/", "/New", "/moved.txt", "/new.txt", "/restored.txt"])
})

test("sharing a folder continues where it was when the connection keeps dropping", async () => {
  const shared = await newFolder("Interrupted")
  const names = Array.from({ length: 20 }, (_, index) => `${index}.txt`)
  await Promise.all(names.map(name => storedFile(ada, name, name, shared)))
  // Of each 36 share requests the first 12 succeed. The other 24 are all attempts of the eight calls that run in parallel.
  let requests = 0
  // The count goes up for share requests only, since `&&` stops at other addresses. Requests 0 to
  // 11 pass, 12 to 35 fail, and 36 passes again.
  const isDown = (url: string) => url.endsWith("/item/share") && requests++ % 36 >= 12
  const http: Http = request => (isDown(request.url) ? Promise.reject(new Error("Offline.")) : host().http(request))
  // This client acts for Ada but has its own connection, so the outages do not affect `ada`. The
  // folder and its 20 files need 21 successful requests, more than the 12 that pass before the
  // first outage.
  await new OrvexSDK(ada.config, [], http).cloud().shareItemsToUser({
    files: [],
    directories: [{ uuid: shared, metadata: { name: "Interrupted" } }],
    email: bob.config.email
  })
  expect(Object.keys(await bobsTree(shared)).sort()).toEqual(["/", ...names.map(name => `/${name}`)].sort())
})

test("a large folder is not shared any further once its share is ended, and completely when it is shared again", async () => {
  const shared = await newFolder("Large")
  const inner = await newFolder("Inner", shared)
  const names = Array.from({ length: 100 }, (_, index) => `${index}.txt`)
  await Promise.all(names.map(name => storedFile(ada, name, "", inner)))
  let requests = 0
  const http: Http = async request => {
    // The share is ended just before the tenth share request is passed on, so some items are
    // already shared and others are still to come.
    if (request.url.endsWith("/item/share") && ++requests === 10) {
      await ada.cloud().stopSharingItem({ uuid: shared, receiverId: bob.config.userId })
    }
    return host().http(request)
  }
  const share = (sdk: OrvexSDK) =>
    sdk.cloud().shareItemsToUser({
      files: [],
      directories: [{ uuid: shared, metadata: { name: "Large" } }],
      email: bob.config.email
    })
  await share(new OrvexSDK(ada.config, [], http))
  // The folder, "Inner" and the 100 files would take at least 102 requests. Fewer than 70 shows
  // that the work stopped early, with leeway for requests that were already under way.
  expect(requests).toBeLessThan(70)
  await expect(bobsTree(shared)).rejects.toThrow("Directory not found.")

  await share(ada)
  // The two extra entries are "/" and "/Inner". Leftovers of the first attempt must not keep any
  // item from being shared again.
  expect(Object.keys(await bobsTree(shared))).toHaveLength(names.length + 2)
})

test("an upload also shares a folder that never reached its receivers, but not one that was unshared", async () => {
  const shared = await newFolder("Gaps")
  await shareWithBob(shared, "Gaps")
  await ada.cloud().enablePublicLink({ type: "directory", uuid: shared })
  const withheld = await newFolder("Withheld", shared)
  // "Withheld" was shared when it was created, and is now taken from Bob on purpose. "Missed",
  // below, was not shared at all, and an upload has to tell these two cases apart.
  await ada.cloud().stopSharingItem({ uuid: withheld, receiverId: bob.config.userId })
  const missed = await newFolder("Missed")
  const inner = await newFolder("Inner", missed)
  await storedFile(ada, "earlier.txt", "earlier", missed)
  // Simulate a move that was interrupted before its copies were made.
  await ada.api(3).dir().move({ uuid: missed, to: shared })

  // The upload goes into "Inner", two levels below the shared folder. Bob can reach it only if
  // "Missed" is shared as well, which also brings him "earlier.txt".
  await storedFile(ada, "later.txt", "later", inner)
  // Asking for "Withheld" a second time must lead to the existing folder: the visitor sees one
  // such folder, and Bob still sees none.
  await storedFile(ada, "secret.txt", "secret", await newFolder("Withheld", shared))
  const paths = ["/", "/Missed", "/Missed/Inner", "/Missed/Inner/later.txt", "/Missed/earlier.txt"]
  const received = await bobsTree(shared)
  expect(Object.keys(received).sort()).toEqual(paths)
  expect(await contentOf(bob, received["/Missed/Inner/later.txt"])).toBe("later")
  // Ending Bob's share leaves the link alone, so the visitor also sees the withheld folder and its
  // file.
  expect(Object.keys(await visitorsTree(shared)).sort()).toEqual([...paths, "/Withheld", "/Withheld/secret.txt"])
})

test("a folder link keeps its password when a file is added, and opens without one once the password is removed", async () => {
  const uuid = await newFolder("Guarded")
  await storedFile(ada, "old.txt", "old", uuid)
  const linkUUID = await ada.cloud().enablePublicLink({ type: "directory", uuid })
  const link = await linkOf(uuid)
  expect(link.linkUUID).toBe(linkUUID)
  // The link's key must not be found on the platform in readable form.
  expect(await control("GET", `find?text=${link.linkKey}`)).toMatchObject({ found: [] })

  const visit = async (password?: string) => {
    // The first request supplies the salt and the parent that the second one needs, so a visit has
    // to make them in this order.
    const { hasPassword, salt, parent, metadata } = await visitor
      .cloud()
      .directoryPublicLinkInfo({ uuid: linkUUID, key: link.linkKey })
    const content = await visitor
      .cloud()
      .directoryPublicLinkContent({ uuid: linkUUID, key: link.linkKey, parent, password, salt })
    return { hasPassword, name: metadata.name, files: content.files.map(({ metadata: { name } }) => name).sort() }
  }
  await ada.cloud().editPublicLink({ type: "directory", itemUUID: uuid, password: "sésame", expiration: "7d" })
  // Adding a file to the link must not reset its password or expiry, which the checks below would
  // reveal.
  await storedFile(ada, "new.txt", "new", uuid)
  await expect(visit()).rejects.toThrow()
  // The password differs by one accent, which must be enough to be refused.
  await expect(visit("sesame")).rejects.toThrow()
  const content = { name: "Guarded", files: ["new.txt", "old.txt"] }
  expect(await visit("sésame")).toEqual({ hasPassword: true, ...content })
  expect(await ada.cloud().publicLinkStatus({ type: "directory", uuid })).toMatchObject({ expirationText: "7d" })

  // Leaving out the password removes it, while the link and its key stay the same.
  await ada.cloud().editPublicLink({ type: "directory", itemUUID: uuid })
  expect(await visit()).toEqual({ hasPassword: false, ...content })
  await ada.cloud().disablePublicLink({ type: "directory", itemUUID: uuid })
  await expect(visit()).rejects.toThrow()
})

test("a file link is decrypted with the file's key and reports a wrong key", async () => {
  const file = await storedFile(ada, "plan.pdf", "plan")
  const item = { type: "file" as const, itemUUID: file.uuid }
  const linkUUID = await ada.cloud().enablePublicLink({ type: "file", uuid: file.uuid })
  const info = (key: string, password?: string, salt?: string) =>
    visitor.cloud().filePublicLinkInfo({ uuid: linkUUID, key, password, salt })
  expect(await info(file.key)).toMatchObject({ name: "plan.pdf", mime: "application/pdf", size: 4, uuid: file.uuid })
  // A wrong key of the right length does not throw. The name becomes a placeholder with the link's
  // uuid and the size becomes 0, whereas an empty key is rejected below.
  expect(await info("x".repeat(32))).toMatchObject({ name: `CANNOT_DECRYPT_NAME_${linkUUID}`, size: 0 })
  await expect(info("")).rejects.toThrow("Invalid key.")

  await ada.cloud().editPublicLink({ ...item, linkUUID, password: "4711" })
  // The salt has to be fetched first, because the password alone does not open the link.
  const { hasPassword, salt } = await visitor.cloud().filePublicLinkHasPassword({ uuid: linkUUID })
  expect(hasPassword).toBe(true)
  await expect(info(file.key)).rejects.toThrow()
  expect(await info(file.key, "4711", salt)).toMatchObject({ name: "plan.pdf" })

  // A file link is addressed by its own uuid, so leaving that out is an error. The folder link in
  // the test above is disabled without it.
  await expect(ada.cloud().disablePublicLink(item)).rejects.toThrow("linkUUID undefined")
  await ada.cloud().disablePublicLink({ ...item, linkUUID })
  expect(await ada.cloud().publicLinkStatus({ type: "file", uuid: file.uuid })).toMatchObject({ enabled: false })
})

test("either side can end a share, and undecryptable items are never shared", async () => {
  const [mine, his] = await Promise.all([storedFile(ada, "mine.txt", "1"), storedFile(ada, "his.txt", "2")])
  // The placeholder name marks the metadata as undecryptable, although the item itself is intact.
  const unreadable = { uuid: his.uuid, metadata: { ...metadataOf(his), name: `CANNOT_DECRYPT_NAME_${his.uuid}` } }
  const share = (files: { uuid: string; metadata: ReturnType<typeof metadataOf> }[]) =>
    ada.cloud().shareItemsToUser({ files, directories: [], email: bob.config.email })
  const received = async () =>
    (await bob.cloud().listDirectorySharedIn({ uuid: "shared-in" })).flatMap(item =>
      item.type === "file" ? item.name : []
    )

  // The unreadable item is skipped without an error, and the file beside it is still shared.
  await share([{ uuid: mine.uuid, metadata: metadataOf(mine) }, unreadable])
  expect(await received()).toEqual(["mine.txt"])
  await ada.cloud().stopSharingItem({ uuid: mine.uuid, receiverId: bob.config.userId })
  // The same file is accepted with its real metadata, so it was the placeholder name that kept it
  // from being shared.
  await share([{ uuid: his.uuid, metadata: metadataOf(his) }])
  expect(await received()).toEqual(["his.txt"])
  // This time the receiver ends the share, using the uuid of the file and no receiver id.
  await bob.cloud().removeSharedItem({ uuid: his.uuid })
  expect(await received()).toEqual([])
})
