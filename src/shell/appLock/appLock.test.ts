/*
 * Drives the app lock from outside: the tests switch a simulated app state, move a fake clock and
 * answer the lock's prompts, then read the lock flag and the stored settings. Each test starts
 * locked, because the setup stores fresh settings and sends the app to the background and back.
 * The helpers start an unlock attempt, let it reach its prompt or sensor, and wait for it to
 * finish.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest"
import { switchTo } from "../../../tests/standIns/appState"
import { finger } from "../../../tests/standIns/biometrics"
import { AUTHED_STORAGE_KEY } from "@/core/constants"
import { alertPrompt, useAlertPromptRequest } from "@/core/prompts/alertPrompt"
import { useInputPromptRequest } from "@/core/prompts/inputPrompt"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { useAppStateStore } from "@/core/useAppStateStore"
import { localAuthenticationQueryUpdate } from "@/features/account/queries/localAuthentication"
import {
  type BiometricAuth,
  getBiometricAuth,
  postponeLock,
  setBiometricAuth
} from "@/features/account/useBiometricAuth"
import { unlock, watchLock } from "./appLock"

const PIN = "0815"
const MINUTE = 60_000
const isLocked = () => useAppStateStore.getState().biometricVisible
const question = () => useInputPromptRequest.getState().request

/**
 * The PIN is in plain text here, so each test's first successful PIN entry starts from an unhashed
 * code. `lockAfter` is in seconds, whereas the clock values are in milliseconds.
 */
const lock: BiometricAuth = {
  enabled: true,
  code: PIN,
  lastLock: 0,
  lockAfter: 300,
  tries: 0,
  triesLockedUntil: 0,
  pinOnly: false,
  triesLockedUntilMultiplier: 1
}

async function touchSensor(succeeds: boolean): Promise<void> {
  finger.succeeds = succeeds
  const attempt = unlock("any")
  await vi.advanceTimersByTimeAsync(0)
  await attempt
}

/** Opens the PIN prompt and enters the PIN, or cancels it if `pin` is null. */
async function enter(pin: string | null): Promise<void> {
  // The attempt cannot be awaited yet, since it waits for the answer given below. Advancing by 0
  // ms lets pending promises run, so that the prompt is open by then.
  const attempt = unlock("pin")
  await vi.advanceTimersByTimeAsync(0)
  question()?.answer(pin === null ? { cancelled: true } : { cancelled: false, text: pin })
  await attempt
}

// Registered once for all tests. The setup relies on it, because its app state switches lock the
// app only while this watcher runs.
watchLock()

beforeEach(() => {
  // With the clock at 1e12, the `lastLock` of 0 lies far in the past, so the delay of 300 seconds
  // has long passed when the setup switches apps.
  vi.useFakeTimers({ toFake: ["setTimeout", "Date"], now: 1e12 })
  localAuthenticationQueryUpdate({ updater: { hasHardware: true, isEnrolled: true, supportedTypes: [1] } })
  mmkvInstance.set(AUTHED_STORAGE_KEY, true)
  setBiometricAuth(lock)
  switchTo("background")
  switchTo("active")
  expect(isLocked()).toBe(true)
})
afterEach(() => vi.useRealTimers())

test("switching apps locks the app once the delay has passed", async () => {
  await enter(PIN)
  // Neither system dialogs nor short app switches lock the app, and nor do system screens that the app opens itself.
  const steps = [
    [0, "background", false],
    [303_000, "active", false],
    [1, "inactive", false],
    [0, "active", false],
    [0, "inactive", false],
    [0, "background", true]
  ] as const
  // The app stays open at 303,000 ms. One millisecond later, "inactive" and "active" still leave
  // it open, and only "background" locks it.
  for (const [passed, next, locked] of steps) {
    vi.setSystemTime(Date.now() + passed)
    switchTo(next)
    expect([next, isLocked()]).toEqual([next, locked])
  }
  switchTo("active")
  await enter(PIN)
  setBiometricAuth({ ...lock, lockAfter: 0 })
  // With a delay of 0, the app is still open exactly 5000 ms after this call and locked on return
  // at 5001 ms.
  postponeLock()
  vi.setSystemTime(Date.now() + 5000)
  switchTo("background")
  expect(isLocked()).toBe(false)
  vi.setSystemTime(Date.now() + 1)
  switchTo("active")
  expect(isLocked()).toBe(true)
})

