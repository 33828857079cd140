/*
 * These tests edit text files in the app and check what the platform holds afterwards. Usually a
 * file is stored from the other device, opened from a list, changed with typeAtEnd and saved, and
 * storedText then reads it back through that device, past the app's cache. Some tests interrupt
 * this path with faults, a dead worker, a lost network or a changed password. The page is shared,
 * so each test has to undo what would disturb the next, such as the colour scheme.
 */
import { readFile } from "node:fs/promises"
import { afterAll, afterEach, beforeAll, expect, test } from "vitest"
import { setAppVisible } from "../gallery/helpers"
import { elsewhere } from "../people"
import { storedFilePaths } from "../storedFilePaths"
import { type ItemsFlow, openItems } from "./openItems"

let flow: ItemsFlow
beforeAll(async () => (flow = await openItems()))
afterAll(() => flow.close())
// Faults stay in force on the platform, so a test that fails halfway would otherwise pass its
// outage on to the next one.
afterEach(() => flow.control("DELETE", "faults"))

const editor = () => flow.page.frameLocator("iframe").locator(".cm-content")
const saveButton = () => flow.page.getByTestId("texteditor.save_button")

async function open(name: string, list?: string): Promise<void> {
  await flow.showList(list)
  await flow.row(name).tap()
  await editor().waitFor()
}

/**
 * Pressing a key on the editor also focuses it, and the keyboard input that follows goes to
 * whatever has the focus.
 */
async function typeAtEnd(text: string): Promise<void> {
  await editor().press("Control+End")
  await flow.page.keyboard.type(text)
}

/**
 * For saves that succeed only: after a failed one the address stays the same and the wait would
 * time out. The address must be read before the tap, or it could already be the new one.
 */
async function save(): Promise<void> {
  const address = flow.page.url()
  await saveButton().tap()
  // A successful save changes the URL, because the route then holds the new version.
  await flow.page.waitForURL(url => url.href !== address)
  await flow.page.locator("[data-testid='texteditor.save_button']:disabled:not([inert] *)").waitFor()
}

/**
 * Returns undefined if the base folder has no file of that name. Decoding a Buffer keeps a byte
 * order mark, so callers can check for it.
 */
async function storedText(name: string): Promise<string | undefined> {
  const file = (await flow.storedFiles()).find(file => file.name === name)
  return file && (await flow.read(file)).toString()
}

const temporaryFiles = async () => (await storedFilePaths(flow.page)).filter(path => path.includes("temporary"))

test("awkward names survive a reload, and no address or request shows a name or a key", async () => {
  const { page, context, store } = flow
  const addresses: string[] = []
  // Stream URLs are left out, because they are served inside the browser and never reach a server.
  context.on("request", request => !request.url().includes("/stream?") && addresses.push(request.url()))
  // The first two names contain percent sequences. Decoding once too often would turn "50%25.txt"
  // into "50%.txt", and the heading would not match.
  for (const name of ["50%25.txt", "a%22b.txt", "é #&?.md"]) {
    const { key } = await store(name, `Inside ${name}`)
    await open(name)
    await page.reload()
    await page.getByRole("heading", { name }).waitFor()
    await editor().getByText(`Inside ${name}`).waitFor()
    const seen = [page.url(), ...addresses].join(" ")
    // The name is looked for as it is and percent-encoded, so "50%25.txt" also as "50%2525.txt".
    for (const secret of [key, name, encodeURIComponent(name)]) expect(seen).not.toContain(secret)
  }
})

