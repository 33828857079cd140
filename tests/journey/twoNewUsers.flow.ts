/*
 * Takes two fresh accounts in two browsers through contacts, files, chat, notes, music and the PIN
 * lock, then signs the first one out and searches its browser for what was entered there. The
 * steps share `ada` and `bob` and build on each other: sharing needs the accepted contact, chat
 * and music need the uploaded files, and the closing checks need music that still plays. Steps
 * move by the tab bar, so a step that ends on a deeper screen has to go back to a tab before the
 * next one starts.
 */
import { readFile } from "node:fs/promises"
import type { Page } from "playwright-core"
import { afterAll, beforeAll, expect, test } from "vitest"
import { untilConnected } from "../chats/openChats"
import { type Flow, openApp, openSecondBrowser } from "../flow"
import { setAppVisible } from "../gallery/helpers"
import { samplePicture, sampleVideo } from "../gallery/sampleMedia"
import { answer, backToList, choose, chooseInNote, editor, row, typeAtEnd } from "../notes/openNotes"
import { type Credentials, signIn } from "../people"
import { mp3 } from "../player/audioFiles"
import { observeMusic } from "../player/openPlayer"
import { storedFilePaths } from "../storedFilePaths"
import { findTraces, hasDatabaseRows } from "./findTraces"

const ADA = { email: "ada@example.test", password: "Analytical-Engine!1" }
const BOB = { email: "bob@example.test", password: "Difference-Engine!2" }
const PIN = "40817263"
/**
 * These names and the texts below are also what the search looks for, by plain substring. Each
 * must be distinctive enough not to occur in the app's own wording, or the search after the
 * sign-out would report it.
 */
const FILES = { text: "Itinerary.txt", picture: "Harbour.png", track: "Nocturne.mp3", video: "Ferry.webm" }
const TEXTS = {
  uploaded: "Friday: night train",
  typed: " to Lisbon",
  message: "The view from our room",
  noteTitle: "Packing list",
  note: "Passports and sunscreen",
  playlist: "Road trip",
  trackTitle: "Evening Tide"
}

let ada: Flow
let bob: Flow

// An init script runs only in documents loaded after it was added, hence the reload before
// anything plays.
beforeAll(async () => {
  ada = await openApp()
  bob = await openSecondBrowser(ada)
  await ada.context.addInitScript(observeMusic)
  await ada.page.reload()
})
afterAll(async () => {
  await bob.close()
  await ada.close()
})

test(
  "two new users work together in every tab, and signing out leaves nothing behind",
  { timeout: 480_000 },
  async () => {
    const { page } = ada
    // The results keep the order of the calls, so the first key is Ada's. Bob's is dropped,
    // because his browser is not searched.
    const [masterKey] = await Promise.all([createAccount(ada, ADA), createAccount(bob, BOB)])
    await becomeContacts()
    await uploadFiles(page)
    await editTextFile(page)
    await sendPictureInChat()
    await shareNote()
    await playMusicThenVideo(page)
    await switchOnLock(page)

    // The spread merges both objects by key. Their keys differ; a key used in both would silently
    // drop the file's name from the search. Bob's password is left out because it is not entered
    // in Ada's browser.
    const secrets = [masterKey, PIN, ADA.email, ADA.password, BOB.email, ...Object.values({ ...FILES, ...TEXTS })]
    await backToTabs(page)
    await openSettings(page)
    await page.getByTestId("settings.account").tap()
    // The search must find the account while it is signed in, or finding nothing afterwards would prove nothing.
    const before = await findTraces(page, secrets)
    // A place without a hit has no entry in the result, so each of these checks also fails, on
    // `undefined`, if the search found nothing there.
    expect(before.page).toContain(ADA.email)
    expect(before.store).toContain(masterKey)
    expect(before.files).toContain(TEXTS.trackTitle)
    expect(await hasDatabaseRows(page)).toBe(true)
    expect(await isSounding(page)).toBe(true)

    await page.getByTestId("settings.account.logout").tap()
    await answer(page)
    await page.getByTestId("login_button").waitFor()
    await untilIdle(page)
    // Places without hits are left out, so a clean browser gives an empty object. A leftover would
    // show up as, for example, `{ files: ["Evening Tide"] }`.
    expect(await findTraces(page, secrets)).toEqual({})
    expect(await hasDatabaseRows(page)).toBe(false)
    expect(await isSounding(page)).toBe(false)
    // The pixels of a thumbnail contain none of the secrets as text, so the search above could
    // miss it. The paths reveal such files.
    expect((await storedFilePaths(page)).filter(path => /thumbnail|trackPlayer|temporary/i.test(path))).toEqual([])
  }
)

