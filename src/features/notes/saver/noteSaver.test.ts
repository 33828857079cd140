/*
 * Tests how typed text reaches the platform through the saver when requests fail, responses get
 * lost, the app restarts or others write at the same time. Each test starts with a new note that
 * contains "first". `type` plays the editor, `intercept` decides what happens to the saver's
 * requests, and `device` or a friend writes from elsewhere. The results are then read from the
 * platform's history, the drafts on the device and the recorded calls and notices. The variables
 * `note`, `typed` and `known` are set anew before each test.
 */
import { setImmediate } from "node:timers/promises"
import { afterEach, beforeEach, expect, test, vi } from "vitest"
import { countRequests } from "../../../../tests/control"
import { device, intercept, newNote, seen, storedText, worker } from "../../../../tests/notes/notesApp"
import { friends } from "../../../../tests/sdk/people"
import { control } from "../../../../tests/sdk/platform"
import { switchTo } from "../../../../tests/standIns/appState"
import { useAlertPromptRequest } from "@/core/prompts/alertPrompt"
import { errorText } from "@/core/prompts/errorText"
import { useNetInfoStore } from "@/core/query/netInfo"
import { clearAccountData } from "@/core/storage/accountData"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { warnOfUnsavedData } from "@/core/storage/unsavedData"
import { ConnectionError } from "@/core/worker/connectionError"
import type { NoteRecord } from "@/worker/records"
import { restoreVersion } from "../history/restoreVersion"
import { NOTE_EVENTS } from "../noteEvents"
import { notesService } from "../notesService"
import { noteContentQueryGet } from "../queries/noteContent"
import { notesQueryRefetch, notesQueryUpdate } from "../queries/notes"
import { noteSaver } from "./noteSaver"
import { SAVE_DELAY_MS } from "./replacedVersions"
import { storedDrafts } from "./storedDrafts"

/**
 * A connection error leaves a draft "kept", so it is retried. Any other error makes it "refused",
 * and then only a new change sends it again.
 */
const OUTAGE = new ConnectionError("The platform cannot be reached.")

let note: NoteRecord
let stop: () => void

/**
 * The notes that existed before the test's own one. The deletion tests subtract them to find the
 * copies that the saver has created.
 */
let known: Set<string>

beforeEach(async () => {
  stop = noteSaver.start()
  known = new Set((await device.notes().all()).map(({ uuid }) => uuid))
  note = await newNote("first")
  typed = "first"
})
afterEach(() => {
  stop()
  clearAccountData()
})

/**
 * The text that the editor showed last. It is handed over as the previous text, and lacks what was
 * merged into the draft meanwhile unless a test sets it.
 */
let typed: string
const type = (content: string) => {
  noteSaver.change(note.uuid, { content, type: "text" }, { content: typed, type: "text" })
  typed = content
}
/**
 * A request is recorded before its interceptor runs, so an interceptor that asks for this number
 * already counts its own request.
 */
const edits = () => seen.calls.filter(name => name === "editNote").length
const onDevice = () => storedDrafts.readAll().map(([, { text }]) => text.content)
const untilSaved = () => expect.poll(() => noteSaver.unsavedText(note.uuid)).toBeUndefined()

/** Returns the note's history, oldest first, without the empty version from its creation. */
async function history() {
  const entries = await worker.ask("fetchNoteHistory", { uuid: note.uuid })
  return entries.reverse().slice(1)
}
const historyTexts = async () => (await history()).map(({ content }) => content)

/**
 * Leaves a draft whose save has failed. The notice appears after the failure was stored, so the
 * draft is complete once this resolves. Requests work again afterwards, but a connection error is
 * retried by itself only after ten seconds.
 */
async function failToSave(content: string, error: Error = OUTAGE): Promise<void> {
  intercept(() => Promise.reject(error))
  type(content)
  noteSaver.flush(note.uuid)
  await expect.poll(() => seen.notices).toEqual([errorText(error)])
  intercept()
}

/** Forgets everything but the key-value store, as a killed app does. */
function restart(): void {
  // The drafts are read before the account data is cleared and are written back before the new
  // start, so they are all that the saver can resume from.
  const kept = storedDrafts.readAll()
  stop()
  clearAccountData()
  for (const [uuid, draft] of kept) storedDrafts.write(uuid, draft)
  stop = noteSaver.start()
}

