/*
 * Runs the worker's functions end to end as two signed-in users, and as a third who registers for
 * the account settings. The tests depend on their order: the first one makes the two users
 * contacts and keeps the record with which the note and chat tests add Bob. Small helpers upload,
 * download and list items, so that the tests can compare plain values. Each worker collects the
 * names of the functions it was asked for in `asked`, and the last test compares these names with
 * the handlers, so a handler that no test calls makes it fail.
 */
import { randomUUID } from "node:crypto"
import { readFile, writeFile } from "node:fs/promises"
import { join } from "node:path"
import { afterAll, beforeAll, expect, test } from "vitest"
import { control, platform } from "../../tests/sdk/platform"
import { type SignedInWorker, signedInWorker, startWorker } from "../../tests/worker/startWorker"
import { OrvexSDK } from "@/sdk"
import { twoFactorCode } from "../../localcloud/twoFactor"
import { account } from "./account"
import { chats } from "./chats"
import { contacts } from "./contacts"
import { drive } from "./drive"
import type { WorkerFunctionName, WorkerParams } from "./functions"
import { links } from "./links"
import { notes } from "./notes"
import type { ContactRecord, DriveFile, DriveItem, FileMetadata } from "./records"
import { settings } from "./settings"
import { transfers } from "./transfers"

// The workers of two users, connected to the same platform.

let ada: SignedInWorker
let bob: SignedInWorker
/** Bob, as he appears in Ada's contacts. */
let contact: ContactRecord

// Both sign-ins run side by side, and no test starts before both are done, because the tests and
// helpers read `sdkConfig` from these workers.
beforeAll(async () => {
  ;[ada, bob] = await Promise.all([signedInWorker(), signedInWorker()])
})
afterAll(() => platform.close())

/**
 * Writes the text to a randomly named local file and uploads that file as `name`. The default
 * `parent` is evaluated on each call, so it may refer to `ada`, which is not set until `beforeAll`
 * has run.
 */
async function upload(name: string, text: string, parent = ada.sdkConfig.baseFolderUUID): Promise<DriveFile> {
  const localPath = join(ada.folder, randomUUID())
  await writeFile(localPath, text)
  // The size given here is not the real one. "waves" is uploaded with 0 as well, and the resulting
  // item is still expected to have size 5.
  const item = await ada.ask("uploadFile", { id: randomUUID(), parent, localPath, name, size: 0, isShared: false })
  // The result type also allows folders, so it is narrowed here. `expect.unreachable` throws,
  // which is why it can stand in for a `DriveFile`.
  return item.type === "file" ? item : expect.unreachable("A file was uploaded.")
}

/**
 * Accepts `undefined`, so that callers can pass the result of `find` or of an index directly. A
 * missing item then fails the test here.
 */
async function download(worker: SignedInWorker, item: DriveItem | undefined): Promise<string> {
  if (item?.type !== "file") return expect.unreachable("This is no file.")
  const destination = join(worker.folder, randomUUID())
  await worker.ask("downloadFile", { ...item, id: randomUUID(), destination: `file://${destination}` })
  return readFile(destination, "utf8")
}

/**
 * Picks the metadata out of a file record, so that fields such as `uuid` and `parent` do not get
 * into it. Renaming, moving and sharing take the whole metadata, not just the field that changes.
 */
const metadataOf = ({ name, size, mime, lastModified, hash, creation, key }: DriveFile): FileMetadata => ({
  name,
  size,
  mime,
  lastModified,
  hash,
  creation,
  key
})

/**
 * Resolves to the folder's UUID only. A test that needs the whole item has to look it up in a
 * listing.
 */
const newFolder = (name: string, parent = ada.sdkConfig.baseFolderUUID) => ada.ask("createDirectory", { parent, name })

/**
 * Sorts by name, because the tests compare items by position and should not depend on the order in
 * which the worker returns them. "For Bob" comes before "letter.txt", for example, so the letter
 * is at index 1.
 */
