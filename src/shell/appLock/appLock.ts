import { AUTHED_STORAGE_KEY } from "@/core/constants"
import { alerts } from "@/core/prompts/alerts"
import { errorText } from "@/core/prompts/errorText"
import { inputPrompt } from "@/core/prompts/inputPrompt"
import { usePromptsLocked } from "@/core/prompts/prompt"
import { runtime } from "@/core/sdk/runtime"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { translateMemoized } from "@/core/text/i18n"
import { useAppStateStore } from "@/core/useAppStateStore"
import { appState } from "@/device/appState"
import { biometrics } from "@/device/biometrics"
import { kv } from "@/device/kv"
import { localAuthenticationQueryGet } from "@/features/account/queries/localAuthentication"
import {
  BIOMETRIC_AUTH_KEY,
  BIOMETRIC_MAX_TRIES,
  type BiometricAuth,
  getBiometricAuth,
  postponeLock,
  updateBiometricAuth
} from "@/features/account/useBiometricAuth"
import { checkPin, isPinVerifier, makePinVerifier } from "@/sdk/crypto/passwords"

/** A grace period after unlocking, because the system reports the closing of its own dialog as a return to the app. */
const UNLOCK_GRACE_MS = 3000
const FIRST_LOCKOUT_MS = 60_000
/** How long to wait for the device to report whether it supports biometrics. */
const CAPABILITY_TIMEOUT_MS = 3000
const CAPABILITY_POLL_MS = 100

/** The option that lets a prompt or notice appear above the lock screen. */
const ABOVE_LOCK_SCREEN = { byLock: true }

let attempting = false

const isLocked = () => useAppStateStore.getState().biometricVisible

function setLocked(locked: boolean): void {
  useAppStateStore.setState({ biometricVisible: locked })
  usePromptsLocked.setState(locked)
}

/** The lock is on only while somebody is signed in: a record left over would block the sign-in screens for good. */
const isOn = (): boolean => Boolean(getBiometricAuth()?.enabled && mmkvInstance.getBoolean(AUTHED_STORAGE_KEY))

/** If the app lock is on, locks the app at launch and whenever it is left or reopened after the configured delay. */
export function watchLock(): void {
  setLocked(isOn())
  limitLockout()

  let last = appState.current()
  let lastChange = Date.now()
  appState.subscribe(now => {
    // "inactive" means that a system dialog or the notification centre is open while the app is still in front.
    if (now === "inactive" || now === last) return
    last = now
    limitLockout()
    // After the device's clock has been set back, the delay would not pass for a long time.
    const isClockSetBack = Date.now() < lastChange
    lastChange = Date.now()
    const record = getBiometricAuth()
    if (!record?.enabled || !isOn()) return
    if (isClockSetBack || Date.now() > record.lastLock + record.lockAfter * 1000) setLocked(true)
  })

  kv.subscribe(name => {
    if ((name === BIOMETRIC_AUTH_KEY || name === AUTHED_STORAGE_KEY) && isLocked()) setLocked(isOn())
  })
}

/** Ends a lockout after its normal duration, even if the device's clock has been set back since it began. */
function limitLockout(): void {
  const record = getBiometricAuth()
  if (!record?.enabled) return
  // The stored factor is already that of the next lockout, which lasts twice as long.
  const latestEnd = Date.now() + lockoutDuration(record.triesLockedUntilMultiplier / 2)
  if (record.triesLockedUntil > latestEnd) updateBiometricAuth({ triesLockedUntil: latestEnd })
}

const lockoutDuration = (multiplier: number): number => Math.round(FIRST_LOCKOUT_MS * multiplier)

/**
 * Tries to unlock the app, unless an attempt is already running. Asks for the PIN if requested or without biometrics.
 */
export async function unlock(method: "any" | "pin", delay = 0): Promise<void> {
  if (attempting) return
  attempting = true
  const result = await attempt(method, delay).catch((error: unknown) => {
    if (error instanceof Error) alerts.error(errorText(error), ABOVE_LOCK_SCREEN)
  })
  // End the attempt before updating the stored record, because that update triggers the next attempt.
  attempting = false
  if (result === "unlocked") {
    setLocked(false)
    postponeLock(UNLOCK_GRACE_MS)
  } else if (result) {
    updateBiometricAuth(result)
  }
}

/** Returns "unlocked", the changes to store after a wrong PIN, or undefined if the user cancels. */
async function attempt(method: "any" | "pin", delay: number): Promise<"unlocked" | Partial<BiometricAuth> | void> {
  const [hasSensor] = await Promise.all([canUseBiometrics(), wait(delay)])
  const record = getBiometricAuth()
  if (!isLocked() || !record?.enabled || appState.current() === "background") return
  if (method === "pin" || record.pinOnly || !hasSensor) return askForPIN(record)
  const isAuthenticated = await biometrics.authenticate({
    promptMessage: translateMemoized("localAuthentication.promptMessage"),
    cancelLabel: translateMemoized("localAuthentication.cancelLabel")
  })
  if (isAuthenticated) return "unlocked"
}

async function askForPIN(record: BiometricAuth): Promise<"unlocked" | Partial<BiometricAuth> | void> {
  if (record.triesLockedUntil > Date.now()) return
  const answer = await inputPrompt(
    {
      title: translateMemoized("biometric.prompts.pin.title"),
      materialIcon: { name: "lock-outline" },
      prompt: {
        type: "secure-text",
        keyboardType: "default",
        defaultValue: "",
        placeholder: translateMemoized("biometric.prompts.pin.placeholder")
      }
    },
    ABOVE_LOCK_SCREEN
  )
  const pin = answer.cancelled ? "" : answer.text.trim()
  if (!pin) return
  if (!(await checkPin(runtime.crypto, pin, record.code))) return countWrongPIN(record)
  // Older versions stored the PIN itself, so replace it with a verifier.
  if (!isPinVerifier(record.code)) updateBiometricAuth({ code: await makePinVerifier(runtime.crypto, pin) })
  return "unlocked"
}

/** Reports a wrong PIN and returns the changes to store. Each lockout lasts twice as long as the previous one. */
function countWrongPIN({ tries, triesLockedUntilMultiplier }: BiometricAuth): Partial<BiometricAuth> {
  if (tries < BIOMETRIC_MAX_TRIES) {
    alerts.error(translateMemoized("biometric.errors.incorrectPin"), ABOVE_LOCK_SCREEN)
    return { tries: tries + 1 }
  }
  alerts.error(translateMemoized("biometric.errors.tooManyIncorrectAttempts"), ABOVE_LOCK_SCREEN)
  return {
    tries: 0,
    triesLockedUntil: Date.now() + lockoutDuration(triesLockedUntilMultiplier),
    triesLockedUntilMultiplier: 2 * triesLockedUntilMultiplier
  }
}

async function canUseBiometrics(): Promise<boolean> {
  for (let waited = 0; waited < CAPABILITY_TIMEOUT_MS && !localAuthenticationQueryGet(); waited += CAPABILITY_POLL_MS) {
    await wait(CAPABILITY_POLL_MS)
  }
  const { hasHardware, isEnrolled } = localAuthenticationQueryGet() ?? {}
  return Boolean(hasHardware && isEnrolled)
}

const wait = (milliseconds: number): Promise<void> => new Promise(resolve => setTimeout(resolve, milliseconds))