test("a burst of typing is stored on the device first, and then saved once with its final text", async () => {
  for (const content of ["a", "ab", "abc"]) type(content)
  await expect.poll(onDevice).toEqual(["abc"])
  await untilSaved()
  expect(await historyTexts()).toEqual(["first", "abc"])
  // A single call shows that the note was not read first: the draft knows its base and has no save
  // without a response. As nobody shares the note, the draft is removed right after the save.
  expect([seen.calls, onDevice(), noteContentQueryGet({ uuid: note.uuid })?.content]).toEqual([["editNote"], [], "abc"])
})

test("during a slow save, only the newest pending text is queued", async () => {
  let release = () => {}
  const held = new Promise<void>(resolve => (release = resolve))
  // Holds back the first save only. The later ones wait in the draft's queue, so the number of
  // edits stays at 1 until the release.
  intercept((_name, proceed) => (edits() === 1 ? held.then(proceed) : proceed()))
  for (const content of ["one", "two", "three"]) {
    type(content)
    switchTo("background")
    await expect.poll(edits).toBe(1)
  }
  release()
  await untilSaved()
  // "two" is missing, because a queued save takes the draft's text when its turn comes, and that
  // is "three" by then.
  expect(await historyTexts()).toEqual(["first", "one", "three"])
})

const RETURNS = {
  "when the network returns": () => [false, true].forEach(hasInternet => useNetInfoStore.setState({ hasInternet })),
  "when the app returns": () => switchTo("active"),
  "at the next start": restart
}

for (const [when, comeBack] of Object.entries(RETURNS)) {
  test(`text that could not be sent is sent ${when}`, async () => {
    await failToSave("mine")
    comeBack()
    // The save must start immediately, not only at the next periodic retry.
    await setImmediate()
    // The failed request and the first one of the new attempt.
    expect(seen.calls).toHaveLength(2)
    await untilSaved()
    expect(await historyTexts()).toEqual(["first", "mine"])
  })
}

test("kept text is merged with a newer one from another device, also into another type", async () => {
  await failToSave("first\nmine")
  // Both changes start from "first": this one adds a line and changes the type, the kept one adds
  // "mine". The merged text takes the type of the version on the platform.
  await device.notes().edit({ uuid: note.uuid, content: "<p>first</p><p>theirs</p>", type: "rich" })
  restart()
  await untilSaved()
  const merged = { content: "<p>first</p><p>theirs</p><p>mine</p>", type: "rich" }
  expect((await history()).at(-1)).toMatchObject(merged)
  expect(noteContentQueryGet({ uuid: note.uuid })).toMatchObject(merged)
})

test("a draft from an older version of the app, which stored no base, keeps all lines", async () => {
  // The saver is stopped, so that it meets the handwritten draft only when it starts again.
  stop()
  await device.notes().edit({ uuid: note.uuid, content: "first\ntheirs", type: "text" })
  mmkvInstance.set(
    `noteDraft:${note.uuid}`,
    JSON.stringify({ text: { content: "first\nmine", type: "text" }, ancestors: [] })
  )
  stop = noteSaver.start()
  // Without a base nobody can tell whether "theirs" was added there or removed here, so the merge
  // keeps the lines of both texts.
  await expect.poll(() => storedText(note)).toBe("first\ntheirs\nmine")
})

test("what somebody else writes appears in text that is being typed", async () => {
  type("first mine")
  await device.notes().edit({ uuid: note.uuid, content: "theirs first", type: "text" })
  noteSaver.announceEdit(note.uuid)
  await expect.poll(() => noteSaver.unsavedText(note.uuid)?.content).toBe("theirs first mine")
  // The announcement only made the draft read the note. Its own text still waits for the save
  // delay.
  expect(edits()).toBe(0)
  // The editor reports another letter before it shows the merged text.
  type("first mine!")
  // The previous text was still "first mine", so the draft merges the added "!" into its own
  // "theirs first mine" instead of taking the editor's text as a whole.
  await noteSaver.settle(note.uuid)
  expect(await storedText(note)).toBe("theirs first mine!")
})

test("a new line that is being typed stays apart from somebody else's new line that begins in the same way", async () => {
  type("first\n2 kg ")
  await device.notes().edit({ uuid: note.uuid, content: "first\n2 kg of apples", type: "text" })
  noteSaver.announceEdit(note.uuid)
  // Both lines start with "2 kg ". Merged into one, the user's unfinished line would turn into the
  // other one under the cursor.
  await expect.poll(() => noteSaver.unsavedText(note.uuid)?.content).toBe("first\n2 kg of apples\n2 kg ")
})

