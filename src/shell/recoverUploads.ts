import { claimShots, type Shot } from "@/core/storage/cameraShots"
import { files } from "@/device/files"
import { pickers } from "@/device/pickers"
import { attachRecoveredShots } from "@/features/chats/composer/attachmentSheet"
import { isChatGone } from "@/features/chats/queries/chats"
import { driveService } from "@/features/drive/driveService"
import { reportInterruptedUploads } from "@/features/drive/missingUploads"

/**
 * Delivers what was taken with the camera when Android ended only the app's activity, or the whole app was killed. Names
 * all other uploads that were interrupted.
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
  const byTarget = new Map<string, Shot[]>()
  for (const shot of shots) byTarget.set(shot.target.uuid, [...(byTarget.get(shot.target.uuid) ?? []), shot])
  await Promise.all([...byTarget.values()].map(deliver))
}

async function deliver(shots: Shot[]): Promise<void> {
  const { type, uuid } = shots[0]!.target
  if (type === "folder") {
    // The platform refuses the upload if the folder has been deleted, and the shots are deleted either way.
    const queryParams = { parent: uuid, of: "drive", receiverId: 0 } as const
    await driveService.createPhotos({ parent: uuid, queryParams, imagePickerAssets: shots, disableLoader: true })
  } else if (isChatGone(uuid)) {
    await Promise.all(shots.map(({ path }) => files.remove(path)))
  } else {
    await attachRecoveredShots(uuid, shots)
  }
}
