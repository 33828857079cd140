import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { paths } from "@/core/storage/paths"
import { extensionOf, toPathSegment } from "@/core/utils/fileNames"
import { files } from "@/device/files"
import type { PickedFile } from "@/device/pickers"
import { random } from "@/device/random"
import type { ReceivedFile } from "@/device/received"
import { driveService } from "@/features/drive/driveService"

/** Uploads what another app has shared, under distinct names. It waits for all files, then fails with the first reason. */
export const uploadSharedFiles = (shared: readonly ReceivedFile[], parent: string): Promise<void> =>
  withLoader(false, async () => {
    const results = await Promise.allSettled(shared.map(toTemporaryCopy))
    const copies = results.flatMap(result => (result.status === "fulfilled" ? [result.value] : []))
    // The upload deletes the temporary copies whether it succeeds or fails.
    await driveService.uploadFiles({
      parent,
      documentPickerAssets: copies,
      // Never replace a file of the same name, because many apps call every picture "image.jpg".
      keepExisting: true,
      disableLoader: true,
      disableAlert: true
    })
    if (copies.length < shared.length) throw new Error("Failed to copy file to temporary location.")
  })

async function toTemporaryCopy({ path: source, fileName }: ReceivedFile): Promise<PickedFile> {
  const name = toPathSegment(fileName)
  const path = `${paths.temporaryUploads()}/${random.uuid()}${extensionOf(name)}`
  await files.copy(source, path)
  return { path, name, size: (await files.size(path)) ?? 0 }
}