test("saving changes the typed letter and nothing else, whatever the colour scheme does meanwhile", async () => {
  const { page, store } = flow
  // A byte order mark and Windows line ends are easily lost when an editor rebuilds the text. Here
  // only the "x" may be added.
  await store("windows.txt", "\uFEFFone\r\ntwo\r\n")
  await open("windows.txt")
  expect(await saveButton().isDisabled()).toBe(true)
  await typeAtEnd("x")
  await page.emulateMedia({ colorScheme: "dark" })
  // The new scheme must have reached the editor before the save, or the test would not cover a
  // change with unsaved text.
  await page.frameLocator("iframe").locator("body.dark").waitFor()
  await save()
  expect(await storedText("windows.txt")).toBe("\uFEFFone\r\ntwo\r\nx")
  await page.getByText("Saved successfully").waitFor()
  await page.emulateMedia({ colorScheme: "light" })
})

test("leaving with unsaved text asks first, whichever way the user leaves", async () => {
  const { page, store, button, row } = flow
  await store("poem.txt", "Roses")
  await open("poem.txt")
  await typeAtEnd(" are red")
  const question = page.getByRole("alertdialog", { name: "Unsaved changes" })
  const ways = { arrow: () => button("Back").tap(), browser: () => page.goBack() }
  for (const leave of Object.values(ways)) {
    await leave()
    await question.getByRole("button", { name: "Cancel" }).tap()
    await question.waitFor({ state: "detached" })
    await editor().getByText("Roses are red").waitFor()
  }
  // The listener comes before the close, which makes the browser ask. Dismissing that dialog keeps
  // the page open for the steps below.
  const warning = page.waitForEvent("dialog")
  const closing = page.close({ runBeforeUnload: true })
  expect((await warning).type()).toBe("beforeunload")
  await (await warning).dismiss()
  await closing

  await page.goBack()
  await question.getByRole("button", { name: "OK" }).tap()
  await row("poem.txt").waitFor()
  await row("poem.txt").tap()
  // An exact match, because "Roses" alone would also be found in the discarded "Roses are red".
  await editor().getByText("Roses", { exact: true }).waitFor()
  // Nothing was typed this time, so going back must reach the list without a question.
  await page.goBack()
  await row("poem.txt").waitFor()
})

test("a file that is not UTF-8 is read-only and is shared with its original bytes", async () => {
  const { page, store, button } = flow
  // In Latin-1 this is 5 bytes, and the byte 0xFC for "ü" cannot occur in UTF-8. Sharing the
  // decoded text would give 7 bytes instead.
  const bytes = Buffer.from("Grüße", "latin1")
  await store("latin.txt", bytes)
  await open("latin.txt")
  await editor().getByText("Grüße").waitFor()
  await page.getByText("Read-only").waitFor()
  expect(await editor().getAttribute("contenteditable")).toBe("false")

  const download = page.waitForEvent("download")
  await button("Share").tap()
  expect(await readFile(await (await download).path())).toEqual(bytes)
  // The temporary copy may be removed a little after the download, hence the poll.
  await expect.poll(temporaryFiles).toEqual([])
})

test("a file in the trash and one that somebody else shares are read-only", async () => {
  await flow.device.cloud().trashFile(await flow.store("binned.txt", "old"))
  const friend = await elsewhere(flow)
  const source = new Blob(["theirs"]).stream()
  const file = await friend
    .cloud()
    .uploadLocalFileStream({ source, parent: friend.config.baseFolderUUID, name: "given.txt" })
  const { email } = flow.device.config
  await friend.cloud().shareItemsToUser({ files: [{ ...file, metadata: file }], directories: [], email })

  for (const [name, list] of Object.entries({ "binned.txt": "/home/trash", "given.txt": "/home/sharedIn/shared-in" })) {
    await open(name, list)
    expect(await editor().getAttribute("contenteditable"), name).toBe("false")
  }
})

