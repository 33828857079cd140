/*
 * Checks two-factor authentication, the app lock and the documents provider in the security
 * settings. The tests run in order on one user and pass state on: the first two switch two-factor
 * off again at their end, so that the next can switch it on, and the last test needs the lock that
 * the test before it sets up. Codes are computed from the copied key or from the key in the
 * platform's database.
 */
import { readFile } from "node:fs/promises"
import { afterAll, beforeAll, expect, test } from "vitest"
import { twoFactorCode } from "../../localcloud/twoFactor"
import { storedFilePaths } from "../storedFilePaths"
import { openSettings, type SettingsFlow } from "./openSettings"

const TWO_FACTOR = "Two Factor Authentication"
const LOCK = "Biometric authentication"

let flow: SettingsFlow

beforeAll(async () => {
  flow = await openSettings()
  await flow.context.grantPermissions(["clipboard-read", "clipboard-write"])
})
afterAll(() => flow.close())

const clipboard = () => flow.page.evaluate(() => navigator.clipboard.readText())

/**
 * The first row is the flow's own user, the only one that these tests create.
 */
const storedAccount = async () =>
  (await flow.control<{ recoveryKeys: string; twoFactorKey: string }[]>("GET", "data/accounts"))[0]!

/** Presses the two-factor switch and enters a valid code for the key. */
async function switchTwoFactor(key?: string): Promise<void> {
  await flow.toggle(TWO_FACTOR).tap()
  await flow.answer("Enter code", { type: twoFactorCode(key ?? (await storedAccount()).twoFactorKey, Date.now()) })
}

/**
 * Also waits for the loading cover to go, so that the next tap reaches the screen.
 */
async function expectSwitch(name: string, checked: boolean): Promise<void> {
  await flow.page.getByRole("switch", { name, checked }).waitFor()
  await flow.idle()
}

/**
 * Simulates a switch to another app by overriding `visibilityState` and sending the event by hand.
 * The property must be configurable, because the second round defines it again.
 */
async function leaveAppAndReturn(): Promise<void> {
  for (const value of ["hidden", "visible"]) {
    await flow.page.evaluate(value => {
      Object.defineProperty(document, "visibilityState", { configurable: true, value })
      document.dispatchEvent(new Event("visibilitychange"))
    }, value)
  }
}

test("the copied key switches two-factor on, and the recovery keys arrive as a file that is then deleted", async () => {
  const { page, text } = flow
  await flow.open("Security", TWO_FACTOR)
  await page.getByTestId("settings.twoFactor.qrCode").locator("svg").waitFor()
  await text("Copy key").tap()
  await text("Key copied to clipboard").waitFor()
  const arrives = page.waitForEvent("download")
  // The code is computed from the clipboard, so two-factor can be switched on only if the copied
  // key is the right one.
  await switchTwoFactor(await clipboard())
  const file = await (await arrives).path()
  expect(await readFile(file, "utf8")).toBe((await storedAccount()).recoveryKeys)
  await expectSwitch(TWO_FACTOR, true)
  expect(await text("Copy key").count()).toBe(0)
  // The file was handed over as a download, so no copy may stay on the app's disk.
  expect((await storedFilePaths(page)).filter(path => path.includes("Recovery_Keys"))).toEqual([])

  await switchTwoFactor()
  await expectSwitch(TWO_FACTOR, false)
})

test("without a share sheet the recovery keys are shown, and OK copies them", async () => {
  const { page, text } = flow
  // Makes the simulated phone report that it cannot share, so the keys have to appear in a prompt
  // instead.
  await page.evaluate(() => void (globalThis.phone = { shareSheet: false }))
  await switchTwoFactor()
  await text("Sharing is not available on this device.").waitFor()
  const { recoveryKeys } = await storedAccount()
  await text(recoveryKeys).waitFor()
  await flow.answer(TWO_FACTOR)
  await expect.poll(clipboard).toBe(recoveryKeys)
  await expectSwitch(TWO_FACTOR, true)

  await switchTwoFactor()
  await expectSwitch(TWO_FACTOR, false)
})

test("when only the response was lost, the switch is on and the screen says that the recovery keys are missing", async () => {
  const { errorNotice, control, page } = flow
  // A notice left from the previous test would satisfy the wait below too early.
  await errorNotice.waitFor({ state: "detached" })
  // The platform carries out the request but its response is lost. The app therefore has to learn
  // the new state in another way.
  await control("POST", "faults", { path: "user/2fa/enable", times: 0, do: { lose: true } })
  await switchTwoFactor()
  await errorNotice.waitFor()
  // The switch must show what the platform stored, not the failed request.
  await expectSwitch(TWO_FACTOR, true)
  await control("DELETE", "faults")
  await errorNotice.waitFor({ state: "detached" })
  await page.getByText("The recovery keys did not arrive.").waitFor()
})

test("a new lock covers the app at once when set to Immediately, and PIN only bypasses the sensor", async () => {
  const { page, text, answer } = flow
  const usePin = page.getByRole("button", { name: "Authenticate using your PIN" })
  const enterPin = (pin: string) => answer("Enter your PIN", { type: pin })
  await flow.open("Security", LOCK)
  await flow.toggle(LOCK).tap()
  // The spaces must be removed for the two entries to match. The PIN has to remain text, as a
  // number would lose its leading zero.
  await answer("Setup fallback PIN", { type: " 0815 " })
  await answer("Confirm fallback PIN", { type: "0815" })
  await text("5 minutes").tap()
  await page.getByRole("menuitem", { name: "Immediately" }).tap()
  await page.getByRole("button", { name: "Immediately" }).waitFor()

  await leaveAppAndReturn()
  // Three wrong PINs each bring the prompt back, and the fourth entry unlocks the app.
  for (const pin of ["1111", "2222", "3333", "0815"]) await enterPin(pin)
  await usePin.waitFor({ state: "detached" })

  await flow.toggle("PIN only").tap()
  await expectSwitch("PIN only", true)
  // Runs before the app's scripts on the next load. The sensor would now succeed at once, so a PIN
  // prompt appears only if "PIN only" really bypasses it.
  await page.addInitScript(() => void (globalThis.phone = { biometrics: { enrolled: true, succeeds: true } }))
  await page.goto(flow.address)
  await enterPin("0815")
  await usePin.waitFor({ state: "detached" })
})

test("the documents provider replaces the lock only after a confirmation", async () => {
  const { page, answer } = flow
  const hasAuthFile = async () => (await storedFilePaths(page)).includes("/documents/auth.json")
  await flow.open()
  await flow.toggle("Documents provider").tap()
  // The lock from the previous test is still on, which is why this question appears. Cancel must
  // leave no auth file behind.
  await answer("Biometric authentication enabled", { press: "Cancel" })
  expect(await hasAuthFile()).toBe(false)

  await flow.toggle("Documents provider").tap()
  await answer("Biometric authentication enabled")
  await expectSwitch("Documents provider", true)
  expect(await hasAuthFile()).toBe(true)
  await flow.open("Security", LOCK)
  // Confirming has switched the lock off, so the two are never on together here.
  await expectSwitch(LOCK, false)
})
