/*
 * Checks that typed text survives outages, slow or refused requests, edits from other devices and
 * lost permissions. Most tests store a note through an SDK session, open it in the page, disturb
 * the connection or the note, and then compare two sides: `shown` polls the editor, `saved` polls
 * the server through the user's other device. Both return an assertion that does nothing until a
 * matcher is called and awaited. Faults stay in force until a test deletes them or the hook of
 * `setUpNotesFlow` does so after the test.
 */
import { expect, test } from "vitest"
import {
  answer,
  backToList,
  button,
  chooseInNote,
  editor,
  newContact,
  row,
  setUpNotesFlow,
  storedText,
  storeNote,
  typeAtEnd
} from "./openNotes"

const flow = await setUpNotesFlow()
const { page } = flow

const shown = () => expect.poll(() => editor(page).innerText())
/**
 * Reads from the server, so text that exists only in the page does not count. The long timeout
 * leaves room for a save that has to be tried again.
 */
const saved = (uuid: string) => expect.poll(() => storedText(flow.device, uuid), { timeout: 60_000 })
const fault = (path: string, effect: object) => flow.control("POST", "faults", { path, times: 0, do: effect })

/**
 * Waits for the stored text to appear before it returns, so that a test does not type into an
 * editor that is still loading.
 */
async function openNew(title: string, content: string): Promise<string> {
  const uuid = await storeNote(flow.device, title, content)
  await row(page, title).tap()
  await shown().toBe(content)
  return uuid
}

const isEditable = () => editor(page).getAttribute("contenteditable")

/**
 * Imitates leaving the app and coming back. The property must be configurable, or the next call
 * could not redefine it with another value. The event is dispatched by hand because changing the
 * property does not fire one.
 */
const setVisible = (visible: boolean) =>
  page.evaluate(visible => {
    Object.defineProperty(document, "visibilityState", { configurable: true, value: visible ? "visible" : "hidden" })
    document.dispatchEvent(new Event("visibilitychange", { bubbles: true }))
  }, visible)

test("text typed before and during an outage is marked in note and list, and sent when the network returns", async () => {
  const uuid = await openNew("Tunnel", "in")
  const marks = page.getByTestId("notes.unsaved").filter({ visible: true })
  await typeAtEnd(page, " the dark")
  await flow.context.setOffline(true)
  // Hiding the app triggers a save at once, here without a network. The text typed after it must
  // join the unsent text instead of replacing it.
  await setVisible(false)
  await setVisible(true)
  await typeAtEnd(page, " and on")
  await marks.waitFor()
  await backToList(page)
  await row(page, "Tunnel").getByTestId("notes.unsaved").waitFor()
  await flow.context.setOffline(false)
  await saved(uuid).toBe("in the dark and on")
  await marks.waitFor({ state: "detached" })
})

test("saves and refetches with slow responses neither lose a letter nor move the cursor", async () => {
  // The brackets reveal a cursor that moves: typing starts between them, so a letter at the wrong
  // place ends up outside or out of order.
  const uuid = await openNew("Slow", "[]")
  await fault("notes*", { delay: 300 })
  await typeAtEnd(page, "")
  await page.keyboard.press("ArrowLeft")
  // Letters follow each other every 100 ms while responses take at least 300 ms, so the answers to
  // one word's save and refetch arrive during the next word.
  for (const word of ["one ", "two ", "three"]) {
    await page.keyboard.type(word, { delay: 100 })
    await setVisible(false)
    await setVisible(true)
  }
  await saved(uuid).toBe("[one two three]")
  // Typed after the last save has arrived: the cursor must still stand before the closing bracket.
  await page.keyboard.type("!")
  await shown().toBe("[one two three!]")
  await saved(uuid).toBe("[one two three!]")
})

test("an open note follows another device, and a refused list neither closes it nor stops saving", async () => {
  const uuid = await openNew("Together", "start")
  await flow.device.notes().edit({ uuid, content: "theirs", type: "text" })
  await shown().toBe("theirs")

  // Refuses the list itself, while the paths for reading and saving a note's text keep working.
  await fault("notes", { refuse: { code: "forbidden", message: "No list today." } })
  await typeAtEnd(page, " mine")
  await page.getByRole("alert").getByText("No list today.").waitFor()
  await typeAtEnd(page, " too")
  await saved(uuid).toBe("theirs mine too")
})

test("typing into a cached note is merged with its newer text, also during an outage", async () => {
  const uuid = await openNew("Outdated", "old")
  await backToList(page)
  await flow.device.notes().edit({ uuid, content: "newer\nold", type: "text" })
  // Holds back the newer text for a second, so that the typing starts on the cached "old". The
  // merge then keeps the line added above it and the line added below.
  await fault("notes/content", { delay: 1000 })
  await row(page, "Outdated").tap()
  await typeAtEnd(page, "\nmine")
  await shown().toBe("newer\nold\nmine")
  await saved(uuid).toBe("newer\nold\nmine")

  await backToList(page)
  // With the requests for notes dropped, the note can be opened from the cache alone.
  await fault("notes*", { drop: true })
  await row(page, "Outdated").tap()
  await typeAtEnd(page, " too")
  await flow.control("DELETE", "faults")
  await saved(uuid).toBe("newer\nold\nmine too")
})

