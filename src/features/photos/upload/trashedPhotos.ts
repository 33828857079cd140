import { clearOnSignOut } from "@/core/storage/accountData"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import type { DriveItem } from "@/worker/records"
import type { RemoteFile } from "./deltas"

const KEY_PREFIX = "cameraUploadTrashed:"

/** The UUIDs of the photos whose request to the platform is still running. */
const beingTrashed = new Set<string>()
clearOnSignOut(() => beingTrashed.clear())

/**
 * Moves a photo to the trash and keeps a record of it on this phone, so that camera upload does not save it again. The
 * record is written first, because a pass may already miss the file before the platform's response arrives.
 */
export async function trashPhoto(photo: DriveItem, trash: () => Promise<void>): Promise<void> {
  if (photo.type !== "file") return trash()
  const { uuid, name, size, creation, lastModified, hash } = photo
  const file: RemoteFile = { uuid, name, size, creation, lastModified, hash }
  beingTrashed.add(uuid)
  try {
    mmkvInstance.set(KEY_PREFIX + uuid, JSON.stringify(file))
    await trash()
  } finally {
    beingTrashed.delete(uuid)
  }
}

export const trashedPhotos = (): RemoteFile[] =>
  mmkvInstance
    .getAllKeys()
    .filter(key => key.startsWith(KEY_PREFIX))
    .flatMap(key => mmkvInstance.getRecord<RemoteFile>(key) ?? [])

/** Returns the trashed photos whose requests have ended. One that is listed in the drive after this was restored. */
export const settledTrash = (): RemoteFile[] => trashedPhotos().filter(({ uuid }) => !beingTrashed.has(uuid))

export const forgetTrashedPhoto = ({ uuid }: RemoteFile): void => mmkvInstance.delete(KEY_PREFIX + uuid)