/** Registers, signs in and follows the reminder to export the master key, which it returns. */
async function createAccount(flow: Flow, user: Credentials): Promise<string> {
  const { page } = flow
  await page.getByTestId("signup_button").tap()
  // The two passes fill four fields, as the address and the password are each asked for twice.
  for (const verb of ["Enter", "Confirm"]) {
    await page.getByPlaceholder(`${verb} your email address`).fill(user.email)
    await page.getByPlaceholder(`${verb} your password`).fill(user.password)
  }
  await button(page, "Create account").tap()
  await page.getByText("Registration successful!").waitFor()
  await signIn(flow, user)

  // The wait for the download starts before the tap, because an event that fires before anyone
  // listens is lost.
  const [download] = await Promise.all([page.waitForEvent("download"), button(page, "Export").tap()])
  await untilConnected(flow, user)
  const exported = await readFile(await download.path(), "utf8")
  // Takes the run of at least 32 lower-case hex digits that stands directly before an `@`, without
  // the `@`. An export without such a run throws here.
  return /([\da-f]{32,})@/.exec(exported)![1]!
}

async function becomeContacts(): Promise<void> {
  await openSettings(ada.page, "Contacts")
  await button(ada.page, "Send contact request").tap()
  await answer(ada.page, BOB.email)
  await ada.page.getByText(`Contact request sent to ${BOB.email}`).waitFor()

  await openSettings(bob.page, "Contacts")
  // The tab carries the number of requests, so this tap waits until Ada's request has arrived.
  await bob.page.getByRole("tab", { name: "Requests 1" }).tap()
  await bob.page.getByTestId(`contacts.item.menu.${ADA.email}`).tap()
  await choose(bob.page, "Accept")
  // An accepted request leaves this list, which shows that the tap took effect.
  await bob.page.getByTestId(`contacts.item.${ADA.email}`).waitFor({ state: "detached" })
  await untilIdle(bob.page)
  await Promise.all([backToTabs(ada.page), backToTabs(bob.page)])
}

async function uploadFiles(page: Page): Promise<void> {
  const contents = {
    [FILES.text]: Buffer.from(TEXTS.uploaded),
    [FILES.picture]: await samplePicture(1200, 800),
    [FILES.track]: mp3({ title: TEXTS.trackTitle }),
    [FILES.video]: sampleVideo(60)
  }
  await openTab(page, "Drive")
  await page.getByTestId("drive.header.rightView.plus").tap()
  const [chooser] = await Promise.all([page.waitForEvent("filechooser"), page.getByText("Upload files").tap()])
  // The empty type leaves the app with the name and the bytes to tell what kind of file it gets.
  await chooser.setFiles(Object.entries(contents).map(([name, buffer]) => ({ name, buffer, mimeType: "" })))
  // The number must match the entries of `contents`.
  await page.getByText("4 items uploaded").waitFor()
}

