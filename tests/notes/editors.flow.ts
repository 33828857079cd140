/*
 * Edits notes of each type in a real page and compares what ends up stored, mostly as exact
 * markup. A test usually stores a note through `flow.device`, opens it from the list, types or
 * pastes, and then polls the stored text, because saving follows the typing with a delay. All
 * tests share one page and one account, so notes of earlier tests remain, and titles must differ
 * for `row` to find the right one.
 */
import { expect, test } from "vitest"
import {
  answer,
  backToList,
  button,
  choose,
  chooseInNote,
  editor,
  row,
  setUpNotesFlow,
  storedText,
  storeNote,
  typeAtEnd
} from "./openNotes"

/** What the formatting bar does not offer, in the forms in which different clients store it. */
const FORMATS = [
  "<p>10<sup>6</sup> H<sub>2</sub>O <mark>marked</mark></p>",
  '<p class="indent-2">by class</p><p style="margin-left: 40px;">by style</p>',
  '<ul data-checked="true"><li><p>done</p></li></ul><ul data-checked="false"><li><p>open</p></li></ul>',
  '<ul data-type="taskList"><li data-checked="true" data-type="taskItem"><label><input type="checkbox" checked="checked">' +
    "<span></span></label><div><p>done</p></div></li></ul>"
]

const flow = await setUpNotesFlow()
const { page } = flow

const fields = () => page.getByTestId("notes.checklist.field")
/**
 * The text editors live in an iframe, whereas the fields of a checklist belong to the page itself.
 */
const frame = () => page.frameLocator("iframe")
/**
 * Reads the stored text again until the matcher holds, so the returned assertion must be awaited.
 */
const saved = (uuid: string) => expect.poll(() => storedText(flow.device, uuid))

test("every type of note is created, keeps the letters typed right before leaving, and is stored encrypted", async () => {
  for (const type of ["Text", "Checklist", "Markdown", "Code", "Rich text"]) {
    await button(page, "Create note").tap()
    await choose(page, type)
    await answer(page, `Secret ${type}`)
    await page.waitForURL("**/notes/*")
    await page.getByTestId("fullScreenLoadingModal").waitFor({ state: "hidden" })
    // A new note opens with a cursor.
    await (type === "Checklist" ? page : frame()).locator(":is(textarea, [contenteditable]):focus").waitFor()
    // These keys go to whatever has the focus, which is why the cursor is awaited first. Going
    // back follows at once, to catch letters that are not saved yet.
    await page.keyboard.type("Hidden words")
    await backToList(page)
    await row(page, `Secret ${type}`).getByText("Hidden words").waitFor()
  }
  // The list must hold exactly these five notes, so this test has to run before the others store
  // theirs.
  const types = (await flow.device.notes().all()).map(({ type }) => type)
  expect(types.sort()).toEqual(["checklist", "code", "md", "rich", "text"])
  // "Secret" occurs in the titles and "Hidden" in the contents, so both parts of a note are
  // covered.
  for (const text of ["Secret", "Hidden"]) {
    expect(await flow.control("GET", `find?text=${text}`)).toMatchObject({ found: [] })
  }
})