const listed = async (
  worker: SignedInWorker,
  of: WorkerParams<"fetchCloudItems">["of"],
  parent: string,
  receiverId = 0
) => (await worker.ask("fetchCloudItems", { of, parent, receiverId })).sort((a, b) => a.name.localeCompare(b.name))

const names = (items: DriveItem[]) => items.map(({ name }) => name)

test("people become contacts, and block each other", async () => {
  // Takes the first incoming request. That is the one just sent, because each earlier request has
  // been withdrawn, denied or accepted by then.
  const requestOf = async (worker: SignedInWorker) =>
    (await worker.ask("fetchIncomingContactRequests"))[0]?.uuid ?? expect.unreachable("There is no request.")
  await ada.ask("sendContactRequest", { email: bob.email })
  const [sent] = await ada.ask("fetchOutgoingContactRequests")
  expect(sent).toMatchObject({ email: bob.email })
  await ada.ask("deleteOutgoingContactRequest", { uuid: sent?.uuid ?? "" })
  // A request can be sent again after it was withdrawn, and once more after it was denied.
  await ada.ask("sendContactRequest", { email: bob.email })
  await bob.ask("denyContactRequest", { uuid: await requestOf(bob) })
  await ada.ask("sendContactRequest", { email: bob.email })
  await bob.ask("acceptContactRequest", { uuid: await requestOf(bob) })

  const [adaOfBob] = await bob.ask("fetchContacts", { type: "all" })
  expect(adaOfBob).toMatchObject({ email: ada.email, userId: ada.sdkConfig.userId })
  await bob.ask("removeContact", { uuid: adaOfBob?.uuid ?? "" })
  await bob.ask("blockContact", { email: ada.email })
  const [blocked] = await bob.ask("fetchContacts", { type: "blocked" })
  expect(blocked).toMatchObject({ email: ada.email })
  await bob.ask("unblockContact", { uuid: blocked?.uuid ?? "" })

  // Bob removed and blocked Ada above, so the two have to become contacts anew, this time at his
  // request. Later tests fail without this last step, because they use `contact`.
  await bob.ask("sendContactRequest", { email: ada.email })
  await ada.ask("acceptContactRequest", { uuid: await requestOf(ada) })
  const [found] = await ada.ask("fetchContacts", { type: "all" })
  contact = found ?? expect.unreachable("They should be contacts.")
})

