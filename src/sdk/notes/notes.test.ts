/*
 * Runs the notes API against a test platform, often with two accounts that share a note. Tests act
 * through the SDK, and use `control` to look at or damage what the platform stores, or to make
 * requests fail. Each test signs in for itself, while the platform is shared by the whole file and
 * closed once at the end.
 */
import { afterAll, expect, test } from "vitest"
import { countRequests } from "../../../tests/control"
import { signedIn } from "../../../tests/sdk/accounts"
import { friends } from "../../../tests/sdk/people"
import { control, platform } from "../../../tests/sdk/platform"
import { CannotOpenError, OrvexSDK } from ".."
import { ConnectionError } from "../api/connectionError"
import type { NoteType } from "./notes"

afterAll(() => platform.close())

const requestsTo = (path: string) => countRequests(control, path)

/**
 * Overwrites fields of the stored record directly, without the SDK's encryption, which is how the
 * tests below damage a note.
 */
const change = (uuid: string, set: object) => control("POST", "data/notes", { uuid, set })

/**
 * Takes two calls, because `create` stores only a title and a key, and the text and its type are
 * set by `edit`.
 */
async function note(sdk: OrvexSDK, content: string, type: NoteType = "text", title = "Plans"): Promise<string> {
  const uuid = await sdk.notes().create({ title })
  await sdk.notes().edit({ uuid, content, type })
  return uuid
}

test("a participant can read a read-only note, and can write once given permission", async () => {
  const { ada, bob, contact } = await friends()
  const content = "<p>Tom &amp; <b>Ann</b></p>"
  const uuid = await note(ada, content, "rich")
  const publicKey = await ada.user().publicKey({ email: contact.email })
  // This seals the note's key for Bob's public key, without which he could not decrypt the title
  // and preview expected next.
  await ada.notes().addParticipant({ uuid, contactUUID: contact.uuid, permissionsWrite: false, publicKey })

  expect(await bob.notes().all()).toMatchObject([{ uuid, type: "rich", title: "Plans", preview: "Tom & Ann" }])
  expect(await bob.notes().content({ uuid })).toMatchObject({ content, editorId: ada.config.userId })
  // A function, so that the same save can be tried before and after the permission is granted.
  const save = () => bob.notes().edit({ uuid, content: "<p>Bob</p>", type: "rich" })
  await expect(save()).rejects.toThrow("You are not allowed to do this.")
  expect(await ada.notes().content({ uuid })).toMatchObject({ content })

  await ada.notes().participantPermissions({ uuid, userId: bob.config.userId, permissionsWrite: true })
  await save()
  expect(await ada.notes().content({ uuid })).toMatchObject({ content: "<p>Bob</p>", editorId: bob.config.userId })
  await ada.notes().removeParticipant({ uuid, userId: bob.config.userId })
  expect(await bob.notes().all()).toEqual([])

  // Search only for longer texts, because three letters could appear in a long random key by chance.
  for (const text of ["Plans", "Tom &"]) {
    // The search covers what the platform stores, so finding nothing shows that title and content
    // arrived there encrypted. The text is URL-encoded because a bare "&" would end the query
    // parameter.
    expect(await control("GET", `find?text=${encodeURIComponent(text)}`)).toMatchObject({ found: [] })
  }
})

test("both lines survive conversion to a checklist, to a rich note and back, and an earlier version can be restored", async () => {
  const notes = (await signedIn()).notes()
  const uuid = await notes.create()
  const text = "a < b\nsecond"
  await notes.edit({ uuid, content: text, type: "text" })
  const changed = async (newType: NoteType) => {
    await notes.changeType({ uuid, newType })
    return notes.content({ uuid })
  }

  const { content: rows } = await changed("checklist")
  // One row per line: "a < b" and "second".
  expect(rows.match(/<li>/g)).toHaveLength(2)
  expect((await changed("rich")).content).toBe("<p>a &lt; b</p><p>second</p>")
  expect(await changed("text")).toMatchObject({ content: text, type: "text", preview: "a < b" })

  // The type change to "rich" replaced the checklist, which is therefore among the earlier
  // versions.
  const earlier = (await notes.history({ uuid })).find(({ type }) => type === "checklist")
  expect(earlier).toMatchObject({ content: rows, preview: "a < b" })
  // The fallback 0 only satisfies the type checker, since the expectation above already fails if
  // no entry was found.
  await notes.restoreHistory({ uuid, id: earlier?.id ?? 0 })
  // The type has to come back with the content, because it determines how the content is read.
  expect(await notes.content({ uuid })).toMatchObject({ content: rows, type: "checklist" })
})

