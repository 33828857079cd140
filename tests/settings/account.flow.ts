/*
 * Checks the account screens of the settings in a browser, and compares what they show with what
 * the platform stores. The tests share one flow and depend on their order: the file uploaded in
 * the setup is measured first, must still be listed after a new sign-in, and is then deleted with
 * everything else. Later tests sign that user out and continue with new users. `flow.device`
 * reaches the first user's account without the app, to prepare or verify data.
 */
import { readFile } from "node:fs/promises"
import { afterAll, beforeAll, expect, test } from "vitest"
import { openSecondBrowser } from "../flow"
import { PASSWORD, register, registerAndSignIn, signIn, signOut } from "../people"
import { storedFilePaths } from "../storedFilePaths"
import { openSettings, type SettingsFlow } from "./openSettings"

let flow: SettingsFlow

beforeAll(async () => {
  flow = await openSettings()
  await flow.control("POST", "settings", { maxStorage: 10 * 1024 ** 2 })
  // 1.5 MiB of the 10 MiB limit gives the 15.00% that the first test expects.
  await flow.upload("kept.bin", new Uint8Array(1.5 * 1024 ** 2))
})
afterAll(() => flow.close())

/**
 * Lists what is left in the cache and the temporary folders. The tests poll it until it is empty,
 * because deletion may end after the visible result.
 */
const temporaryFiles = async () =>
  (await storedFilePaths(flow.page)).filter(path => /^\/cache\/|temporaryUploads|exportedFiles/.test(path))

test("the index shows the used storage, and keeps its rows when a refetch is refused", async () => {
  const { text, back } = flow
  await flow.open()
  await text("1.5 MiB used of 10 MiB (15.00%)").waitFor()
  await text("Appearance").tap()
  await text("Start screen").waitFor()
  // Refuses one request only. It is set while another screen is open, so it hits the refetch that
  // going back causes.
  await flow.refuse("user/account", "Not now.")
  await back()
  await text("Not now.").waitFor()
  expect(await text("1.5 MiB used of 10 MiB (15.00%)").isVisible()).toBe(true)
})

test("changing one personal field keeps the others, also when the refetch in between fails", async () => {
  const { page, text, answer, device } = flow
  // Sets two fields outside the app. Both must survive when the app later changes only one.
  await device.user().updatePersonalInformation({ firstName: "Ada", city: "London" })
  await flow.open("Account", "Personal information")
  await text("London").tap()
  await flow.refuse("user/account", "Try later.")
  // The spaces around the name must not be stored: the platform is expected to hold "Turin".
  await answer("Edit", { type: " Turin " })
  // The edit was saved but the refetch failed. If the next change were built on the account as
  // last fetched, it would bring "London" back.
  await text("Try later.").waitFor()

  await page.getByRole("button", { name: "Country" }).tap()
  await page.getByRole("menuitem", { name: "Zimbabwe" }).tap()
  const stored = async () => (await device.user().account()).personal
  await expect.poll(stored).toEqual({ firstName: "Ada", city: "Turin", country: "Zimbabwe" })
  await flow.idle()
  await text("Zimbabwe").waitFor()
  // Fields that were never set must not appear as a raw placeholder.
  expect(await page.getByText(/NONE|undefined/).count()).toBe(0)
})

test("an avatar up to the limit shows on the index and on home, and leaves no copy behind", async () => {
  const { page, text } = flow
  const picture = await readFile("assets/splash.png")
  // `Buffer.concat` fills the picture up to `size` with zeros. They follow the image data, so the
  // browser can still decode it.
  const choose = async (size: number) => {
    const chooser = page.waitForEvent("filechooser")
    await text("Change avatar").tap()
    await (await chooser).setFiles({ name: "me.png", mimeType: "image/png", buffer: Buffer.concat([picture], size) })
  }
  // `naturalWidth` stays 0 until an image is loaded and decoded, so a broken link does not count
  // as an avatar.
  const showsAvatar = (testID: string) =>
    page
      .getByTestId(testID)
      .locator("img[src*='/avatars/']")
      .evaluateAll(images => images.some(image => (image as HTMLImageElement).naturalWidth > 0))

  await flow.open("Account")
  // One byte more than the size that is accepted below, so the two choices enclose the limit
  // exactly.
  await choose(3_135_243)
  await text("The avatar image size exceeds the limit of 3 MiB.").waitFor()
  // The picture must be refused in the app, before anything is sent.
  expect(await flow.sent("user/avatar")).toEqual([])
  await choose(3_135_242)
  await page.locator("img[src*='/avatars/']").waitFor()
  await expect.poll(temporaryFiles).toEqual([])
  await flow.back()
  await expect.poll(() => showsAvatar("settings.account")).toBe(true)
  await flow.leave()
  await expect.poll(() => showsAvatar("home.avatar")).toBe(true)
})