test("files and folders are created, found, changed, trashed and restored", async () => {
  const base = ada.sdkConfig.baseFolderUUID
  const trips = await newFolder("Trips")
  expect(await newFolder("Trips")).toBe(trips)
  const rome = await newFolder("Rom", trips)
  const photo = await upload("sea.jpg", "waves", rome)
  // The size is the length of "waves". The local file has no extension and the upload names no
  // type, so `image/jpeg` can only come from the name "sea.jpg".
  expect(photo).toMatchObject({ parent: rome, size: 5, mime: "image/jpeg", isShared: false, selected: false })

  await ada.ask("renameDirectory", { uuid: rome, name: "Rome" })
  await ada.ask("changeDirectoryColor", { uuid: rome, color: "#ff0000" })
  await ada.ask("favoriteDirectory", { uuid: rome, favorite: true })
  // `renameFile` expects metadata that already has the new name. The edit and the move below reuse
  // this object, so they carry the new name too.
  const metadata = { ...metadataOf(photo), name: "sunset.jpg" }
  await ada.ask("renameFile", { uuid: photo.uuid, name: metadata.name, metadata })
  await ada.ask("editFileMetadata", { uuid: photo.uuid, metadata: { ...metadata, lastModified: 1_700_000_000_000 } })
  await ada.ask("favoriteFile", { uuid: photo.uuid, favorite: true })
  expect(await listed(ada, "drive", trips)).toMatchObject([
    { type: "directory", name: "Rome", color: "#ff0000", favorited: true, isShared: false, selected: false }
  ])
  const file = { type: "file", name: "sunset.jpg", lastModified: 1_700_000_000_000, hash: photo.hash }
  // The photo is in "Rome", one level below "Trips", so this listing has to descend into
  // subfolders. The "drive" listing above shows only the folder itself.
  expect(await listed(ada, "photos", trips)).toMatchObject([file])
  // The music player's own files are left out of this list, which does not wait for another device that is writing.
  await upload(`${randomUUID()}.json`, "{}", await newFolder("playlists"))
  // A second SDK instance with Ada's configuration plays the other device. The same `lock` object
  // has to be used to acquire, refresh and release, because its random `lockUUID` tells one holder
  // from another.
  const otherDevice = new OrvexSDK(ada.sdkConfig).user()
  const lock = { resource: "drive-write", lockUUID: randomUUID() }
  await otherDevice.acquireResourceLock(lock)
  expect(await listed(ada, "recents", "recents")).toMatchObject([file])
  // This fails if the lock has changed hands.
  await otherDevice.refreshResourceLock(lock)
  // The following steps and tests change Ada's drive again, so the lock must not outlast this
  // check.
  await otherDevice.releaseResourceLock(lock)
  expect(names(await listed(ada, "favorites", "favorites"))).toEqual(["Rome", "sunset.jpg"])

  // The 5 bytes are those of the photo, and the one folder is "Rome". "Trips" itself is not
  // counted.
  expect(await ada.ask("fetchDirectorySize", { uuid: trips })).toEqual({ size: 5, files: 1, folders: 1 })
  expect(await ada.ask("directoryUUIDToPath", { uuid: rome })).toBe("/Trips/Rome")
  expect(await ada.ask("fileUUIDToPath", { uuid: photo.uuid })).toBe("/Trips/Rome/sunset.jpg")
  expect(await ada.ask("getDirectory", { uuid: rome })).toMatchObject({ metadataDecrypted: { name: "Rome" } })
  // The paths are relative to the requested folder, so "/" is "Trips" itself. `toEqual` also
  // checks the order, in which a folder comes before its contents.
  expect(Object.keys(await ada.ask("getDirectoryTree", { uuid: trips, type: "normal" }))).toEqual([
    "/",
    "/Rome",
    "/Rome/sunset.jpg"
  ])
  // Unlike the paths above, this one begins with the base folder, "default", and leaves out the
  // item's own name. The search text is only the beginning of "sunset.jpg".
  expect(await ada.ask("queryGlobalSearch", "suns")).toMatchObject([
    { uuid: photo.uuid, metadataDecrypted: { name: "sunset.jpg" }, metadataPathDecrypted: ["default", "Trips", "Rome"] }
  ])

  // The photo moves up into "Trips" and "Rome" moves to the base folder. Neither contains the
  // other any more, so each can be trashed, restored and deleted separately.
  await ada.ask("moveFile", { uuid: photo.uuid, to: trips, metadata })
  await ada.ask("moveDirectory", { uuid: rome, to: base, metadata: { name: "Rome" } })
  // The move has already run to its end, so this checks that the follow-up can be requested again
  // for a folder that is in its place.
  await ada.ask("completeFollowUp", { uuid: rome, type: "directory", change: "placed", parent: base })
  await ada.ask("trashDirectory", { uuid: rome })
  await ada.ask("trashFile", { uuid: photo.uuid })
  expect(names(await listed(ada, "trash", "trash"))).toEqual(["Rome", "sunset.jpg"])
  // A trashed folder has no path. The worker reports this in the same way as the unknown UUID
  // below, without an error.
  expect(await ada.ask("directoryUUIDToPath", { uuid: rome })).toBe("")
  expect(await ada.ask("fileUUIDToPath", { uuid: randomUUID() })).toBe("")
  await ada.ask("restoreDirectory", { uuid: rome })
  await ada.ask("restoreFile", { uuid: photo.uuid })
  expect(names(await listed(ada, "drive", trips))).toEqual(["sunset.jpg"])
  // Both items are back in the drive at this point. They can still be deleted, because
  // `unlessRestored` is not set.
  await ada.ask("deleteFile", { uuid: photo.uuid })
  await ada.ask("deleteDirectory", { uuid: rome })
  expect(await listed(ada, "drive", trips)).toEqual([])
})

