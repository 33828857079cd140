import { showError } from "@/core/prompts/alerts"
import { mmkvInstance, useStoredRecord } from "@/core/storage/mmkvInstance"

/** The settings and state of the app lock. The lock is enabled whenever this record is stored. */
export interface BiometricAuth {
  enabled: true
  /** The verifier that an entered PIN is checked against. */
  code: string
  /** The timestamp in milliseconds from which `lockAfter` is counted. */
  lastLock: number
  /** The number of seconds after which the app locks again. */
  lockAfter: number
  /** The number of wrong PINs since the last unlock or lockout. */
  tries: number
  /** The timestamp in milliseconds at which the lockout ends, or 0 if there is none. */
  triesLockedUntil: number
  pinOnly: boolean
  /** The factor that is applied to the duration of the next lockout. */
  triesLockedUntilMultiplier: number
}

type LockDisabled = { enabled?: undefined }

export const BIOMETRIC_AUTH_KEY = "biometricAuth"
/** The number of wrong PINs that are allowed. One more starts a lockout. */
export const BIOMETRIC_MAX_TRIES = 10

/** How long a system picker, the camera or a full-screen video may take to open. */
const SYSTEM_SCREEN_GRACE_MS = 5000

export const NO_WRONG_PINS = { tries: 0, triesLockedUntil: 0, triesLockedUntilMultiplier: 1 }

export const useBiometricAuth = (): BiometricAuth | undefined => useStoredRecord<BiometricAuth>(BIOMETRIC_AUTH_KEY)[0]

/** Returns the stored app lock settings: an empty object if there are none, and null if they cannot be read. */
export function getBiometricAuth(): BiometricAuth | LockDisabled | null {
  try {
    return JSON.parse(mmkvInstance.getString(BIOMETRIC_AUTH_KEY) ?? "{}") as BiometricAuth | LockDisabled | null
  } catch {
    return null
  }
}

export function setBiometricAuth(record: BiometricAuth): void {
  try {
    mmkvInstance.set(BIOMETRIC_AUTH_KEY, JSON.stringify(record))
  } catch (error) {
    showError(error)
  }
}

export function clearBiometricAuth(): void {
  try {
    mmkvInstance.delete(BIOMETRIC_AUTH_KEY)
  } catch (error) {
    showError(error)
  }
}

/** Updates the stored app lock settings. Does nothing if the lock is turned off. */
export function updateBiometricAuth(change: Partial<BiometricAuth>): void {
  const record = getBiometricAuth()
  if (record?.enabled) setBiometricAuth({ ...record, ...change })
}

/** Delays the app lock. Call this before opening a system screen, so that the user can return without unlocking. */
export const postponeLock = (time = SYSTEM_SCREEN_GRACE_MS): void =>
  updateBiometricAuth({ lastLock: Date.now() + time, ...NO_WRONG_PINS })
