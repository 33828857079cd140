/*
 * Checks the event list and the contacts tabs of the settings. Other devices and users create the
 * data through the SDK, and the app must then show it in the right order, count it and filter it.
 * Both tests use the same signed-in user.
 */
import { afterAll, beforeAll, expect, test } from "vitest"
import { elsewhere, PASSWORD } from "../people"
import { openSettings, type SettingsFlow } from "./openSettings"

let flow: SettingsFlow

beforeAll(async () => (flow = await openSettings()))
afterAll(() => flow.close())

test("events are listed newest first with readable names, and a press shows the whole sentence", async () => {
  const { page, device } = flow
  const file = await flow.upload("draft.txt", "Hello")
  await device.cloud().renameFile({ uuid: file.uuid, name: "final.txt", metadata: file })
  await device.cloud().trashFile(file)
  await device.cloud().restoreFile(file)
  // A further sign-in to the same account adds the newest event, "Logged in".
  await elsewhere(flow, { email: device.config.email, password: PASSWORD })

  await flow.open("Events")
  const rows = page.getByTestId("settings.events.item")
  // Takes the first line of the four newest rows, which leaves out the rest of each row and older
  // events such as the upload.
  const sentences = async () => (await rows.allInnerTexts()).slice(0, 4).map(text => text.split("\n")[0])
  await expect
    .poll(sentences)
    .toEqual(["Logged in", "final.txt restored", "final.txt moved to trash", "draft.txt renamed to final.txt"])
  // Row 3 is the oldest of the four, the rename.
  await rows.nth(3).tap()
  await page.getByRole("alertdialog", { name: "Event" }).getByText("draft.txt renamed to final.txt").waitFor()
  await flow.answer("Event")
})

test("each contacts tab depends on its own list only, and switching tabs sends no request", async () => {
  const { page, text, device } = flow
  const tab = (name: string) => page.getByRole("tab", { name: new RegExp(`^${name}`) })
  // The menu buttons have test IDs with the same beginning. Without the exclusion, each person
  // with a menu would be counted twice.
  const people = page.getByTestId(/^contacts\.item\.(?!menu)/)
  const senders = await Promise.all(Array.from({ length: 11 }, () => elsewhere(flow)))
  for (const sender of senders) await sender.contacts().sendRequest({ email: device.config.email })
  const { email } = senders[0]!.config
  // The blocked list fails throughout the test, and only its own tab may show the error.
  await flow.refuse("contacts/blocked", "Not now.", 0)

  await flow.open("Contacts")
  // Eleven requests are waiting, but the number in the tab's name goes no higher than 9.
  await page.getByRole("tab", { name: "Requests 9" }).tap()
  await page.getByTestId(`contacts.item.menu.${email}`).tap()
  await page.getByRole("menuitem", { name: "Accept" }).tap()
  await page.getByTestId(`contacts.item.${email}`).waitFor({ state: "detached" })
  await flow.idle()

  // Taken after the acceptance has settled. The same number at the end proves that no tab sent a
  // request.
  const requestCount = (await flow.sent("contacts*")).length
  await tab("Blocked").tap()
  await text("There was an error loading your contacts, please try again later").waitFor()
  await tab("Offline").tap()
  await text("No offline contacts found").waitFor()
  // Accepting one of the eleven requests made one contact, which belongs in both lists.
  for (const name of ["Online", "All"]) {
    await tab(name).tap()
    await expect.poll(() => people.count()).toBe(1)
  }
  expect(await flow.sent("contacts*")).toHaveLength(requestCount)

  await page.getByRole("button", { name: /^Search/ }).tap()
  await page.getByRole("textbox").fill("nobody")
  await text("No contacts found for this search").waitFor()
  // The capital letters show that the search ignores case, and eight characters that a part of the
  // address is enough.
  await page.getByRole("textbox").fill(email.slice(0, 8).toUpperCase())
  await expect.poll(() => people.count()).toBe(1)
})
