import { claimExpectedShots } from "@/core/storage/expectedShots"
import { files } from "@/device/files"
import { pickers } from "@/device/pickers"
import { attachRecoveredShots } from "@/features/chats/composer/attachmentSheet"
import { isChatGone } from "@/features/chats/queries/chats"
import { driveService } from "@/features/drive/driveService"

/** Delivers what was taken with the camera when Android ended the app, or only its activity, behind it. */
export async function deliverRecoveredShots(): Promise<void> {
  const claimed = claimExpectedShots()
  // This comes second, because `takeShots` then forgets that shots were expected.
  pickers.endLostPicks()
  const recovered = await claimed
  if (!recovered || recovered.shots.length === 0) return
  const { target, shots } = recovered
  if (target.type === "folder") {
    // The platform refuses the upload if the folder has been deleted, and the shots are deleted either way.
    const parent = target.uuid
    const queryParams = { parent, of: "drive", receiverId: 0 } as const
    await driveService.createPhotos({ parent, queryParams, imagePickerAssets: shots, disableLoader: true })
  } else if (isChatGone(target.uuid)) {
    await Promise.all(shots.map(({ path }) => files.remove(path)))
  } else {
    await attachRecoveredShots(target.uuid, shots)
  }
}