test("an earlier version of a file can be restored", async () => {
  await upload("diary.txt", "Monday")
  // A second upload with the same name and parent becomes a new version of the file, not a second
  // file.
  const current = await upload("diary.txt", "Tuesday")
  const { versions } = await ada.ask("fetchFileVersions", { uuid: current.uuid })
  expect(await ada.ask("fetchFileLocation", { uuid: current.uuid })).toEqual({
    parent: ada.sdkConfig.baseFolderUUID,
    name: current.name
  })
  const former = versions.find(({ uuid }) => uuid !== current.uuid)
  // The timestamp has to be in milliseconds. A value in seconds would be about a thousand times
  // smaller and fail this check.
  expect(former?.timestamp).toBeGreaterThan(Date.now() - 60_000)
  expect(await ada.ask("isCurrentFileVersion", { uuid: current.uuid })).toBe(true)
  expect(await ada.ask("isCurrentFileVersion", { uuid: former?.uuid ?? "" })).toBe(false)
  await ada.ask("restoreFileVersion", { uuid: former?.uuid ?? "", currentUUID: current.uuid })
  // The file is looked up by name again, so the test does not assume that its UUID is unchanged
  // after the restoration. Only the content tells the two versions apart.
  const items = await listed(ada, "drive", ada.sdkConfig.baseFolderUUID)
  expect(
    await download(
      ada,
      items.find(({ name }) => name === "diary.txt")
    )
  ).toBe("Monday")
})

test("a receiver can read a shared item until either side ends the share", async () => {
  const parent = await newFolder("For Bob")
  const [letter, plan] = [await upload("letter.txt", "Dear Bob"), await upload("plan.txt", "Lunch", parent)]
  const file = { uuid: letter.uuid, parent: letter.parent, metadata: metadataOf(letter) }
  const directory = { uuid: parent, parent: letter.parent, metadata: { name: "For Bob" } }
  await ada.ask("shareItems", { files: [file], directories: [directory], email: bob.email })
  // The total is 3 although two items were passed, because the folder's content counts as well:
  // the letter, the folder and the plan in it.
  expect(ada.messages).toContainEqual({ type: "shareItemsProgress", data: { done: 3, total: 3 } })

  const shared = await listed(bob, "sharedIn", "shared-in")
  expect(shared).toMatchObject([
    { name: "For Bob", isShared: true, selected: false, sharerEmail: ada.email },
    { name: "letter.txt", isShared: true, sharerId: ada.sdkConfig.userId }
  ])
  expect(await download(bob, shared[1])).toBe("Dear Bob")
  // A shared folder keeps its UUID, so Bob can list it with the one that Ada got when she created
  // it.
  expect(await download(bob, (await listed(bob, "sharedIn", parent))[0])).toBe("Lunch")
  const receivers = [{ id: bob.sdkConfig.userId, email: bob.email }]
  expect(await listed(ada, "sharedOut", "shared-out")).toMatchObject([{ receivers }, { receivers }])
  // At the top level, each item lists its receivers. Inside a folder, the listing is requested for
  // one receiver, here Bob.
  expect(await listed(ada, "sharedOut", parent, bob.sdkConfig.userId)).toMatchObject([{ uuid: plan.uuid }])

  // One share is ended from each side: Ada withdraws the folder, and Bob drops the letter. His
  // list is only empty if both calls work.
  await ada.ask("stopSharingItem", { uuid: parent, receiverId: bob.sdkConfig.userId })
  await bob.ask("removeSharedItem", { uuid: letter.uuid })
  expect(await listed(bob, "sharedIn", "shared-in")).toEqual([])
})

