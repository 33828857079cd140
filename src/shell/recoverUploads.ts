import { showError } from "@/core/prompts/alerts"
import { useNetInfoStore } from "@/core/query/netInfo"
import { authService } from "@/core/services/authService"
import { claimKeptShots, claimShots, keptShotNames, type Shot } from "@/core/storage/cameraShots"
import { registerUnsavedData } from "@/core/storage/unsavedData"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { pickers } from "@/device/pickers"
import { attachRecoveredShots } from "@/features/chats/composer/attachmentSheet"
import { isChatGone } from "@/features/chats/queries/chats"
import { driveService } from "@/features/drive/driveService"
import { failToStart, forgetMissingUploads, reportInterruptedUploads } from "@/features/drive/missingUploads"

registerUnsavedData({ save: retryShots, names: keptShotNames, isKeptForReturn: true })

/**
 * Delivers what was taken with the camera when Android ended only the app's activity, the whole app was killed, or the
 * upload failed. Names all other uploads that were interrupted.
 */
export async function recoverUploads(): Promise<void> {
  const claimed = claimShots()
  // This comes second, because `takeShots` then forgets that shots were expected.
  pickers.endLostPicks()
  let shots: Shot[] = []
  try {
    shots = await claimed
  } finally {
    reportInterruptedUploads(shots.map(({ name }) => name))
  }
  await deliverAll(shots)
}

/** Delivers the shots whose upload an outage has ended, as soon as the network is back. Returns a function that stops this. */
export const retryShotsOnReconnect = (): (() => void) =>
  useNetInfoStore.subscribe((now, before) => {
    if (now.hasInternet && !before.hasInternet) retryShots().catch(showError)
  })

async function retryShots(): Promise<void> {
  await deliverAll(await claimKeptShots())
}

async function deliverAll(shots: Shot[]): Promise<void> {
  if (shots.length === 0) return
  // A shot can go to another folder than before, so its new upload would not take the place of the failed one.
  forgetMissingUploads(shots.map(({ name }) => name))
  const freeSpace = await fetchFreeSpace()
  const tooLarge = shots.filter(({ size }) => size > freeSpace)
  if (tooLarge.length > 0) showError(failToStart(tooLarge, new StorageFullError()))
  const byTarget = new Map<string, Shot[]>()
  for (const shot of shots.filter(({ size }) => size <= freeSpace)) {
    byTarget.set(shot.target.uuid, [...(byTarget.get(shot.target.uuid) ?? []), shot])
  }
  await Promise.all([...byTarget.values()].map(deliver))
}

async function deliver(shots: Shot[]): Promise<void> {
  const { type, uuid } = shots[0]!.target
  if (type === "chat" && !isChatGone(uuid)) return attachRecoveredShots(uuid, shots)
  const { baseFolderUUID } = authService.getSDKConfig()
  const parent = type === "folder" && !(await isFolderGone(uuid)) ? uuid : baseFolderUUID
  const queryParams = { parent, of: "drive", receiverId: 0 } as const
  await driveService.createPhotos({ parent, queryParams, imagePickerAssets: shots, disableLoader: true })
}

class StorageFullError extends Error {
  readonly code = "storage_full"
}

/** Returns whether a folder has been trashed or deleted. */
const isFolderGone = async (uuid: string): Promise<boolean> =>
  // If the platform cannot be reached, the upload will fail too, and be tried again.
  (await nodeWorker.proxy("directoryUUIDToPath", { uuid }).catch(() => uuid)) === ""

/** The platform refuses a file that is too large only once all of it was sent, so ask first. */
async function fetchFreeSpace(): Promise<number> {
  const data = await nodeWorker.proxy("fetchAccount").catch(() => undefined)
  // The limit is 0 if the platform does not state one.
  return data?.account.maxStorage ? data.account.maxStorage - data.account.storage : Infinity
}