test("a rich note from another client keeps everything through an edit, a change of type and a reload", async () => {
  const table = '<table><tr><td><span style="color: rgb(255, 0, 0)">red</span></td><td>cell</td></tr></table>'
  // Either part would be noticed if it ran: one empties the page, the other closes it.
  const attack = '<img src="https://example.test/x.png" onerror="document.body.remove()"><script>close()</script>'
  // Double blanks and an empty paragraph are easily lost when HTML is parsed and written again.
  // The plain last paragraph gives the typing a place with no formatting of its own.
  const html = `<p><b>Bold</b> two  blanks</p><p><br></p><ul><li>item</li></ul>${table}<p>${attack}</p>${FORMATS.join("")}<p>end</p>`
  const uuid = await storeNote(flow.device, "Rich", html, "rich")
  await row(page, "Rich").tap()
  await typeAtEnd(page, "x")
  await frame().getByRole("button", { name: "Italic" }).tap()
  await page.keyboard.type("y")
  await chooseInNote(page, "Type", "Rich text")
  await page.getByTestId("fullScreenLoadingModal").waitFor({ state: "hidden" })
  // The reload discards the editor's state, so the next letter is added to what was stored.
  await page.reload()
  await typeAtEnd(page, "z")

  // "x" was typed plain and "y" after switching to italics; "z" continues the italics after the
  // reload. Once it is stored, a single read is enough for the checks below.
  await saved(uuid).toContain("<p>endx<em>yz</em></p>")
  const content = await storedText(flow.device, uuid)
  // The editor writes its own form of the markup: `<b>` becomes `<strong>`, and the text of a list
  // item gets a paragraph.
  expect(content).toContain("<p><strong>Bold</strong> two  blanks</p><p><br></p><ul><li><p>item</p></li></ul><table")
  expect(content).toMatch(/<span style="color: rgb\(255, 0, 0\);?">red<\/span><\/p><\/td><td[^>]*><p>cell/)
  expect(content).not.toMatch(/onerror|script/)
  // The comparison is literal, so an entry in `FORMATS` must be spelled exactly as the editor
  // writes it.
  for (const format of FORMATS) expect(content).toContain(format)
})

test("text from web pages and word processors keeps its structure and emphasis, but not its looks", async () => {
  const looks = "color: black; background: white; font: 11pt Calibri"
  // Word processors copy a list item as a paragraph, with its depth in `mso-list` and its marker
  // as text. The editor has to rebuild the list from these: "o" at level 2 puts Cake in a list
  // inside Food, and "1." starts a numbered list after Drinks.
  const item = (marker: string, level: number, text: string) =>
    `<p class="MsoListParagraph" style="${looks}; mso-list: l0 level${level} lfo1"><![if !supportLists]><span
      style="font-family: Symbol"><span style="mso-list: Ignore">${marker}<span>&nbsp; </span></span></span><![endif]>${text}<o:p></o:p></p>`
  // The emphasis on "guests" exists only as a font weight among the looks, and must come out as
  // `<strong>` while the rest is dropped.
  const copied = `<h2 style="${looks}">Party</h2>
    <p style="${looks}">10<sup>6</sup> <span style="${looks}; font-weight: 700">guests</span></p>
    ${item("·", 1, "Food")}${item("o", 2, "Cake")}${item("·", 1, "Drinks")}${item("1.", 1, "Eat")}
    <ul><li><input type="checkbox" checked> Invite</li></ul>`
  const uuid = await storeNote(flow.device, "Invitation", "<p>one</p>", "rich")
  await row(page, "Invitation").tap()
  await typeAtEnd(page, "\n")
  // A paste event made by a script inserts nothing by itself, so the text appears only if the
  // editor handles the event.
  await editor(page).evaluate((field, html) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData("text/html", html)
    field.dispatchEvent(new ClipboardEvent("paste", { clipboardData, bubbles: true, cancelable: true }))
  }, copied)
  // Shows that the cursor ends up behind the pasted text: the last item becomes "Invite!".
  await page.keyboard.type("!")
  await saved(uuid).toBe(
    "<p>one</p><h2>Party</h2><p>10<sup>6</sup> <strong>guests</strong></p>" +
      "<ul><li><p>Food</p><ul><li><p>Cake</p></li></ul></li><li><p>Drinks</p></li></ul><ol><li><p>Eat</p></li></ol>" +
      '<ul data-type="taskList"><li data-checked="true" data-type="taskItem"><label><input type="checkbox" ' +
      'checked="checked"><span></span></label><div><p>Invite!</p></div></li></ul>'
  )
})

