import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { paths } from "@/core/storage/paths"
import { extensionOf, toPathSegment } from "@/core/utils/fileNames"
import { files } from "@/device/files"
import type { PickedFile } from "@/device/pickers"
import { random } from "@/device/random"
import type { ReceivedFile } from "@/device/received"
import { tryToUpload } from "@/features/drive/service/creation"

/** Uploads what another app has shared, under distinct names. Returns the files that failed, with their reasons. */
export const uploadSharedFiles = (
  shared: readonly ReceivedFile[],
  parent: string
): Promise<Map<ReceivedFile, unknown>> =>
  withLoader(false, async () => {
    const failed = new Map<ReceivedFile, unknown>()
    const copies = new Map<PickedFile, ReceivedFile>()
    // Keep the order of the files, in which equal names are numbered.
    for (const [index, copy] of (await Promise.allSettled(shared.map(toTemporaryCopy))).entries()) {
      if (copy.status === "fulfilled") copies.set(copy.value, shared[index]!)
      else failed.set(shared[index]!, copy.reason)
    }
    // The upload deletes the temporary copies whether it succeeds or fails.
    const { failures } = await tryToUpload([...copies.keys()], {
      parent,
      // Never replace a file of the same name, because many apps call every picture "image.jpg".
      keepExisting: true,
      disableLoader: true,
      disableAlert: true
    })
    for (const { file, reason } of failures) failed.set(copies.get(file)!, reason)
    return failed
  })

async function toTemporaryCopy({ path: source, fileName }: ReceivedFile): Promise<PickedFile> {
  const name = toPathSegment(fileName)
  const path = `${paths.temporaryUploads()}/${random.uuid()}${extensionOf(name)}`
  try {
    await files.copy(source, path)
  } catch {
    throw new Error("Failed to copy file to temporary location.")
  }
  return { path, name, size: (await files.size(path)) ?? 0 }
}