test("a duplicate has the original's text, but not its tags, flags or participants", async () => {
  const { ada, contact } = await friends()
  const notes = ada.notes()
  const uuid = await note(ada, "const a = 1", "code")
  const publicKey = await ada.user().publicKey({ email: contact.email })
  await notes.addParticipant({ uuid, contactUUID: contact.uuid, permissionsWrite: true, publicKey })
  await notes.tag({ uuid, tag: await notes.createTag({ name: "Work" }) })
  await notes.pin({ uuid, pin: true })

  const copy = await notes.duplicate({ uuid })
  expect(await notes.content({ uuid: copy })).toMatchObject({ content: "const a = 1", type: "code" })
  expect(await notes.get({ uuid: copy })).toMatchObject({ title: "Plans", tags: [], pinned: false })
  // The owner is listed because `create` adds the user as the first participant of every new note.
  expect((await notes.get({ uuid: copy })).participants.map(({ userId }) => userId)).toEqual([ada.config.userId])
})

test("undecryptable content is never overwritten, and an empty note stays empty", async () => {
  const sdk = await signedIn()
  const notes = sdk.notes()
  // `empty` was saved with an empty text, while `fresh` was never given any content. Neither may
  // be mistaken for a note that cannot be decrypted.
  const [damaged, empty, fresh] = [await note(sdk, "the only copy"), await note(sdk, ""), await notes.create()]
  await change(damaged, { content: "t1.AAAA" })

  // Comparing all stored notes also catches a stray copy: `duplicate` must read the content before
  // it creates the new note.
  const before = await control("GET", "data/notes")
  await expect(notes.content({ uuid: damaged })).rejects.toThrow(CannotOpenError)
  await expect(notes.changeType({ uuid: damaged, newType: "rich" })).rejects.toThrow(CannotOpenError)
  await expect(notes.duplicate({ uuid: damaged })).rejects.toThrow(CannotOpenError)
  expect(await control("GET", "data/notes")).toEqual(before)

  for (const uuid of [empty, fresh]) expect(await notes.content({ uuid })).toMatchObject({ content: "", preview: "" })
  // Converting an empty text leaves it empty. The single empty row expected below is added by
  // `content` when it reads a checklist.
  await notes.changeType({ uuid: fresh, newType: "checklist" })
  expect(await notes.content({ uuid: fresh })).toMatchObject({
    content: '<ul data-checked="false"><li><br></li></ul>'
  })
})

test("all notes are decrypted with one request, and a corrupt one does not hide the others", async () => {
  const sdk = await signedIn()
  const [badTitle, badPreview, badKey, ownerCopy, unwritten] = [
    await note(sdk, "one"),
    await note(sdk, "two"),
    await note(sdk, "three"),
    await note(sdk, "four"),
    await sdk.notes().create({ title: "Unwritten" })
  ]
  await change(badTitle, { title: "t1.AAAA" })
  await change(badPreview, { preview: "t1.AAAA" })
  // Only the owner's copy of the key is damaged here, so the note still opens with the copy stored
  // for the participant. For `badKey` both copies are replaced, which leaves no way to open it.
  await change(ownerCopy, { metadata: "t1.AAAA" })
  await change(badKey, { metadata: "t1.AAAA" })
  await sdk.api(3).notes().participantsAdd({
    uuid: badKey,
    contactUUID: "owner",
    metadata: "b1.AAAA",
    permissionsWrite: true
  })

  const before = await requestsTo("notes")
  // A new instance has no keys cached, so the keys too must come from the single listing request.
  const listed = await new OrvexSDK(sdk.config).notes().all()
  expect((await requestsTo("notes")) - before).toBe(1)
  // Each field fails on its own: a bad title leaves the preview readable, and the reverse. A note
  // without a stored preview shows its title instead.
  expect(Object.fromEntries(listed.map(({ uuid, title, preview }) => [uuid, [title, preview]]))).toEqual({
    [badTitle]: [`CANNOT_DECRYPT_TITLE_${badTitle}`, "one"],
    [badPreview]: ["Plans", `CANNOT_DECRYPT_TITLE_${badPreview}`],
    [badKey]: [`CANNOT_DECRYPT_TITLE_${badKey}`, `CANNOT_DECRYPT_TITLE_${badKey}`],
    [ownerCopy]: ["Plans", "four"],
    [unwritten]: ["Unwritten", "Unwritten"]
  })
})