test("the data export arrives as JSON and is then deleted", async () => {
  await flow.open("Account")
  const arrives = flow.page.waitForEvent("download")
  await flow.text("GDPR information").tap()
  const download = await arrives
  expect(download.suggestedFilename()).toMatch(/^GDPR_Information_.+@example\.test_\d{13}\.json$/)
  // Parsing first makes the test fail when the file is not valid JSON, even if it contains the
  // email address.
  expect(JSON.stringify(JSON.parse(await readFile(await download.path(), "utf8")))).toContain(flow.device.config.email)
  await expect.poll(temporaryFiles).toEqual([])
})

test("the start tab is kept until sign-out, and files still open after a change of email address", async () => {
  const { page, text, answer, address } = flow
  const email = "new@example.test"
  await flow.open("Account", "Email address")
  await answer("New email address", { type: email })
  await answer("Confirm new email address", { type: email })
  await answer("Your password", { type: PASSWORD })
  await text(email).waitFor()

  await flow.open("Appearance")
  await page.getByRole("button", { name: "Start screen" }).tap()
  await page.getByRole("menuitem", { name: "Notes" }).tap()
  await page.getByRole("menu").waitFor({ state: "detached" })
  await text("Notes").waitFor()
  // A full load of the root address shows that the choice was stored and decides which tab opens.
  await page.goto(address)
  await page.waitForURL("**/notes")

  await flow.open("Account", "Logout")
  // After Cancel the app is expected at the start tab again, with a single set of tabs and not a
  // second one on top.
  await answer("Logout", { press: "Cancel" })
  await page.waitForURL("**/notes")
  await expect.poll(() => page.getByTestId("screen.tabs").count()).toBe(1)

  await signOut(flow)
  await signIn(flow, { email, password: PASSWORD })
  // The user landed on Notes before signing out, so arriving at home proves that the choice was
  // dropped.
  await page.waitForURL("**/home")
  await page.getByRole("tab", { name: "Drive" }).tap()
  // The name can be read only if the keys still work after the new email address and a new
  // sign-in.
  await expect.poll(flow.names).toEqual(["kept.bin"])
})

test("everything is deleted only after both questions were confirmed", async () => {
  const { page, text, answer } = flow
  const title = "Delete all files and directories"
  await flow.open("Account", title)
  // Both questions have the same title. This confirms the first, and the next line cancels the
  // second.
  await answer(title)
  await answer(title, { press: "Cancel" })

  await text(title).tap()
  await answer(title)
  // Only the first question has been confirmed, so the file must still take up storage.
  expect((await flow.device.user().account()).storage).toBeGreaterThan(0)
  await answer(title)
  await page.getByRole("button", { name: `${title} 0 Bytes` }).waitFor()
  await flow.leave()
  await page.getByRole("tab", { name: "Drive" }).tap()
  await expect.poll(flow.names).toEqual([])
})

test("a user whose account could never be fetched can still sign out", async () => {
  const { page, text, answer } = flow
  await signOut(flow)
  // A count of 0 keeps the refusal in place, so the new user's account is never fetched during
  // this test.
  await flow.refuse("user/account", "Not now.", 0)
  await registerAndSignIn(flow)
  await page.getByTestId("home.header.rightView.dropdown").tap()
  await page.getByRole("menuitem", { name: "Settings" }).tap()
  await text("There was an error, please try again later").waitFor()
  // Signing out must also work without any answer from the platform.
  await flow.context.setOffline(true)
  await text("Logout").tap()
  await answer("Logout")
  await page.getByTestId("login_button").waitFor()
})

test("a settings screen that is opened by its address fetches an account that nothing has cached yet", async () => {
  const other = await openSecondBrowser(flow)
  try {
    const { email, password } = await register(other)
    const refuse = { code: "refused", message: "Not now." }
    // The refusal is bound to the second user's email, and it lasts through the sign-in so that no
    // account gets cached.
    await flow.control("POST", "faults", { path: "user/account", times: 0, email, do: { refuse } })
    await signIn(other, { email, password })
    await flow.control("DELETE", "faults")
    // Opening the address directly skips the settings index, so this screen has to fetch the
    // account itself.
    await other.page.goto(`${other.address}/settings/account`)
    await other.page.getByText("Personal information").waitFor()
  } finally {
    await other.close()
  }
})