test.each([
  ["", ["first", "haf", "half and more"]],
  [" and continued elsewhere", ["first", "haf", "theirs\nhaf", "theirs\nhalf and more"]]
])("a save whose response was lost%s is not mistaken for a change from another device", async (elsewhere, texts) => {
  // The request is carried out, and only its response is replaced by an error. The platform has
  // the text, but the draft cannot know that.
  intercept((_name, proceed) => proceed().then(() => Promise.reject(OUTAGE)))
  type("haf")
  await expect(noteSaver.settle(note.uuid)).rejects.toThrow(OUTAGE)
  if (elsewhere) await device.notes().edit({ uuid: note.uuid, content: "theirs\nhaf", type: "text" })
  // This attempt fails while reading the note, so the lost save is looked for only after the
  // restart.
  await failToSave("half and more")
  restart()
  await untilSaved()
  // Once "haf" is recognised as an own save, it becomes the base, and "half and more" replaces it.
  // Merged from "first" instead, "haf" would look like somebody else's word.
  expect(await historyTexts()).toEqual(texts)
})

test("a save that arrives while the note is read again is not mistaken for a change from another device", async () => {
  const late = { uuid: note.uuid, content: "first milk tea", type: "text" as const }
  intercept(() => Promise.reject(OUTAGE))
  type(late.content)
  await expect(noteSaver.settle(note.uuid)).rejects.toThrow(OUTAGE)
  intercept(async (name, proceed) => {
    const result = await proceed()
    // The late save arrives just after the first read, which therefore still returns "first".
    // Later reads find the new text, so the condition makes this happen once.
    if (name === "fetchNoteContent" && (await storedText(note)) === "first") await device.notes().edit(late)
    return result
  })
  type("first milk rye tea")
  await noteSaver.settle(note.uuid)
  // When a lost save turns up that the text just read does not contain, the draft reads the note
  // again. Its base is then "first milk tea", and only "rye" is left to add.
  expect(await storedText(note)).toBe("first milk rye tea")
})

test.each([
  [
    "has read only the first of two saves",
    ["first milk", "first milk tea"],
    "first milk now",
    "first milk now tea rye"
  ],
  ["has kept a word that a save removed", ["milk tea"], "first now\noat milk tea", "first now\noat milk tea rye"],
  [
    "has read a save and brought back the words that it removed",
    ["first bread butter jam", "first milk"],
    "first bread butter jam\nfirst milk now",
    "first bread butter jam\nfirst milk now rye"
  ]
])("somebody who %s does not double the words of the saves", async (_who, saves, theirs, merged) => {
  // Only in a shared note does the draft remember saves that were answered. They are needed to
  // find out which of them the friend had read.
  const bob = await share()
  for (const text of saves) {
    type(text)
    await noteSaver.settle(note.uuid)
  }
  await bob.notes().edit({ uuid: note.uuid, content: theirs, type: "text" })
  type(`${saves.at(-1)} rye`)
  // The platform answers this save with the friend's text if that has changed the note. The draft
  // merges it and then tries again.
  await noteSaver.settle(note.uuid)
  // In the first row the friend had read "first milk". Measured from there, "now" is the friend's
  // word and "tea rye" are the user's. Measured from "first milk tea", the friend would seem to
  // have removed "tea".
  expect(await storedText(note)).toBe(merged)
})

test("words that a crossing save has replaced stay in their line while more are typed there", async () => {
  const bob = await share()
  type("first salt rice soap")
  await noteSaver.settle(note.uuid)
  await bob.notes().edit({ uuid: note.uuid, content: "first milk rye tea", type: "text" })
  type("first salt rice soap eggs")
  // One announcement belongs to the draft's own save and the other to the friend's.
  for (let edits = 0; edits < 2; edits++) noteSaver.announceEdit(note.uuid)
  await noteSaver.settle(note.uuid)
  // The friend's text lacks the saved words because it crossed with them, not because they were
  // removed. They count as unsaved again and are added behind the friend's words, together with
  // "eggs".
  expect(await storedText(note)).toBe("first milk rye tea salt rice soap eggs")
})