test("anyone with a public link and its key can read the linked item", async () => {
  const parent = await newFolder("Slides")
  const file = await upload("talk.pdf", "slides", parent)
  // The link functions need the whole item, but `newFolder` returned only its UUID.
  const folder = (await listed(ada, "drive", ada.sdkConfig.baseFolderUUID)).find(({ uuid }) => uuid === parent)
  if (!folder) return expect.unreachable("The folder is missing.")

  await ada.ask("toggleItemPublicLink", { item: file, enable: true, linkUUID: "" })
  // Enabling a link returns nothing, so its new UUID has to be read from the status. Bob needs
  // this UUID and the file's key.
  const fileLink = await ada.ask("filePublicLinkStatus", { uuid: file.uuid })
  expect(fileLink).toMatchObject({ enabled: true, expirationText: "never", downloadBtn: 1 })
  expect(await bob.ask("filePublicLinkInfo", { uuid: fileLink.uuid, key: file.key })).toMatchObject({
    uuid: file.uuid,
    name: "talk.pdf",
    mime: "application/pdf",
    size: 6,
    chunks: 1
  })

  await ada.ask("toggleItemPublicLink", { item: folder, enable: true, linkUUID: "" })
  // The folder and the file in it make 2.
  expect(ada.messages).toContainEqual({ type: "toggleItemPublicLinkProgress", data: { done: 2, total: 2 } })
  const link = await ada.ask("directoryPublicLinkStatus", { uuid: parent })
  expect(link.exists).toBe(true)
  // The status contains the key only in encrypted form. Ada has to decrypt it before Bob can use
  // it to read the folder's name.
  const key = await ada.ask("decryptDirectoryPublicLinkKey", { metadata: link.key })
  const info = await bob.ask("directoryPublicLinkInfo", { uuid: link.uuid, key })
  expect(info).toMatchObject({ parent, metadata: { name: "Slides" } })
  // `uuid` is the folder here, not the link as in the call above. The 6 bytes are those of
  // "slides".
  expect(await bob.ask("directorySizePublicLink", { uuid: parent, linkUUID: link.uuid })).toMatchObject({ size: 6 })
  expect(names(await listed(ada, "links", "links"))).toEqual(["Slides", "talk.pdf"])

  const change = { enableDownload: false, expiration: "7d", password: "4711" } as const
  await ada.ask("editItemPublicLink", { type: "file", itemUUID: file.uuid, linkUUID: fileLink.uuid, ...change })
  expect(await ada.ask("filePublicLinkStatus", { uuid: file.uuid })).toMatchObject({
    expirationText: "7d",
    downloadBtn: 0
  })
  const visit = { item: file, linkUUID: fileLink.uuid }
  expect(await ada.ask("visitPublicLink", { ...visit, password: "4711" })).toBe(true)
  expect(await bob.ask("filePublicLinkHasPassword", { uuid: fileLink.uuid })).toMatchObject({ hasPassword: true })
  await ada.ask("toggleItemPublicLink", { item: file, enable: false, linkUUID: fileLink.uuid })
  await ada.ask("toggleItemPublicLink", { item: folder, enable: false, linkUUID: link.uuid })
  expect(await listed(ada, "links", "links")).toEqual([])
})

