/*
 * Checks the note list in a browser: filtering, selecting, exporting, sharing, and coming back
 * from an open note. Notes are stored through `flow.device`, the same user on another device, so
 * the page has to fetch them, and results can be read back without relying on the page. The tests
 * share one account and one page, and notes stay behind from test to test. The item counts of the
 * first test therefore hold because it runs first, on a new account.
 */
import { readFile } from "node:fs/promises"
import { expect, test } from "vitest"
import {
  answer,
  backToList,
  button,
  choose,
  chooseInNote,
  newContact,
  row,
  setUpNotesFlow,
  storeNote,
  typeAtEnd
} from "./openNotes"

const flow = await setUpNotesFlow()
const { page } = flow

/** The titles from top to bottom. The list positions its rows, so their order in the document says nothing. */
const titles = () =>
  page.getByTestId(/^notes\.list\.item\./).evaluateAll(rows =>
    rows
      .map(row => ({ title: row.ariaLabel, top: row.getBoundingClientRect().top }))
      .filter(({ top }) => top > 0)
      .sort((a, b) => a.top - b.top)
      .map(({ title }) => title)
  )

const chip = (name: string) => page.getByTestId("notes.tags").getByRole("button", { name, exact: true })

/**
 * Scrolls the tag bar until the chip is in the document. The hover comes first because wheel
 * events go to whatever lies under the mouse. Each poll scrolls 300 pixels further before it
 * counts.
 */
async function revealChip(name: string): Promise<void> {
  await page.getByTestId("notes.tags").hover()
  await expect.poll(() => page.mouse.wheel(300, 0).then(() => chip(name).count())).toBe(1)
}

test("search, chip and pins work together, and a restart or deleting the tag shows all notes again", async () => {
  const notes = flow.device.notes()
  const tag = await notes.createTag({ name: "Food" })
  for (const title of ["Apple pie", "Apple juice", "Bread"]) {
    const uuid = await storeNote(flow.device, title)
    await notes.tag({ uuid, tag })
    if (title === "Apple pie") await notes.pin({ uuid, pin: true })
  }
  // Matches the later search for "apple" but has no tag, so it would appear in the results if the
  // search ignored the chip.
  await storeNote(flow.device, "Apple tree")
  await page.reload()
  await revealChip("Food")
  await chip("Food").tap()
  await page.getByRole("button", { name: /^Search/ }).tap()
  await page.getByRole("textbox").fill("b")
  await expect.poll(titles).toEqual(["Bread"])
  // The return key keeps the focus in the field, so typing goes on there.
  await page.keyboard.press("Enter")
  await page.keyboard.press("Backspace")
  await page.keyboard.type("apple")
  // The pinned note leads although "Apple juice" was stored after it.
  await expect.poll(titles).toEqual(["Apple pie", "Apple juice"])
  await page.getByText("2 items").waitFor()

  await row(page, "Apple juice").tap()
  await page.getByTestId("notes.note.menu").waitFor()
  await backToList(page)
  // Opening a note has ended the search but not the chip: "Bread" is back, the untagged "Apple
  // tree" is not. Below the pinned note, the newer one comes first.
  await expect.poll(titles).toEqual(["Apple pie", "Bread", "Apple juice"])
  await page.reload()
  await page.getByText("4 items").waitFor()

  await revealChip("Food")
  await chip("Food").tap()
  await page.getByText("3 items").waitFor()
  await chip("Food").click({ button: "right" })
  await choose(page, "Delete")
  await answer(page)
  // Deleting the tag also lifts its filter, so the count goes from the three tagged notes to all
  // four.
  await page.getByText("4 items").waitFor()
})

