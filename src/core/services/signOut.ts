import { files } from "@/device/files"
import { imageCache } from "@/device/imageCache"
import { ANONYMOUS_SDK_CONFIG } from "../constants"
import { closeQueries } from "../query/closeQueries"
import { queryClient } from "../query/queryClient"
import { reinitSDK } from "../sdk/sdk"
import { clearAccountData } from "../storage/accountData"
import { clearAllButShots, clearShots, keepShotsFor } from "../storage/cameraShots"
import { mmkvInstance } from "../storage/mmkvInstance"
import { paths } from "../storage/paths"
import { sqlite } from "../storage/sqlite"
import { saveUnsavedData } from "../storage/unsavedData"
import { nodeWorker } from "../worker/nodeWorker"
import { fileProvider } from "./fileProvider"

/** The time allowed for pending writes to finish and for screens to unmount. */
const SETTLE_DELAY_MS = 1000

/**
 * The storage key that marks a sign-out in progress. It is set before the last attempt to save, and deleted with all other
 * settings once the account's data is gone.
 */
const UNFINISHED_KEY = "signOutUnfinished"

/** True when the app was closed during a sign-out, or when one of its steps failed. */
export const isSignOutUnfinished = (): boolean => mmkvInstance.getBoolean(UNFINISHED_KEY) === true

/** Call this when somebody signs in, or the next start would sign them out again. */
export const forgetUnfinishedSignOut = (): void => mmkvInstance.delete(UNFINISHED_KEY)

/**
 * Runs every step even if some fail, so that the user is always signed out. Then throws the first error. The next start
 * or sign-in repeats a failed sign-out, because data of the account may be left on the device. Photos from the camera that
 * have not arrived stay for the `returningUser`, if one is given.
 */
export async function signOut(returningUser?: number): Promise<void> {
  const failures: unknown[] = []
  // This comes first, because the next start completes an interrupted sign-out without knowing the returning user.
  const keepShots = () => returningUser !== undefined && keepShotsFor(returningUser)
  for (const step of [keepShots, ...STEPS]) {
    try {
      await step()
    } catch (error) {
      failures.push(error)
    }
  }
  if (failures.length === 0) return
  mmkvInstance.set(UNFINISHED_KEY, true)
  throw failures[0]
}

const STEPS: (() => unknown)[] = [
  saveOnce,
  closeQueries,
  // Stop transfers and streams before clearing the folders, or a download could write a decrypted file afterwards.
  () => reinitSDK(),
  () => nodeWorker.proxy("reinitSDK", { sdkConfig: ANONYMOUS_SDK_CONFIG, tmpPath: files.cache }),
  settle,
  clearAccountData,
  () => sqlite.clearAsync(),
  () => paths.clearOfflineFiles(),
  () => paths.clearTempDirectories(),
  () => paths.removeLeftovers(),
  clearShots,
  () => paths.clearThumbnails(),
  () => paths.clearTrackPlayer(),
  // On phones this cache holds whole decrypted pictures.
  () => imageCache.clear(),
  () => fileProvider.disable(),
  // Clearing the login flag sends the user to the welcome screen.
  clearAllButShots,
  settle,
  // Clear again, because some screens write while they unmount.
  clearAllButShots,
  clearAccountData,
  () => queryClient.clear()
]

/** Marks the sign-out as unfinished and makes a last attempt to save. A repeated sign-out has no account to save to. */
async function saveOnce(): Promise<void> {
  if (isSignOutUnfinished()) return
  mmkvInstance.set(UNFINISHED_KEY, true)
  await saveUnsavedData()
}

function settle(): Promise<void> {
  return new Promise(resolve => setTimeout(resolve, SETTLE_DELAY_MS))
}