test.each([
  ["", () => {}],
  [", even if the app was killed in between", restart]
])(
  "a word stays removed while somebody brings back the text that a crossing save has replaced%s",
  async (_how, interrupt) => {
    const bob = await share()
    const edit = (content: string) => bob.notes().edit({ uuid: note.uuid, content, type: "text" })
    type("first\nsalt rice soap")
    await noteSaver.settle(note.uuid)
    await edit("first\ntheirs")
    type("first\nsalt rice soap eggs")
    noteSaver.announceEdit(note.uuid)
    await expect.poll(() => noteSaver.unsavedText(note.uuid)?.content).toBe("first\ntheirs\nsalt rice soap eggs")
    intercept(() => Promise.reject(OUTAGE))
    // The editor shows the merged text by now. With it as the previous text, the next change
    // removes nothing but "rice".
    typed = "first\ntheirs\nsalt rice soap eggs"
    type("first\ntheirs\nsalt soap eggs")
    // The draft has to be on the device before the app is killed. Besides the text it stores what
    // others are expected to bring back, here "first\ntheirs\nsalt rice soap".
    await expect.poll(onDevice).toEqual([typed])
    interrupt()
    await edit("first\nsalt rice soap\ntheirs")
    intercept()
    await noteSaver.settle(note.uuid)
    // Compared with that expected text, the user has removed "rice" and added "eggs", while the
    // friend has only moved a line. Without it, the returning "rice" would look like a new word.
    expect(await storedText(note)).toBe("first\nsalt soap eggs\ntheirs")
  }
)

test("words that another save has crossed stay in the text, although the response of their own save was lost", async () => {
  const bob = await share()
  intercept((_name, proceed) => proceed().then(() => Promise.reject(OUTAGE)))
  type("first salt")
  await expect(noteSaver.settle(note.uuid)).rejects.toThrow(OUTAGE)
  await bob.notes().edit({ uuid: note.uuid, content: "first theirs", type: "text" })
  // Only the clock is moved, and timers run on. The save is now too old to pass as unread because
  // of its age alone, so the history has to show that the two have crossed.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + SAVE_DELAY_MS })
  intercept()
  type("first salt rice")
  await noteSaver.settle(note.uuid)
  vi.useRealTimers()
  expect(await storedText(note)).toBe("first theirs salt rice")
})

test.each([
  ["the app was killed", restart],
  ["the network was lost", () => switchTo("active")]
])("what somebody removed stays removed, even if %s while it was being saved", async (_how, comeBack) => {
  const bob = await share()
  intercept((_name, proceed) => proceed().then(() => Promise.reject(OUTAGE)))
  type("first\nmilk\nbread")
  await expect(noteSaver.settle(note.uuid)).rejects.toThrow(OUTAGE)
  intercept()
  // Here the clock is moved before the friend writes, so the friend's version comes a whole save
  // delay after the lost one and counts as a deliberate removal.
  vi.useFakeTimers({ toFake: ["Date"], now: Date.now() + SAVE_DELAY_MS })
  await bob.notes().edit({ uuid: note.uuid, content: "first", type: "text" })
  comeBack()
  await untilSaved()
  vi.useRealTimers()
  // A fourth version would mean that the draft had brought "milk" and "bread" back.
  expect(await historyTexts()).toEqual(["first", "first\nmilk\nbread", "first"])
})

/** Lets a friend write in the note, and returns the friend. */
async function share() {
  const { bob, contact } = await friends(device)
  const { publicKey } = bob.config
  await device.notes().addParticipant({ uuid: note.uuid, contactUUID: contact.uuid, permissionsWrite: true, publicKey })
  // The app's list of notes has to show the new participant too.
  await notesQueryRefetch()
  return bob
}

/** Lets a friend save between this save's reading and writing, so that the friend's text is replaced. */
async function replaceUnread() {
  const bob = await share()
  const path = "notes/content"
  const received = await countRequests(control, path)
  // One request is delayed by half a second, which leaves time for the friend's edit.
  await control("POST", "faults", { path, times: 1, do: { delay: 500 } })
  type("first mine")
  const saved = noteSaver.settle(note.uuid)
  // The friend writes only after the delayed request has arrived. The count was taken beforehand,
  // so that earlier requests do not satisfy this.
  await expect.poll(() => countRequests(control, path)).toBe(received + 1)
  await bob.notes().edit({ uuid: note.uuid, content: "first\ntheirs", type: "text" })
  await saved
  // The friend's version is now found in the history only.
  expect(await storedText(note)).toBe("first mine")
}

test.each(Object.entries(RETURNS))("a version that a save has replaced comes back %s", async (_when, comeBack) => {
  await replaceUnread()
  // The draft waits as "saved" for announcements. Each way of coming back assumes that some were
  // missed, so the history is reviewed at once.
  comeBack()
  // Without a reason to look at once, the saver would do so after ten seconds.
  await expect.poll(() => storedText(note), { timeout: 8000 }).toBe("first mine\ntheirs")
})