test("setting the device's clock back neither keeps the app unlocked nor prolongs a lockout", async () => {
  await enter(PIN)
  switchTo("background")
  expect(isLocked()).toBe(false)
  // The last unlock now lies in the future, where a plain comparison of elapsed time would keep
  // the app open.
  vi.setSystemTime(Date.now() - 10 * MINUTE)
  switchTo("active")
  expect(isLocked()).toBe(true)

  // The lockout ends one minute after the old time, which would be eleven minutes away once the
  // clock is set back. It must shrink to one minute from the new time.
  for (let i = 0; i < 11; i++) await enter("1234")
  vi.setSystemTime(Date.now() - 10 * MINUTE)
  switchTo("background")
  expect(getBiometricAuth()).toMatchObject({ triesLockedUntil: Date.now() + MINUTE })
})

test("eleven wrong PINs block PIN entry, for twice as long each time", async () => {
  for (const minutes of [1, 2, 4]) {
    for (let i = 0; i < 11; i++) {
      // The count runs from 0 to 10 before each entry. The eleventh wrong PIN sets it back to 0
      // and starts the lockout.
      expect(getBiometricAuth()).toMatchObject({ tries: i })
      await enter("1234")
    }
    expect(getBiometricAuth()).toMatchObject({ tries: 0, triesLockedUntil: Date.now() + minutes * MINUTE })
    await vi.advanceTimersByTimeAsync(minutes * MINUTE - 1)
    // Even the right PIN is refused one millisecond before the lockout ends.
    await enter(PIN)
    expect(isLocked()).toBe(true)
    await vi.advanceTimersByTimeAsync(1)
  }
  await enter(null)
  await enter(" ")
  expect(isLocked()).toBe(true)
  await enter(` ${PIN} `)
  expect(isLocked()).toBe(false)
  expect(getBiometricAuth()).toMatchObject({ tries: 0, triesLockedUntil: 0, triesLockedUntilMultiplier: 1 })
})

test("a PIN stored in plain text is replaced by a hash and still unlocks the app", async () => {
  await enter(PIN)
  expect(JSON.stringify(getBiometricAuth())).not.toContain(PIN)
  // Ten minutes exceed the delay, so the app locks again and both PINs below are checked against
  // the replaced code.
  vi.setSystemTime(Date.now() + 10 * MINUTE)
  switchTo("background")
  switchTo("active")
  await enter("0816")
  expect(isLocked()).toBe(true)
  await enter(PIN)
  expect(isLocked()).toBe(false)
})

test("biometrics unlock the app, and the PIN is requested where they are unavailable", async () => {
  await touchSensor(false)
  expect([isLocked(), question()]).toEqual([true, undefined])

  setBiometricAuth({ ...lock, pinOnly: true })
  const cases = [
    () => localAuthenticationQueryUpdate({ updater: { hasHardware: true, isEnrolled: false, supportedTypes: [] } }),
    // Simulates a capability query that does not respond within three seconds.
    () => localAuthenticationQueryUpdate({ updater: undefined as never })
  ]
  // The first round changes nothing and tests `pinOnly`. Each round ends by restoring `lock`, so
  // the later ones reach the PIN prompt only because of the missing biometrics.
  for (const prepare of [() => {}, ...cases]) {
    prepare()
    const attempt = unlock("any")
    await vi.advanceTimersByTimeAsync(3000)
    expect(question()).toBeDefined()
    question()?.answer({ cancelled: true })
    await attempt
    setBiometricAuth(lock)
  }

  localAuthenticationQueryUpdate({ updater: { hasHardware: true, isEnrolled: true, supportedTypes: [1] } })
  await touchSensor(true)
  expect(isLocked()).toBe(false)
})

test("only the lock's own prompts can be answered while the app is locked", async () => {
  await enter(PIN)
  const open = alertPrompt({ title: "Delete?" })
  vi.setSystemTime(Date.now() + 10 * MINUTE)
  switchTo("background")
  // Locking answers the open prompt as cancelled, so its caller does not wait forever. A prompt
  // requested while locked gets the same answer at once.
  expect(await open).toEqual({ cancelled: true })
  expect(await alertPrompt({ title: "Delete?" })).toEqual({ cancelled: true })
  expect(useAlertPromptRequest.getState().request).toBeUndefined()
  switchTo("active")
  await enter(PIN)
  // Not awaited, because nothing answers this prompt and the test would hang.
  void alertPrompt({ title: "Delete?" })
  expect(useAlertPromptRequest.getState().request).toBeDefined()
})

test("turning the lock off or signing out removes the lock screen", () => {
  mmkvInstance.clearAll()
  expect(isLocked()).toBe(false)
  // Postponing must not write lock settings back into the emptied storage.
  postponeLock()
  expect(mmkvInstance.getAllKeys()).toEqual([])
})

test("a lock that was left over does not lock the sign-in screens", () => {
  // This also removes the sign-in flag that the setup stored, so the lock settings alone must not
  // lock the app.
  mmkvInstance.clearAll()
  setBiometricAuth(lock)
  switchTo("background")
  switchTo("active")
  expect(isLocked()).toBe(false)
})
