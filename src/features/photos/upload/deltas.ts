import type { DriveFile } from "@/worker/records"
import { nameKey, possibleNames } from "./assetNames"
import { type CameraUploadItem, toMilliseconds } from "./localItems"

export type RemoteFile = Pick<DriveFile, "uuid" | "name" | "size" | "creation" | "hash">

/** An asset that is not known to be on the drive. */
export interface CameraUploadDelta {
  item: CameraUploadItem
  /** The first of the asset's names that is free, or null if all are taken. */
  name: string | null
  /**
   * Remote files that have one of the asset's names but a different time. Only their content shows whether one of them
   * is the asset.
   */
  sameNameFiles: RemoteFile[]
}

type Match = (item: CameraUploadItem, file: RemoteFile) => boolean

/**
 * Returns the assets that may still have to be uploaded, oldest first, without opening any. Files count wherever they
 * lie below the camera upload folder.
 */
export function findDeltas(items: CameraUploadItem[], files: RemoteFile[], hasSameContent: Match): CameraUploadDelta[] {
  const filesByName = new Map<string, RemoteFile[]>()
  for (const file of files) {
    const key = nameKey(file.name)
    filesByName.set(key, [...(filesByName.get(key) ?? []), file])
  }

  // An asset is looked for under all of its names, since the photo that once forced it to take a later name may be gone.
  let missing = items
    .map(item => {
      const names = possibleNames(item.asset)
      return { item, names, sameNameFiles: names.flatMap(name => filesByName.get(nameKey(name)) ?? []) }
    })
    .filter(({ item, sameNameFiles }) => !sameNameFiles.some(file => hasSameContent(item, file)))

  // Each remote file can be matched to only one asset by its time. Equal times are matched before unknown ones.
  const claimed = new Set<RemoteFile>()
  for (const matches of [hasSameTime, hasUnknownTime]) {
    missing = missing.filter(({ item, sameNameFiles }) => {
      const saved = sameNameFiles.find(file => !claimed.has(file) && matches(item, file))
      if (saved) claimed.add(saved)
      return !saved
    })
  }

  const taken = new Set(filesByName.keys())
  return missing
    .map(({ item, names, sameNameFiles }) => {
      const name = names.find(name => !taken.has(nameKey(name))) ?? null
      if (name !== null) taken.add(nameKey(name))
      return { item, name, sameNameFiles: sameNameFiles.filter(file => !claimed.has(file)) }
    })
    .sort((a, b) => a.item.creation - b.item.creation)
}

const hasSameTime: Match = (item, { creation = 0 }) => secondOf(item.creation) === secondOf(toMilliseconds(creation))

const hasUnknownTime: Match = (item, file) => !item.creation || !file.creation

const secondOf = (milliseconds: number): number => Math.floor(milliseconds / 1000)
