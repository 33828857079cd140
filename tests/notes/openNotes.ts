import type { Locator, Page } from "playwright-core"
import { afterAll, afterEach } from "vitest"
import { type Flow, openApp, type Options } from "../flow"
import { type Credentials, elsewhere, register, signIn } from "../people"
import type { OrvexSDK } from "@/sdk"
import type { NoteType } from "@/worker/records"

export interface NotesFlow extends Flow {
  user: Credentials
  /** The same user on another device. */
  device: OrvexSDK
}

/** Opens the app as a new user and switches to the notes tab. */
export async function openNotes(options?: Options): Promise<NotesFlow> {
  const flow = await openApp(options)
  const user = await register(flow)
  const device = await elsewhere(flow, user)
  // Mark the keys as exported, so that the export reminder does not interrupt the test.
  await device.user().didExportMasterKeys()
  await signIn(flow, user)
  await flow.page.getByTestId("screen.tabs").getByRole("tab").nth(3).tap()
  return { ...flow, user, device }
}

/** Opens one app for all tests of a file. After each test, faults are removed and the app returns to the note list. */
export async function setUpNotesFlow(): Promise<NotesFlow> {
  const flow = await openNotes()
  afterEach(async () => {
    await flow.control("DELETE", "faults")
    await flow.page.goto(`${flow.address}/notes`)
  })
  afterAll(() => flow.close())
  return flow
}

export async function storeNote(sdk: OrvexSDK, title: string, content = "", type: NoteType = "text"): Promise<string> {
  const uuid = await sdk.notes().create({ title })
  await sdk.notes().edit({ uuid, content, type })
  return uuid
}

export const storedText = async (sdk: OrvexSDK, uuid: string): Promise<string> =>
  (await sdk.notes().content({ uuid })).content

/** Registers somebody and makes them a contact of `sdk`'s user. */
export async function newContact(flow: Flow, sdk: OrvexSDK) {
  const other = await elsewhere(flow)
  const { email } = other.config
  await sdk.contacts().sendRequest({ email })
  for (const request of await other.contacts().incomingRequests()) await other.contacts().acceptRequest(request)
  return other
}

export const row = (page: Page, title: string): Locator => page.getByTestId(`notes.list.item.${title}`)

/** The editable area of the text page or the rich page. */
export const editor = (page: Page): Locator => page.frameLocator("iframe").locator(".cm-content, .tiptap")

export const button = (page: Page, name: string): Locator =>
  page.getByRole("button", { name, exact: true }).filter({ visible: true })

/** Presses entries of the open menu, one level after the other. */
export async function choose(page: Page, ...path: string[]): Promise<void> {
  for (const title of path) await page.getByRole("menu").getByText(title, { exact: true }).tap()
  await page.getByRole("menu").waitFor({ state: "detached" })
}

/** Chooses entries in the open note's menu, whose button is disabled while the note is being saved or fetched. */
export async function chooseInNote(page: Page, ...path: string[]): Promise<void> {
  const menu = page.getByRole("menu")
  // Tap until the menu opens, because a fetch can disable the button just before the tap. The loop checks that the menu
  // is attached, since it is not visible in the first frame of its animation.
  while ((await menu.count()) === 0) {
    await page.getByTestId("notes.note.menu").tap()
    await menu.waitFor({ state: "attached", timeout: 3000 }).catch(() => {})
  }
  await choose(page, ...path)
}

/** Confirms the open dialog, after entering `text` if it asks for one. */
export async function answer(page: Page, text?: string): Promise<void> {
  const dialog = page.getByRole("alertdialog")
  if (text !== undefined) await dialog.getByRole("textbox").fill(text)
  await dialog.getByRole("button").last().tap()
}

export async function typeAtEnd(page: Page, text: string): Promise<void> {
  await editor(page).and(page.frameLocator("iframe").locator("[contenteditable=true]")).press("Control+End")
  await page.keyboard.type(text)
}

export async function backToList(page: Page): Promise<void> {
  await button(page, "Back").tap()
  await page.getByTestId("notes.note.menu").waitFor({ state: "detached" })
}
