import { clearOnSignOut } from "@/core/storage/accountData"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import type { DriveItem } from "@/worker/records"
import type { RemoteFile } from "./deltas"

const KEY_PREFIX = "cameraUploadTrashed:"

interface TrashedPhoto extends RemoteFile {
  /** The UUIDs of the files with the same content that were in the drive when the photo was trashed. */
  copies?: string[]
}

/** The UUIDs of the photos whose request to the platform is still running. */
const beingTrashed = new Set<string>()
clearOnSignOut(() => beingTrashed.clear())

/**
 * Trashes or moves a photo by `request` and keeps a record of it on this phone, so that camera upload does not save it
 * again. The record is written first, because a pass may already miss the file before the platform's response arrives.
 */
export async function takePhotoAway(
  photo: DriveItem,
  request: () => Promise<void>,
  listed: DriveItem[]
): Promise<void> {
  if (photo.type !== "file") return request()
  const { uuid, name, size, creation, lastModified, hash } = photo
  const copies = listed
    .filter(item => item.type === "file" && item.uuid !== uuid && item.size === size && item.hash === hash)
    .map(item => item.uuid)
  const record: TrashedPhoto = { uuid, name, size, creation, lastModified, hash, copies }
  beingTrashed.add(uuid)
  try {
    mmkvInstance.set(KEY_PREFIX + uuid, JSON.stringify(record))
    await request()
  } finally {
    beingTrashed.delete(uuid)
  }
}

export const trashedPhotos = (): TrashedPhoto[] =>
  mmkvInstance
    .getAllKeys()
    .filter(key => key.startsWith(KEY_PREFIX))
    .flatMap(key => mmkvInstance.getRecord<TrashedPhoto>(key) ?? [])

/** Returns the trashed photos whose requests have ended. */
export const settledTrash = (): TrashedPhoto[] => trashedPhotos().filter(({ uuid }) => !beingTrashed.has(uuid))

/**
 * Drops the records of photos that are to be saved again, given the UUIDs of the files that were listed after `settled`.
 * A photo that is listed has been restored, or moved within the folder. One that still had copies was only a duplicate, so
 * it no longer counts once a copy has disappeared in another way.
 */
export function forgetRevivedPhotos(settled: TrashedPhoto[], listed: Set<string>): void {
  const accountedFor = new Set([...listed, ...trashedPhotos().map(({ uuid }) => uuid)])
  for (const { uuid, copies = [] } of settled) {
    if (listed.has(uuid) || copies.some(copy => !accountedFor.has(copy))) mmkvInstance.delete(KEY_PREFIX + uuid)
  }
}