test("a note is written, marked, shared and found again", async () => {
  const uuid = randomUUID()
  await ada.ask("createNote", { uuid, title: "Draft" })
  await ada.ask("renameNote", { uuid, title: "Groceries" })
  const first = { content: "Bread\nMilk", type: "text" } as const
  await ada.ask("editNote", { uuid, ...first, base: { content: "", type: "text" } })
  expect(await ada.ask("changeNoteType", { uuid, newType: "md" })).toMatchObject({ base: first })
  const publicKey = await ada.ask("fetchUserPublicKey", { email: bob.email })
  // Bob is added by his contact UUID and public key, but is addressed by his user ID from then on.
  const participant = { uuid, userId: bob.sdkConfig.userId }
  await ada.ask("addNoteParticipant", { uuid, contactUUID: contact.uuid, permissionsWrite: false, publicKey })
  // Bob joined with read access only, so he needs this permission before his edits below.
  await ada.ask("changeNoteParticipantPermissions", { ...participant, permissionsWrite: true })
  const longer = { uuid, content: "Bread\nMilk\nCheese", type: "md" } as const
  // Bob's first edit names the note as it was before it became "md". The content is the same but
  // the type is not, so nothing is written and he gets the current text. With that text as its
  // base, the next edit goes through and returns null.
  expect(await bob.ask("editNote", { ...longer, base: first })).toEqual({ ...first, type: "md" })
  expect(await bob.ask("editNote", { ...longer, base: { ...first, type: "md" } })).toBe(null)
  expect(await ada.ask("fetchNoteContent", { uuid })).toMatchObject({ content: "Bread\nMilk\nCheese", type: "md" })
  await ada.ask("removeNoteParticipant", participant)
  expect(await bob.ask("fetchNotes")).toEqual([])

  // The entry with the lowest ID is the oldest. Restoring it undoes both Bob's edit and the change
  // of type, as the next check shows.
  const [oldest] = (await ada.ask("fetchNoteHistory", { uuid })).sort((a, b) => a.id - b.id)
  await ada.ask("restoreNoteHistory", { uuid, id: oldest?.id ?? 0 })
  expect(await ada.ask("fetchNoteContent", { uuid })).toMatchObject({ content: "Bread\nMilk", type: "text" })

  const tag = await ada.ask("createNoteTag", { name: "Home" })
  await ada.ask("renameNoteTag", { uuid: tag, name: "House" })
  await ada.ask("favoriteNoteTag", { uuid: tag, favorite: true })
  await ada.ask("tagNote", { uuid, tag })
  await ada.ask("pinNote", { uuid, pin: true })
  await ada.ask("favoriteNote", { uuid, favorite: true })
  // The preview is the first line of the restored text, "Bread\nMilk".
  const marked = { uuid, title: "Groceries", preview: "Bread", pinned: true, favorite: true }
  expect(await ada.ask("fetchNotes")).toMatchObject([{ ...marked, tags: [{ uuid: tag, name: "House" }] }])
  expect(await ada.ask("fetchNotesTags")).toMatchObject([{ name: "House", favorite: true }])
  await ada.ask("untagNote", { uuid, tag })
  await ada.ask("deleteNoteTag", { uuid: tag })

  const copy = await ada.ask("duplicateNote", { uuid })
  await ada.ask("archiveNote", { uuid })
  await ada.ask("trashNote", { uuid: copy })
  // Keys the two flags by UUID, so the comparison does not depend on the order of the notes but
  // still fails if there is one too many.
  const places = async () =>
    Object.fromEntries((await ada.ask("fetchNotes")).map(({ uuid, archive, trash }) => [uuid, { archive, trash }]))
  expect(await places()).toEqual({ [uuid]: { archive: true, trash: false }, [copy]: { archive: false, trash: true } })
  await ada.ask("restoreNote", { uuid })
  await ada.ask("deleteNote", { uuid: copy })
  expect(await places()).toEqual({ [uuid]: { archive: false, trash: false } })
})