async function editTextFile(page: Page): Promise<void> {
  await driveRow(page, FILES.text).tap()
  await editor(page).getByText(TEXTS.uploaded).waitFor()
  await typeAtEnd(page, TEXTS.typed)
  await page.getByTestId("texteditor.save_button").tap()
  await page.getByText("Saved successfully").waitFor()
  await backToTabs(page)

  // Opening the file again shows what was saved, which must now read "Friday: night train to
  // Lisbon".
  await driveRow(page, FILES.text).tap()
  await editor(page)
    .getByText(TEXTS.uploaded + TEXTS.typed)
    .waitFor()
  await backToTabs(page)
}

async function sendPictureInChat(): Promise<void> {
  const { page } = ada
  const field = page.getByPlaceholder("Type a message")
  await openTab(page, "Chats")
  await button(page, "Select contacts").tap()
  await pickBob(page)
  await field.fill(TEXTS.message)
  await page.getByTestId("chat.input.attach").tap()
  await choose(page, "Add drive items")
  await page.getByTestId(`selectDriveItems.item.leftView.${FILES.picture}`).tap()
  await page.getByTestId("selectDriveItems.toolbar.submit").tap()
  // The attachment arrives in the field as a link. Sending before that would post the message
  // without the picture.
  await expect.poll(() => field.inputValue()).toContain("https://")
  await button(page, "Send").tap()

  await openTab(bob.page, "Chats")
  await bob.page.getByTestId("chats.item").filter({ hasText: TEXTS.message }).tap()
  await bob.page.getByTestId("chat.message").getByRole("button", { name: FILES.picture }).last().tap()
  const picture = bob.page.getByTestId("gallery.image").locator("img")
  // The width is 0 until the picture has loaded, so it is polled. 1200 is the width of the
  // uploaded picture, which a smaller preview would not have.
  await expect.poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(1200)
  await closeGallery(bob.page)
  await Promise.all([backToTabs(page), backToTabs(bob.page)])
}

async function shareNote(): Promise<void> {
  const { page } = ada
  await openTab(page, "Notes")
  await button(page, "Create note").tap()
  await choose(page, "Text")
  await answer(page, TEXTS.noteTitle)
  await untilIdle(page)
  await typeAtEnd(page, TEXTS.note)
  await backToList(page)
  await row(page, TEXTS.noteTitle).getByText(TEXTS.note).tap()
  await chooseInNote(page, "Participants")
  await page.getByTestId("notes.participants.add").tap()
  await pickBob(page)
  await page.getByText("1 participant").waitFor()
  await untilIdle(page)
  await backToTabs(page)

  // Bob stays on the open note, as no later step needs his tab bar.
  await openTab(bob.page, "Notes")
  await row(bob.page, TEXTS.noteTitle).tap()
  await editor(bob.page).getByText(TEXTS.note).waitFor()
}

/** Leaves the music playing, so that the sign-out has to end it. */
async function playMusicThenVideo(page: Page): Promise<void> {
  await openTab(page, "Home")
  await button(page, "Playlists").tap()
  await button(page, "Create playlist").tap()
  await answer(page, TEXTS.playlist)
  await page.getByTestId(`trackPlayer.playlist.${TEXTS.playlist}`).tap()
  await button(page, "Add to playlist").tap()
  await page.getByTestId(`selectDriveItems.item.leftView.${FILES.track}`).tap()
  await page.getByTestId("selectDriveItems.toolbar.submit").tap()
  await page.getByTestId(`trackPlayer.track.${FILES.track}`).tap()
  await expect.poll(() => page.evaluate(() => window.music.heard)).toEqual([TEXTS.trackTitle])
  // Loop the track, because it is short and must not end by itself on a slow machine.
  await page.evaluate(() => (window.music.element!.loop = true))
  await backToTabs(page)

  await openTab(page, "Drive")
  // Checked before the video opens, so that the silence afterwards can be put down to the video.
  expect(await isSounding(page)).toBe(true)
  await driveRow(page, FILES.video).tap()
  const video = page.getByTestId("gallery").locator("video")
  await expect.poll(() => video.evaluate((element: HTMLVideoElement) => element.currentTime)).toBeGreaterThan(0)
  expect(await isSounding(page)).toBe(false)
  await closeGallery(page)
  // The video leaves the music paused. It is started again because the test expects it to sound
  // right up to the sign-out.
  await page.getByTestId("trackPlayer.bottom").filter({ visible: true }).getByRole("button", { name: "Play" }).tap()
  await expect.poll(() => isSounding(page)).toBe(true)
}