test("text that a closed app could not send is merged with a newer one, and an earlier version can be restored", async () => {
  const uuid = await openNew("Conflict", "base")
  await fault("notes/content/edit", { drop: true })
  await typeAtEnd(page, " unsent")
  // The alert shows that the save has failed. Leaving the page earlier could test an unfinished
  // save instead.
  await page.getByRole("alert").waitFor()
  await page.goto("about:blank")
  await flow.control("DELETE", "faults")
  await flow.device.notes().edit({ uuid, content: "newer\nbase", type: "text" })

  // The note is not opened before the check, so the app must send the leftover text by itself when
  // it starts.
  await page.goto(flow.address)
  await saved(uuid).toBe("newer\nbase unsent")
  await page.getByRole("tab", { name: "Notes" }).tap()
  await row(page, "Conflict").tap()
  await shown().toBe("newer\nbase unsent")

  await chooseInNote(page, "History")
  await page.getByTestId("notes.history.item").last().getByRole("button").tap()
  await answer(page)
  await saved(uuid).toBe("base")
  await button(page, "Back").last().tap()
  await shown().toBe("base")
})

test("somebody else's note appears, turns read-only in place, and closes when the user is removed", async () => {
  const owner = await newContact(flow, flow.device)
  const uuid = await storeNote(owner, "Borrowed", "text")
  const [contact] = await owner.contacts().all()
  const { publicKey, userId } = flow.device.config
  await owner.notes().addParticipant({ uuid, contactUUID: contact!.uuid, permissionsWrite: true, publicKey })
  await row(page, "Borrowed").getByTestId("notes.icon.canEdit").tap()
  await shown().toBe("text")
  // Keeps hold of this very element. If the editor were rebuilt instead of switched to read-only,
  // the old element would still say "true" and the poll below would fail.
  const element = await editor(page).elementHandle()

  await owner.notes().participantPermissions({ uuid, userId, permissionsWrite: false })
  await expect.poll(() => element?.getAttribute("contenteditable")).toBe("false")
  await button(page, "Back").tap()
  await row(page, "Borrowed").getByTestId("notes.icon.canView").tap()
  await page.waitForURL(`**/notes/${uuid}`)

  await owner.notes().removeParticipant({ uuid, userId })
  await page.waitForURL("**/notes")
  await row(page, "Borrowed").waitFor({ state: "detached" })
})

test("after losing the right to write, the user sees the owner's text, and the refused one when it is back", async () => {
  const owner = await newContact(flow, flow.device)
  const uuid = await storeNote(owner, "Withdrawn", "text")
  const [contact] = await owner.contacts().all()
  const { publicKey, userId } = flow.device.config
  await owner.notes().addParticipant({ uuid, contactUUID: contact!.uuid, permissionsWrite: true, publicKey })
  await row(page, "Withdrawn").tap()
  const refusal = { refuse: { code: "forbidden", message: "Not allowed." } }
  // Refuses a single save while the user may still write. The right itself is withdrawn further
  // down, after the alert.
  await flow.control("POST", "faults", { path: "notes/content/edit", times: 1, do: refusal })
  await typeAtEnd(page, " refused")
  await page.getByRole("alert").getByText("Not allowed.").waitFor()
  await owner.notes().participantPermissions({ uuid, userId, permissionsWrite: false })
  await expect.poll(isEditable).toBe("false")
  await shown().toBe("text refused")

  // While the note stays open, the refused text remains visible. Opening it anew shows the owner's
  // version, which also keeps following the owner's edits.
  await backToList(page)
  await row(page, "Withdrawn").tap()
  await shown().toBe("text")
  await owner.notes().edit({ uuid, content: "theirs", type: "text" })
  await shown().toBe("theirs")
  await owner.notes().participantPermissions({ uuid, userId, permissionsWrite: true })
  // The refused text was kept all along and now takes the place of "theirs".
  await shown().toBe("text refused")
})

test("text written offline in a note that was deleted meanwhile becomes a new note of the same name", async () => {
  const uuid = await openNew("Lost", "text")
  await flow.context.setOffline(true)
  await typeAtEnd(page, " mine")
  await flow.device.notes().delete({ uuid })
  await flow.context.setOffline(false)
  await page.getByText("Lost is no longer available. Your text has been saved as a new note.").waitFor()
  await page.waitForURL("**/notes")
  await row(page, "Lost").tap()
  await shown().toBe("text mine")
  const titles = async () => (await flow.device.notes().all()).map(({ title }) => title)
  // One note of this name means that the deleted one is gone and that the rescued text was stored
  // once, not once per attempt.
  expect((await titles()).filter(title => title === "Lost")).toHaveLength(1)
})