test("a version that a save has replaced comes back, even if it cannot be read at first", async () => {
  await replaceUnread()
  intercept((name, proceed) => (name === "fetchNoteContent" ? Promise.reject(OUTAGE) : proceed()))
  // Forgets earlier calls, so that only the new review can satisfy the poll below.
  seen.calls = []
  for (let edits = 0; edits < 2; edits++) noteSaver.announceEdit(note.uuid)
  await expect.poll(() => seen.calls).toContain("fetchNoteContent")
  intercept()
  // Lets the failed attempt release the queue. While it is held, returning to the app would not
  // start another one.
  await setImmediate()
  switchTo("active")
  // The review forgets the sent saves only after all its requests have succeeded, so the second
  // attempt still knows what to look for.
  await expect.poll(() => storedText(note)).toBe("first mine\ntheirs")
})

test("a version that a save has replaced comes back while the user types on, without the half-typed words", async () => {
  await replaceUnread()
  intercept((name, proceed) => {
    // Types in the middle of the review, so that a save delay is running when the replaced version
    // is merged in.
    if (name === "fetchNoteHistory") type("first mine an")
    return proceed()
  })
  switchTo("active")
  // While that delay runs, only what others miss is sent. The unfinished "an" stays in the draft.
  await expect.poll(() => storedText(note)).toBe("first mine\ntheirs")
  intercept()
  type("first mine and more")
  await noteSaver.settle(note.uuid)
  expect((await historyTexts()).slice(-2)).toEqual(["first mine\ntheirs", "first mine and more\ntheirs"])
})

test("text is saved even if the platform refuses to show what an earlier save has replaced", async () => {
  await share()
  type("mine")
  await noteSaver.settle(note.uuid)
  // A refused history counts as an empty one, so there is nothing to bring back and the save goes
  // ahead. A connection error would stop it instead.
  intercept((name, proceed) => (name === "fetchNoteHistory" ? Promise.reject(new Error("Refused.")) : proceed()))
  type("mine too")
  for (let edits = 0; edits < 2; edits++) noteSaver.announceEdit(note.uuid)
  await noteSaver.settle(note.uuid)
  expect([await storedText(note), seen.notices]).toEqual(["mine too", []])
})

test("a refused text is reported once, survives a restart, and is sent again only after a change", async () => {
  // One character too many: the same text without its first character is accepted at the end of
  // this test.
  const tooLong = "x".repeat(786_399)
  type(tooLong)
  noteSaver.flush(note.uuid)
  await expect.poll(() => seen.notices).toEqual([expect.stringContaining("too large")])
  restart()
  switchTo("active")
  // Duplicating needs the saved text, so it fails with the stored message of the refusal, without
  // another request.
  await expect(notesService.duplicateNote({ note })).rejects.toThrow("too large")
  expect([seen.calls, seen.notices.length]).toEqual([["editNote"], 1])
  expect(noteSaver.unsavedText(note.uuid)?.content).toHaveLength(tooLong.length)

  type(tooLong.slice(1))
  await noteSaver.settle(note.uuid)
  expect(await storedText(note)).toHaveLength(786_398)
})

test("a refused text stays on the device but does not stop a reader from duplicating the note", async () => {
  await failToSave("mine", new Error("Refused."))
  // Changes only the app's list, in which the user can no longer write to the note. Waiting for
  // the refused text would then block the copy for good.
  notesQueryUpdate({ updater: [{ ...note, isOwner: false, participants: [] }] })
  await notesService.duplicateNote({ note })
  expect(seen.calls).toContain("duplicateNote")
  expect(onDevice()).toEqual(["mine"])
})

test("a change of type converts the text that was just typed", async () => {
  type("just typed")
  await notesService.changeNoteType({ note, newType: "rich" })
  // The text was still waiting for its save delay. Converting what the platform had would have
  // given "<p>first</p>".
  expect(noteContentQueryGet({ uuid: note.uuid })).toMatchObject({ content: "<p>just typed</p>", type: "rich" })
})

test("restoring a version drops text that cannot be saved, but only once the restore has succeeded", async () => {
  const [version] = await history()
  await failToSave("mine", new Error("Refused."))
  const restore = () => {
    const restored = restoreVersion(note.uuid, version!)
    // The restore waits for this answer, so the question is answered before the promise is
    // returned to be awaited.
    useAlertPromptRequest.getState().request?.answer({ cancelled: false })
    return restored
  }
  intercept(() => Promise.reject(OUTAGE))
  await expect(restore()).rejects.toThrow(OUTAGE)
  // The draft is closed only after the restore has succeeded, so a failed one leaves the text in
  // place.
  expect(onDevice()).toEqual(["mine"])
  intercept()
  await restore()
  expect([onDevice(), noteContentQueryGet({ uuid: note.uuid })?.content]).toEqual([[], "first"])
})

