/*
 * Checks that the app lock is postponed only when the app is active and unlocked, by setting both
 * conditions, making the call and reading the stored record back.
 */
import { expect, test, vi } from "vitest"
import { switchTo } from "../../../../tests/standIns/appState"
import { useAppStateStore } from "@/core/useAppStateStore"
import { getBiometricAuth, NO_WRONG_PINS, setBiometricAuth } from "@/features/account/useBiometricAuth"
import { postponeLockIfInUse } from "./useFullScreen"

// The tested function uses none of these three modules. They are mocked because importing
// useFullScreen.ts loads them.
vi.mock("@/device/backKey", () => ({ useBackKey: () => {} }))
vi.mock("react-native", () => ({}))
vi.mock("expo", () => ({}))

test.each([
  { activity: "active", isLocked: false, postpones: true },
  { activity: "background", isLocked: false, postpones: false },
  { activity: "active", isLocked: true, postpones: false }
] as const)("a full-screen switch while $activity, locked: $isLocked, postpones the lock: $postpones", given => {
  // Since `lastLock` starts at 0, any larger value afterwards proves a postponement.
  setBiometricAuth({ enabled: true, code: "0815", lastLock: 0, lockAfter: 300, pinOnly: false, ...NO_WRONG_PINS })
  switchTo(given.activity)
  useAppStateStore.setState({ biometricVisible: given.isLocked })
  postponeLockIfInUse()
  const record = getBiometricAuth()
  expect(record?.enabled && record.lastLock > 0).toBe(given.postpones)
})