test("a selection is trashed together, and deleting an open note returns to the list", async () => {
  for (const title of ["Old one", "Old two", "Keep"]) await storeNote(flow.device, title)
  // This note is stored last, so a list that shows it was fetched after the other two were stored.
  await row(page, "Keep").waitFor()
  await row(page, "Old one").click({ button: "right" })
  await choose(page, "Select")
  await page.getByText("1 selected").waitFor()
  await row(page, "Old two").tap()
  await page.getByTestId("notes.header.menu").tap()
  await choose(page, "Trash")
  await answer(page)
  const trashed = async () => (await flow.device.notes().trashed()).map(({ title }) => title).sort()
  await expect.poll(trashed).toEqual(["Old one", "Old two"])

  // A trashed note can still be opened from the list. Deleting it there removes it from the trash
  // as well.
  await row(page, "Old one").tap()
  await chooseInNote(page, "Delete")
  await answer(page)
  await expect.poll(trashed).toEqual(["Old two"])
  await page.getByTestId("fullScreenLoadingModal").waitFor({ state: "hidden" })
  await row(page, "Keep").waitFor()
  // This reads the address once, without polling, so the two waits above must come first.
  expect(page.url()).toBe(`${flow.address}/notes`)
})

test("a rich note is exported as a text file of its lines", async () => {
  await storeNote(flow.device, "List", "<p>Milk &amp; eggs</p><p>Bread</p>", "rich")
  await row(page, "List").click({ button: "right" })
  // Listen before choosing the entry, or a quick download could start unnoticed.
  const [download] = await Promise.all([page.waitForEvent("download"), choose(page, "Export")])
  expect([download.suggestedFilename(), await readFile(await download.path(), "utf8")]).toEqual([
    "List.txt",
    "Milk & eggs\nBread"
  ])
})

test("when one of three new participants is refused, the other two are listed and can be managed", async () => {
  const people = await Promise.all([1, 2, 3].map(() => newContact(flow, flow.device)))
  const uuid = await storeNote(flow.device, "Party")
  await row(page, "Party").click({ button: "right" })
  await choose(page, "Participants")
  const refuse = { code: "forbidden", message: "Not this one." }
  // One of the three requests is refused, and the test does not assume which. That is why it asks
  // the server below who was added.
  await flow.control("POST", "faults", { path: "notes/participants/add", times: 1, do: { refuse } })
  await page.getByTestId("notes.participants.add").tap()
  for (const { config } of people) await page.getByTestId(`contacts.item.${config.email}`).tap()
  await button(page, "Done").tap()
  await page.getByRole("alert").getByText(refuse.message).waitFor()
  await page.getByText("2 participants").waitFor()

  const others = async () => (await flow.device.notes().get({ uuid })).participants.filter(({ isOwner }) => !isOwner)
  const [reader, removed] = (await others()).map(({ email }) => email)
  await button(page, reader!).tap()
  await choose(page, "Write permissions")
  await button(page, removed!).tap()
  await choose(page, "Remove")
  await answer(page)
  // `toMatchObject` also compares the length of an array, so this fails as long as the removed
  // participant is still there.
  await expect.poll(others).toMatchObject([{ email: reader, permissionsWrite: false }])
})

test("a long list that changed while a note covered it shows its rows afterwards", async () => {
  await Promise.all(Array.from({ length: 100 }, (_, index) => flow.device.notes().create({ title: `Filler ${index}` })))
  await storeNote(flow.device, "Diary")
  await row(page, "Diary").tap()
  // The wait starts before the typing, so that the refetch of the list cannot be missed. It
  // arrives while the note covers the list.
  await Promise.all([page.waitForResponse("**/v3/notes"), typeAtEnd(page, "Dear diary")])
  await backToList(page)
  await storeNote(flow.device, "Newest")
  await row(page, "Newest").waitFor()
  await row(page, "Diary").getByText("Dear diary").waitFor()
})

test("addresses of notes that do not exist lead to the list", async () => {
  // A malformed ID, a page without its ID, and a well-formed ID that belongs to no note.
  for (const path of ["/notes/nonsense", "/noteHistory", `/noteParticipants?uuid=${crypto.randomUUID()}`]) {
    await page.goto(flow.address + path)
    await page.waitForURL("**/notes")
    await chip("All").waitFor()
  }
})