const LOSSES = {
  "and announced": () => void NOTE_EVENTS.noteDeleted!({ note: note.uuid }, undefined),
  "and missing in the next list": () => notesQueryRefetch(),
  "before the text is sent": () => switchTo("active"),
  "while the app was closed": async () => {
    restart()
    await notesQueryRefetch()
  }
}

for (const [when, notice] of Object.entries(LOSSES)) {
  test(`unsaved text of a note that was deleted elsewhere ${when} becomes one new note`, async () => {
    await failToSave("mine")
    await device.notes().delete({ uuid: note.uuid })
    // Removes the notice of the failed save, so that only those about the deletion are counted.
    seen.notices = []
    await notice()
    const texts = async () => {
      const copies = (await device.notes().all()).filter(({ uuid }) => uuid !== note.uuid && !known.has(uuid))
      return Promise.all(copies.map(async copy => [copy.title, await storedText(copy)]))
    }
    await expect.poll(texts).toEqual([["Note", "mine"]])
    await notesQueryRefetch()
    // Another look at the list, finished saves and a second restart must not turn the same text
    // into a second copy.
    for (const { uuid } of await device.notes().all()) await noteSaver.settle(uuid)
    restart()
    await notesQueryRefetch()
    expect([await texts(), seen.notices]).toEqual([
      [["Note", "mine"]],
      [expect.stringContaining("saved as a new note")]
    ])
  })
}

test.each([
  ["dropped if it was typed before", () => {}, []],
  ["kept if the user has typed more since", () => type("mine after all"), ["mine after all"]]
])("unsaved text of a note that is gone after a deletion without a response is %s", async (_what, goOn, kept) => {
  await failToSave("mine")
  intercept(() => Promise.reject(OUTAGE))
  await expect(notesService.deleteNote({ note, disableAlertPrompt: true })).rejects.toThrow(OUTAGE)
  goOn()
  intercept()
  // Plays the deletion that had reached the platform although its response was lost.
  await device.notes().delete({ uuid: note.uuid })
  await notesQueryRefetch()
  // The user wanted to delete "mine" along with the note, but what was typed after that attempt is
  // new text and must survive.
  expect(onDevice()).toEqual(kept)
})

test("unsaved text is dropped with a note that is deleted on this device, however soon that is announced", async () => {
  await failToSave("mine")
  notesQueryUpdate({ updater: [] })
  // A note that is merely absent from the app's own list is no reason to drop its text.
  expect(onDevice()).toEqual(["mine"])
  // The announcement comes before `deleteNote` sees the response, so the deletion must not be
  // taken for one from elsewhere, which would save the text as a new note.
  intercept((_name, proceed) => proceed().finally(() => void NOTE_EVENTS.noteDeleted!({ note: note.uuid }, undefined)))
  await notesService.deleteNote({ note, disableAlertPrompt: true })
  // The editor can still report a change after the deletion, and that must not create a new draft.
  type("a late message")
  expect([onDevice(), noteSaver.unsavedText(note.uuid)]).toEqual([[], undefined])
})

test("a sign-out saves text that was just typed, and its question names the note if that fails", async () => {
  type("last words")
  // The question comes back unchanged, because the text was saved before it was returned.
  expect(await warnOfUnsavedData("Sure?")).toBe("Sure?")
  expect(await storedText(note)).toBe("last words")

  intercept(() => Promise.reject(OUTAGE))
  type("too late")
  // The title of the note follows the question, and the text stays on the device in case the user
  // does not sign out.
  expect(await warnOfUnsavedData("Sure?")).toMatch(/^Sure\?\n\n.*: Note$/)
  expect(onDevice()).toEqual(["too late"])
})

test("a corrupt stored draft does not stop the others from being sent", async () => {
  await failToSave("mine")
  // This entry is not valid JSON. The next one is, but its text is a number instead of content
  // with a type.
  mmkvInstance.set("noteDraft:cut", '{"text":')
  mmkvInstance.set("noteDraft:wrong", '{"text":7}')
  restart()
  await expect.poll(() => storedText(note)).toBe("mine")
})