async function switchOnLock(page: Page): Promise<void> {
  // Each dialog must be gone before the next step, since the same PIN is asked for three times: to
  // set it, to confirm it and to unlock.
  const enterPin = async (title: string) => {
    const dialog = page.getByRole("alertdialog", { name: title })
    await dialog.locator("input").fill(PIN)
    await dialog.getByRole("button", { name: "OK" }).tap()
    await dialog.waitFor({ state: "detached" })
  }
  await openSettings(page, "Security", "Biometric authentication")
  await page.getByRole("switch", { name: "Biometric authentication" }).tap()
  await enterPin("Setup fallback PIN")
  await enterPin("Confirm fallback PIN")
  // With a delay of five minutes, hiding the app for a moment below would not bring up the lock.
  await button(page, "5 minutes").tap()
  await choose(page, "Immediately")
  await button(page, "Immediately").waitFor()

  await setAppVisible(page, false)
  await setAppVisible(page, true)
  await enterPin("Enter your PIN")
  await page.getByRole("button", { name: "Authenticate using your PIN" }).waitFor({ state: "detached" })
}

/**
 * An exact name keeps "Send" from also matching "Send contact request". Of several visible
 * matches, the last in document order is taken.
 */
const button = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true }).last()
const driveRow = (page: Page, name: string) => page.getByTestId(`drive.list.listItem.${name}`).filter({ visible: true })
/**
 * The search stays within the tab bar, because screens have tabs of their own, such as the one for
 * contact requests.
 */
const openTab = (page: Page, name: string) => page.getByTestId("screen.tabs").getByRole("tab", { name }).tap()
/**
 * Returns at once if no modal is attached, so it must follow something that shows the work has
 * begun.
 */
const untilIdle = (page: Page) => page.getByTestId("fullScreenLoadingModal").waitFor({ state: "detached" })
/**
 * False both when the music is paused and when there is no player element. Volume is not
 * considered.
 */
const isSounding = (page: Page) => page.evaluate(() => window.music.element?.paused === false)

/**
 * Needs the tab bar on screen. The titles are tapped in turn, each on the screen that the one
 * before opened; without titles, the settings themselves stay open.
 */
async function openSettings(page: Page, ...rows: string[]): Promise<void> {
  await openTab(page, "Home")
  await page.getByTestId("home.avatar").tap()
  for (const title of rows) await page.getByText(title, { exact: true }).filter({ visible: true }).last().tap()
}

async function pickBob(page: Page): Promise<void> {
  await page.getByTestId(`contacts.item.${BOB.email}`).tap()
  await button(page, "Done").tap()
}

async function closeGallery(page: Page): Promise<void> {
  await page.keyboard.press("Escape")
  await page.getByTestId("gallery").waitFor({ state: "detached" })
}

/** Goes back without a reload, which would clear the page's memory and so hide what a sign-out leaves there. */
async function backToTabs(page: Page): Promise<void> {
  // A Drive folder such as `/drive/abc` counts as a tab, but an open note such as `/notes/abc`
  // does not.
  const isTab = /^\/(home|drive(\/[\w-]+)?|notes|chats)$/
  // Waiting for the address to change keeps a slow step from being taken twice, which would
  // overshoot the tab. On a tab already, nothing happens.
  for (let url = page.url(); !isTab.test(new URL(url).pathname); url = page.url()) {
    await page.goBack()
    await page.waitForURL(next => next.href !== url)
  }
}
