import type { Flow } from "./flow"
import { restartWith } from "./restartWith"
import type { BiometricAuth } from "@/features/account/useBiometricAuth"

/** Turns on the app lock with the PIN 0815 and reloads the app, which is then locked. */
export function restartLocked(flow: Flow, { pinOnly = false } = {}): Promise<void> {
  const lock: BiometricAuth = {
    enabled: true,
    code: "0815",
    lastLock: 0,
    lockAfter: 300,
    tries: 0,
    triesLockedUntil: 0,
    triesLockedUntilMultiplier: 1,
    pinOnly
  }
  return restartWith(flow, { biometricAuth: JSON.stringify(lock) })
}
