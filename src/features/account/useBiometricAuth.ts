import { showError } from "@/core/prompts/alerts"
import { mmkvInstance, useStoredRecord } from "@/core/storage/mmkvInstance"

/** The app lock. It is on as long as there is a record. */
export interface BiometricAuth {
  enabled: true
  /** What a PIN is checked against. */
  code: string
  /** Milliseconds, from which `lockAfter` counts. */
  lastLock: number
  /** Seconds. */
  lockAfter: number
  /** Wrong PINs since the last unlocking or lock-out. */
  tries: number
  /** Milliseconds; 0 without a lock-out. */
  triesLockedUntil: number
  pinOnly: boolean
  /** Of the next lock-out. */
  triesLockedUntilMultiplier: number
}

type Off = { enabled?: undefined }

export const BIOMETRIC_AUTH_KEY = "biometricAuth"
/** The wrong PIN after these starts a lock-out. */
export const BIOMETRIC_MAX_TRIES = 10

/** How long a system picker, the camera or a video in full screen may take to come up. */
const HANDOVER_TIME = 5000

export const NO_WRONG_PINS = { tries: 0, triesLockedUntil: 0, triesLockedUntilMultiplier: 1 }

export const useBiometricAuth = (): BiometricAuth | undefined => useStoredRecord<BiometricAuth>(BIOMETRIC_AUTH_KEY)[0]

/** An empty record when there is none, null when it cannot be read. */
export function getBiometricAuth(): BiometricAuth | Off | null {
  try {
    return JSON.parse(mmkvInstance.getString(BIOMETRIC_AUTH_KEY) ?? "{}") as BiometricAuth | Off | null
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

/** Changes the record that there is. A lock that has been turned off stays off. */
export function updateBiometricAuth(change: Partial<BiometricAuth>): void {
  const record = getBiometricAuth()
  if (record?.enabled) setBiometricAuth({ ...record, ...change })
}

/** Before the app itself sends the user away: they come back without being asked who they are. */
export const postponeLock = (time = HANDOVER_TIME): void =>
  updateBiometricAuth({ lastLock: Date.now() + time, ...NO_WRONG_PINS })