test("two users exchange chat messages", async () => {
  const conversation = randomUUID()
  // The chat starts without contacts, so Bob gets in only through the next call.
  await ada.ask("createChat", { uuid: conversation, contacts: [] })
  await ada.ask("addChatParticipant", { conversation, contact })
  await ada.ask("editChatName", { conversation, name: "Lunch" })
  // The sender chooses a message's UUID, so the test knows it without fetching the message and can
  // use it to reply, edit and delete.
  const [question, answer] = [randomUUID(), randomUUID()]
  await ada.ask("sendChatTyping", { conversation, type: "down" })
  await ada.ask("sendChatMessage", { uuid: question, conversation, message: "Where?", replyTo: "" })
  // Ada's message counts as unread for Bob, both in total and in this chat. Marking the chat as
  // read brings the total back to 0.
  expect(await bob.ask("chatUnread")).toBe(1)
  expect(await bob.ask("chatUnreadCount", { conversation })).toBe(1)
  await bob.ask("chatMarkAsRead", { conversation })
  expect(await bob.ask("chatUnread")).toBe(0)
  await bob.ask("sendChatMessage", { uuid: answer, conversation, message: "Hre", replyTo: question })
  await bob.ask("editChatMessage", { uuid: answer, conversation, message: "Here" })
  await bob.ask("disableChatMessageEmbeds", { uuid: answer })

  const reply = { uuid: answer, message: "Here", replyTo: { message: "Where?" }, embedDisabled: true }
  // The newest message comes first. A reply contains the message it answers, not just that
  // message's UUID.
  expect(await ada.ask("fetchChatMessages", { conversation })).toMatchObject([reply, { message: "Where?" }])
  expect(await ada.ask("fetchChats")).toMatchObject([{ uuid: conversation, name: "Lunch", lastMessage: "Here" }])
  // Read the encrypted message, which is what the socket delivers.
  const stored = await control<{ uuid: string; message: string }[]>("GET", "data/messages")
  const message = stored.find(({ uuid }) => uuid === answer)?.message ?? ""
  expect(await ada.ask("decryptChatMessage", { conversation, message })).toBe("Here")
  // Text that cannot be decrypted makes the call fail, so it cannot be taken for a message.
  await expect(ada.ask("decryptChatMessage", { conversation, message: "t1.AAAA" })).rejects.toThrow()

  const values = [{ uuid: conversation, lastFocus: 1_700_000_000_000 }]
  await ada.ask("updateChatsLastFocus", { values })
  expect(await ada.ask("fetchChatsLastFocus")).toEqual(values)
  await ada.ask("muteChat", { uuid: conversation, mute: true })
  expect(await ada.ask("fetchChats")).toMatchObject([{ muted: true }])
  await bob.ask("deleteChatMessage", { uuid: answer })
  expect(await ada.ask("fetchChatMessages", { conversation })).toHaveLength(1)

  await bob.ask("leaveChat", { conversation })
  expect(await bob.ask("fetchChats")).toEqual([])
  // Bob left by himself above. He is added again so that Ada can remove him, which is the other
  // way out of a chat.
  await ada.ask("addChatParticipant", { conversation, contact })
  await ada.ask("removeChatParticipant", { conversation, userId: bob.sdkConfig.userId })
  expect(await bob.ask("fetchChats")).toEqual([])
  await ada.ask("deleteChat", { conversation })
  expect(await ada.ask("fetchChats")).toEqual([])
})

