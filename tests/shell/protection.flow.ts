/*
 * Covers what guards an account on the device: the reminder to export the keys, the lock screen
 * and the sign-out after a revoked key. The tests share one signed-in page and simulate the phone
 * through a global that the app reads. Their order matters, because the second leaves a lock
 * behind and the last one ends the session.
 */
import { readFile } from "node:fs/promises"
import { afterAll, beforeAll, expect, test } from "vitest"
import { type Flow, openApp } from "../flow"
import { setAppVisible } from "../gallery/helpers"
import { type Credentials, elsewhere, register, signIn } from "../people"
import { restartLocked } from "../restartLocked"
import { restartWith } from "../restartWith"
import type { Phone } from "@/device/web/standIn.web"

let flow: Flow
let ada: Credentials

beforeAll(async () => {
  flow = await openApp()
  ada = await register(flow)
  await signIn(flow, ada)
})
afterAll(() => flow.close())

const button = (name: string) => flow.page.getByRole("button", { name, exact: true })

/**
 * The setting lives in the current document only, so a reload discards it.
 */
const usePhone = (phone: Phone) => flow.page.evaluate(phone => void (globalThis.phone = phone), phone)

test("The reminder to export the master keys returns until they have really been exported", async () => {
  const { control, page } = flow
  // Reads the platform's record instead of the screen: the result is true once the first account
  // is marked as having exported its keys.
  const isNoticeShown = async () => {
    const [account] = await control<{ didExportMasterKeys: number }[]>("GET", "data/accounts")
    return account?.didExportMasterKeys === 1
  }
  await usePhone({ shareSheet: false })
  await button("Export").tap()
  await page.getByText("Sharing is not available on this device.").waitFor()
  expect(await isNoticeShown()).toBe(false)

  await page.reload()
  // Listening starts before the tap, or a quick download could be missed.
  const arrives = page.waitForEvent("download")
  await button("Export").tap()
  const { masterKeys } = (await elsewhere(flow, ada)).config
  const exported = await readFile(await (await arrives).path(), "utf8")
  for (const key of masterKeys) expect(exported).toContain(key)
  await expect.poll(isNoticeShown).toBe(true)
})

test("The lock screen covers the app, and prompts that were left open cannot be answered", async () => {
  const { address, context, page } = flow
  const usePIN = button("Authenticate using your PIN")
  // An init script runs again on every page load, so biometrics keep failing after the restart and
  // the PIN is needed.
  await page.addInitScript(() => void (globalThis.phone = { biometrics: { enrolled: true, succeeds: false } }))
  // The fake clock has to be in place before the app starts its timers, or the jump below would
  // not reach them.
  await page.clock.install()
  await restartLocked(flow)
  await usePIN.waitFor()

  // The app is opened and the PIN entered without a network, so neither step can depend on the
  // platform.
  await context.setOffline(true)
  await page.goto(`${address}/settings/security`)
  await usePIN.tap()
  await page.getByPlaceholder("PIN").fill("0815")
  await page.getByPlaceholder("PIN").press("Enter")
  await context.setOffline(false)

  await page.getByText("Change password").tap()
  await button("OK").waitFor()
  await setAppVisible(page, false)
  await page.getByTestId("switcherCover").waitFor()
  await setAppVisible(page, true)
  // After a short absence the prompt is still there to be answered.
  expect(await button("OK").isVisible()).toBe(true)
  await setAppVisible(page, false)
  // This absence lasts 304 seconds, slightly over five minutes, and does bring the lock back.
  await page.clock.fastForward(304_000)
  await setAppVisible(page, true)
  await usePIN.waitFor()
  await button("OK").waitFor({ state: "detached" })

  await page.keyboard.press("Escape")
  const reached = new Set<string>()
  // Collects the button that has the focus after each of five Tab presses. An empty entry means
  // that no button had it, and is filtered out below.
  for (let i = 0; i < 5; i++) {
    await page.keyboard.press("Tab")
    reached.add(await page.evaluate(() => document.activeElement?.closest("[role=button], button")?.textContent ?? ""))
  }
  expect([...reached].filter(Boolean)).toEqual(["Authenticate using your PIN"])

  await usePhone({ biometrics: { enrolled: true, succeeds: true } })
  await setAppVisible(page, false)
  await setAppVisible(page, true)
  await usePIN.waitFor({ state: "detached" })
  // Unlocking must not bring back the prompt that was open before.
  expect(await page.getByRole("alertdialog").count()).toBe(0)
})

test("The app asks once whether to sign out when the platform rejects the API key", async () => {
  const { control, page } = flow
  await control("POST", "keys/revoke", { email: ada.email })
  // Clears the biometric setting from the previous test, so that no lock screen stands before the
  // dialog.
  await restartWith(flow, { biometricAuth: null })
  await page.getByRole("alertdialog", { name: "Logout" }).waitFor()
  expect(await page.getByRole("alert").count()).toBe(0)
  await button("OK").tap()
  await page.getByTestId("login_button").waitFor()
})
