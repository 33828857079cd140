import { files } from "@/device/files"
import { ANONYMOUS_SDK_CONFIG } from "../constants"
import { closeQueries } from "../query/closeQueries"
import { queryClient } from "../query/queryClient"
import { reinitSDK } from "../sdk/sdk"
import { emptyAccountData } from "../storage/accountData"
import { mmkvInstance } from "../storage/mmkvInstance"
import { paths } from "../storage/paths"
import { sqlite } from "../storage/sqlite"
import { nodeWorker } from "../worker/nodeWorker"
import { fileProvider } from "./fileProvider"

/** For what is still being written, and for screens to leave. */
const SETTLING_TIME = 1000

/** Set before the first step, and deleted with all other settings once the account's data is gone. */
const UNFINISHED_KEY = "signOutUnfinished"

/** True when the app was closed during a sign-out. */
export const isSignOutUnfinished = (): boolean => mmkvInstance.getBoolean(UNFINISHED_KEY) === true

/** Every step runs, whatever becomes of the others, and the user is signed out in any case. Then the first failure is told. */
export async function signOut(): Promise<void> {
  const failures: unknown[] = []
  for (const step of STEPS) {
    try {
      await step()
    } catch (error) {
      failures.push(error)
    }
  }
  if (failures.length > 0) throw failures[0]
}

const STEPS: (() => unknown)[] = [
  () => mmkvInstance.set(UNFINISHED_KEY, true),
  closeQueries,
  // Ends transfers and streams. Ahead of the folders, or a download writes a decrypted file into them afterwards.
  () => reinitSDK(),
  () => nodeWorker.proxy("reinitSDK", { sdkConfig: ANONYMOUS_SDK_CONFIG, tmpPath: files.cache }),
  settle,
  emptyAccountData,
  () => sqlite.clearAsync(),
  () => paths.clearOfflineFiles(),
  () => paths.clearTempDirectories(),
  () => paths.clearThumbnails(),
  () => paths.clearTrackPlayer(),
  () => fileProvider.disable(),
  // Moves the user to the welcome screen.
  () => mmkvInstance.clearAll(),
  settle,
  // Some screens write on their way out.
  () => mmkvInstance.clearAll(),
  emptyAccountData,
  () => queryClient.clear()
]

function settle(): Promise<void> {
  return new Promise(resolve => setTimeout(resolve, SETTLING_TIME))
}