test("words typed after adding a link stand behind it, and the link opens outside", async () => {
  const uuid = await storeNote(flow.device, "Links", "<p>one</p>", "rich")
  await row(page, "Links").tap()
  await typeAtEnd(page, "")
  await page.keyboard.press("Control+A")
  await frame().getByRole("button", { name: "Link" }).tap()
  // The line break confirms the address, and the rest goes into the note. " two" must end up
  // outside the link, although the cursor was at its edge.
  await page.keyboard.type("http://example.test/\n two")
  await saved(uuid).toMatch(/^<p><a [^>]*href="http:\/\/example.test\/">one<\/a> two<\/p>$/)

  // Set on the context, because the link opens in a new page that a route on `page` would not
  // cover.
  await flow.context.route("http://example.test/", route => route.fulfill({ body: "" }))
  const [outside] = await Promise.all([flow.context.waitForEvent("page"), frame().getByRole("link").tap()])
  await outside.close()
})

test("an open rich note takes an edit from elsewhere without moving the cursor", async () => {
  const uuid = await storeNote(flow.device, "Shared thoughts", "<p>one</p>", "rich")
  await row(page, "Shared thoughts").tap()
  await typeAtEnd(page, "")
  // Puts the cursor between "n" and "e", so "!" gives "on!e" if it stays there while a heading is
  // inserted above.
  await page.keyboard.press("ArrowLeft")
  await flow.device.notes().edit({ uuid, content: "<h1>zero</h1><p>one</p>", type: "rich" })
  // Typing before the other edit is shown would not test whether the cursor survives it.
  await editor(page).getByText("zero").waitFor()
  await page.keyboard.type("!")
  await saved(uuid).toBe("<h1>zero</h1><p>on!e</p>")
})

test("a checklist is edited with keys, with a keyboard that sends none, and by pasting", async () => {
  const uuid = await storeNote(flow.device, "Shopping", "", "checklist")
  await row(page, "Shopping").tap()
  await fields().tap()
  await page.keyboard.type("a < b & c\nx")
  // The first press deletes "x". The second finds the row empty and removes it, which puts the
  // cursor back behind "c" for the "!".
  for (const _ of ["the letter", "the row"]) await page.keyboard.press("Backspace")
  await page.keyboard.type("!\n")
  await expect.poll(() => fields().count()).toBe(2)
  // Deletes without a key event, as some on-screen keyboards do. The empty second row must go this
  // way too.
  await page.evaluate(() => document.execCommand("delete"))
  await expect.poll(() => fields().count()).toBe(1)
  // Inserted text sends no key events either. The line break opens a row, and the one inside
  // "two\nthree" splits the text into two.
  await page.keyboard.insertText("\n")
  await page.keyboard.insertText("two\nthree")
  await page.keyboard.type("!")
  await page.getByRole("checkbox").first().tap()

  const unchecked = ["two", "three!"].map(text => `<ul data-checked="false"><li>${text}</li></ul>`)
  // Each row is stored as a list of its own, with `<` and `&` escaped.
  await saved(uuid).toBe(`<ul data-checked="true"><li>a &lt; b &amp; c!</li></ul>${unchecked.join("")}`)
  await page.reload()
  await page.getByRole("checkbox", { name: "a < b & c!", checked: true }).waitFor()
  expect(await fields().last().inputValue()).toBe("three!")
})

test("a Markdown preview draws tables, opens links outside and loads no picture", async () => {
  const markdown = "a|b\n-|-\n1|2\n\n[site](https://example.test/page) ![](https://example.test/spy.png)"
  await storeNote(flow.device, "Readme", markdown, "md")
  const requested: string[] = []
  // In place before the note opens, so that a request for the picture would be recorded from the
  // start.
  await flow.context.route("https://example.test/**", route => {
    requested.push(route.request().url())
    return route.fulfill({ body: "" })
  })
  await row(page, "Readme").tap()
  // The colours come with the programming languages, which are loaded later than the text.
  await frame().locator(".tok-link").first().waitFor()
  await chooseInNote(page, "Preview")
  await frame().getByRole("cell", { name: "2" }).waitFor()
  const [outside] = await Promise.all([
    flow.context.waitForEvent("page"),
    frame().getByRole("link", { name: "site" }).tap()
  ])
  // The one address comes from tapping the link. A loaded picture would have added a second.
  await expect.poll(() => requested).toEqual(["https://example.test/page"])
  await outside.close()
})
