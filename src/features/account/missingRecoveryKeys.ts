import { mmkvInstance, useStoredBoolean } from "@/core/storage/mmkvInstance"

const STORAGE_KEY = "twoFactorRecoveryKeysMissing"

/** Remembers that two-factor authentication may be on without the user having the recovery keys. */
export const markRecoveryKeysMissing = (): void => mmkvInstance.set(STORAGE_KEY, true)

/** Call this when the keys have arrived, or when there are none because two-factor authentication is off. */
export const forgetMissingRecoveryKeys = (): void => mmkvInstance.delete(STORAGE_KEY)

export const useRecoveryKeysMissing = (): boolean => useStoredBoolean(STORAGE_KEY)[0] ?? false