test("after two saves, a reload and the list have the second version, still as a favourite", async () => {
  const { page, device, store, control, choose, button, names, storedFiles } = flow
  await device.cloud().favoriteFile({ uuid: (await store("diary.txt", "Monday")).uuid, favorite: true })
  await open("diary.txt")
  // The second save has to build on the version that the first one created, not on the one that
  // was opened.
  for (const text of [" Tuesday", " Wednesday"]) {
    await typeAtEnd(text)
    await save()
  }
  const savedAddress = page.url()

  // Block folder listings, so that the cached list must be correct without a refetch.
  await control("POST", "faults", { path: "dir/content", times: 0, do: { drop: true } })
  // Goes back inside the running app, because showList would load it anew and drop the cached list
  // that is tested here.
  await button("Back").tap()
  await choose("diary.txt", "Rename")
  await page.getByRole("textbox").fill("journal")
  await button("OK").tap()
  // Exactly one entry may remain, neither the old name beside the new one nor one row for each
  // version.
  await expect.poll(async () => (await names()).filter(name => /diary|journal/.test(name))).toEqual(["journal.txt"])
  // Without entries, choose just opens the menu.
  await choose("journal.txt")
  await page.getByRole("menu").locator("[aria-checked=true]", { hasText: "Favorite" }).waitFor()
  await control("DELETE", "faults")
  expect(await storedText("journal.txt")).toBe("Monday Tuesday Wednesday")
  expect((await storedFiles()).find(({ name }) => name === "journal.txt")?.favorited).toBe(true)

  // The address was taken before the renaming and must still lead to the second save's text.
  await page.goto(savedAddress)
  await editor().getByText("Monday Tuesday Wednesday").waitFor()
})

test("when the worker dies or the network drops during a save, a notice is shown and the next save works", async () => {
  const { page, context, store, control } = flow
  await store("draft.txt", "Dear")
  await open("draft.txt")
  await typeAtEnd(" Ada")

  const failures = {
    "There was an error, please try again later": flow.killWorker,
    "You are currently offline.": () => context.setOffline(true)
  }
  const uploads = () => flow.requestCount("file/upload/chunk")
  // Dropped uploads keep the save unfinished, so that each failure below can strike in the middle
  // of it.
  await control("POST", "faults", { path: "file/upload/chunk", times: 0, do: { drop: true } })
  for (const [notice, fail] of Object.entries(failures)) {
    const before = await uploads()
    await saveButton().tap()
    // A request beyond the earlier count shows that this save has reached the upload. The second
    // round also shows that a new worker has replaced the dead one.
    await expect.poll(uploads, { timeout: 60_000 }).toBeGreaterThan(before)
    await fail()
    await page.getByText(notice).first().waitFor()
  }
  await control("DELETE", "faults")
  // The wait for the HEAD response is set up before the network returns, so that a quick first
  // probe is not missed.
  const probed = page.waitForResponse(response => response.request().method() === "HEAD")
  await context.setOffline(false)
  await probed
  await page.getByText("You are currently offline.").waitFor({ state: "hidden" })

  await save()
  expect(await storedText("draft.txt")).toBe("Dear Ada")
  expect(await temporaryFiles()).toEqual([])
})

test("a file that is opened from the list of shared items is saved into its own folder", async () => {
  const { device, store } = flow
  const file = await store("shared.txt", "Hello")
  const { email } = (await elsewhere(flow)).config
  await device.cloud().shareItemsToUser({ files: [{ ...file, metadata: file }], directories: [], email })
  await open("shared.txt", "/home/sharedOut/shared-out")
  await typeAtEnd(" again")
  await save()
  // storedText looks in the base folder, where the file came from. A version saved elsewhere would
  // leave "Hello" here.
  expect(await storedText("shared.txt")).toBe("Hello again")
})

test("after a new password elsewhere, the proposal to sign out names the unsaved file", async () => {
  const { page, store, control, device } = flow
  await store("letter.txt", "Dear")
  await open("letter.txt")
  await typeAtEnd(" Bob")
  await control("POST", "keys/revoke", { email: device.config.email })
  // The app refetches when the user returns to it, and so learns of the new password.
  await setAppVisible(page, false)
  await setAppVisible(page, true)
  await page.getByRole("alertdialog", { name: "Logout" }).getByText("will be lost: letter.txt").waitFor()
})