test("a user registers, signs in and changes the account's settings", async () => {
  // This test uses a worker of its own, because it changes the password and finally deletes the
  // account. Ada and Bob are still needed afterwards.
  const worker = await startWorker()
  const [email, password] = [`${randomUUID()}@example.test`, "first"]
  await worker.ask("register", { email, password })
  await worker.ask("resendConfirmation", { email })
  await worker.ask("forgotPassword", { email })
  const mails = await control<{ email: string }[]>("GET", "data/mails")
  // The address is random, so mails to other users are not counted.
  expect(mails.filter(mail => mail.email === email)).toHaveLength(2)

  // `login` only returns a configuration, and `reinitSDK` then switches the worker to it. A
  // rejected login therefore leaves the worker as it was. The default code is accepted as long as
  // two-factor authentication is off.
  const login = async (password: string, code = "ZZZZZZ") => {
    const sdkConfig = await worker.ask("login", { email, password, twoFactorCode: code })
    await worker.ask("reinitSDK", { sdkConfig, tmpPath: ada.folder })
  }
  await expect(login("second")).rejects.toMatchObject({ name: "APIError" })
  await login(password)
  await worker.ask("changePassword", { currentPassword: password, newPassword: "second" })
  await login("second")

  // The name shows whether the worker takes `uri` as a plain path. Decoded like a URL, it would
  // become "me 100%.png", a file that does not exist.
  const picture = join(ada.folder, "me 100%25.png")
  await writeFile(picture, "pixels")
  await worker.ask("uploadAvatar", { uri: picture })
  await worker.ask("updateNickname", { nickname: "Cleo" })
  await worker.ask("updatePersonalInformation", { city: "Oslo" })
  await worker.ask("didExportMasterKeys")
  await worker.ask("toggleVersioning", { enabled: false })
  await worker.ask("toggleLoginAlerts", { enabled: true })
  // Within this test, these names hide the imported handler groups `account` and `settings`, which
  // the last test uses.
  const { account, settings } = await worker.ask("fetchAccount")
  expect(account).toMatchObject({ email, nickName: "Cleo", didExportMasterKeys: true, personal: { city: "Oslo" } })
  expect(account.avatarURL).toMatch(/^https:/)
  expect(settings).toMatchObject({ versioningEnabled: false, loginAlertsEnabled: true, twoFactorEnabled: 0 })

  // A code depends on the time, so each use computes a new one. The key was fetched before
  // two-factor authentication was enabled and stays valid afterwards.
  const code = () => ({ twoFactorCode: twoFactorCode(settings.twoFactorKey, Date.now()) })
  expect(await worker.ask("enableTwoFactorAuthentication", code())).not.toBe("")
  // The password is right, so only the code is refused. The message has to contain the phrase that
  // makes the app ask for a code.
  await expect(login("second")).rejects.toThrow(/please enter your two factor authentication code/i)
  await login("second", code().twoFactorCode)
  await worker.ask("disableTwoFactorAuthentication", code())

  expect((await worker.ask("fetchEvents", { filter: "all" })).map(({ type }) => type)).toContain("2faEnabled")
  expect(JSON.stringify(await worker.ask("fetchGDPR"))).toContain(email)
  await worker.ask("changeEmail", { email: `new-${email}`, password: "second" })
  await worker.ask("deleteAllVersionedFiles")
  await worker.ask("deleteEverything")
  // No code is needed, because two-factor authentication was disabled above. This has to be the
  // last call, since the account is gone afterwards.
  await worker.ask("deleteAccount", {})
  // This worker exists only within this test, so its names are added to Ada's, where the last test
  // finds them.
  worker.asked.forEach(name => ada.asked.add(name))
})

test("an unknown function is rejected, and every known one is covered by these tests", async () => {
  // Ordinary objects inherit `constructor` and `__proto__`, so looking up a handler by name alone
  // would find something for them. The cast below is needed because the types do not allow unknown
  // names.
  for (const name of ["fetchNote", "constructor", "__proto__"]) {
    await expect(ada.ask(name as "ping")).rejects.toThrow(`The worker has no function "${name}".`)
  }
  // The worker functions that are covered by other test files.
  const elsewhere: WorkerFunctionName[] = [
    "ping",
    "restartHTTPServer",
    "uploadDirectory",
    "downloadDirectory",
    "transferAction",
    "fetchTransfers"
  ]
  // The keys of these groups are the known functions. A new handler in one of them is checked
  // automatically, but a new group has to be added here.
  const all = { ...account, ...drive, ...links, ...transfers, ...notes, ...chats, ...contacts, ...settings }
  // The sets are complete only after all the other tests, so this test has to stay last and fails
  // when it is run alone.
  const asked = new Set([...ada.asked, ...bob.asked, ...elsewhere])
  // Comparing the remaining names with an empty list, rather than counting them, makes a failure
  // show which functions are untested.
  expect(Object.keys(all).filter(name => !asked.has(name as WorkerFunctionName))).toEqual([])
})