test("a note that is too long after encryption is rejected", async () => {
  const sdk = await signedIn()
  const uuid = await note(sdk, "x".repeat(786_398))
  // The limit applies to the encrypted length, which is greater than that of the text. The check
  // runs before anything is sent, so the earlier text must still be there afterwards.
  await expect(sdk.notes().edit({ uuid, content: "x".repeat(786_401), type: "text" })).rejects.toThrow(
    "Encrypted note content size too big, maximum is 1048575 bytes."
  )
  expect((await sdk.notes().content({ uuid })).content).toHaveLength(786_398)
})

// In the second case the content equals what Ada read before her save, so only the changed
// `editedTimestamp` reveals that somebody wrote in between.
test.each([
  ["a newer text", "theirs"],
  ["a text that is again what it was before", "first"]
])("a save whose response was lost is not repeated over %s", async (_what, content) => {
  const { ada, bob, contact } = await friends()
  const base = { content: "first", type: "text" } as const
  const uuid = await note(ada, base.content)
  const { publicKey } = bob.config
  await ada.notes().addParticipant({ uuid, contactUUID: contact.uuid, permissionsWrite: true, publicKey })
  // The platform carries out the next matching request from Ada but drops the response, so her
  // client sees a connection error although "mine" was stored.
  await control("POST", "faults", {
    path: "notes/content/edit",
    email: ada.config.email,
    times: 1,
    do: { lose: true }
  })
  // Not awaited, because Bob has to act while this call waits for its retry. If Ada read the note
  // again before his save, she would find "mine" and report success.
  const saved = ada.notes().edit({ uuid, content: "mine", type: "text", base })
  const text = async () => (await bob.notes().content({ uuid })).content
  const replaced = expect
    .poll(text)
    .toBe("mine")
    .then(() => bob.notes().edit({ uuid, content, type: "text" }))
  // Ada's client cannot tell whether her save was carried out, so it reports the connection error
  // instead of sending the text again over Bob's.
  await expect(saved).rejects.toThrow(ConnectionError)
  await replaced
  expect(await text()).toBe(content)
})

test("tag names are unique", async () => {
  const notes = (await signedIn()).notes()
  const work = await notes.createTag({ name: "Work" })
  expect(await notes.createTag({ name: "Work" })).toBe(work)
  const home = await notes.createTag({ name: "Home" })
  await expect(notes.renameTag({ uuid: home, name: "Work" })).rejects.toThrow("Tag with name Work already exists.")
  // Names are compared exactly, so "work" is free although "Work" exists.
  await notes.renameTag({ uuid: home, name: "work" })
  await notes.tagFavorite({ uuid: home, favorite: true })
  expect((await notes.tagsFavorited()).map(({ name }) => name)).toEqual(["work"])
  await notes.deleteTag({ uuid: home })
  expect((await notes.tagsRecents()).map(({ name }) => name)).toEqual(["Work"])
})

test("a note moves between archive, trash and the list", async () => {
  const notes = (await signedIn()).notes()
  const uuid = await notes.create()
  // Counts archived notes first, then trashed ones. The account has a single note, so [0, 1] means
  // that it is in the trash and no longer in the archive.
  const places = async () => [(await notes.archived()).length, (await notes.trashed()).length]
  await notes.archive({ uuid })
  expect(await places()).toEqual([1, 0])
  await notes.trash({ uuid })
  expect(await places()).toEqual([0, 1])
  await notes.restore({ uuid })
  expect(await places()).toEqual([0, 0])
  await notes.delete({ uuid })
  await expect(notes.get({ uuid })).rejects.toThrow(`Note ${uuid} not found.`)
})
