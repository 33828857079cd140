import { extensionOf } from "@/core/utils/fileNames"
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
  const filesByName = groupByName(files, ({ name }) => name)
  const filesByOriginalName = groupByName(files, originalNameOf)

  // An asset is looked for under all of its names, since the photo that once forced it to take a later name may be gone.
  let missing = items
    .map(item => {
      const names = possibleNames(item.asset)
      const sameNameFiles = names.flatMap(name => filesByName.get(nameKey(name)) ?? [])
      const datedFiles = filesByOriginalName.get(nameKey(item.asset.filename)) ?? []
      return { item, names, sameNameFiles: [...new Set([...sameNameFiles, ...datedFiles])] }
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

function groupByName(files: RemoteFile[], nameOf: (file: RemoteFile) => string | null): Map<string, RemoteFile[]> {
  const groups = new Map<string, RemoteFile[]>()
  for (const file of files) {
    const name = nameOf(file)
    if (name === null) continue
    const group = groups.get(nameKey(name))
    if (group) group.push(file)
    else groups.set(nameKey(name), [file])
  }
  return groups
}

/**
 * Returns the asset's own name if the file was uploaded under its second one, which contains the creation time. Such a
 * file must also be found when the phone reports another time, for example after its photos were moved to a new one.
 */
function originalNameOf({ name, creation = 0 }: RemoteFile): string | null {
  const extension = extensionOf(name)
  const [, original, time] = /^(.+)_([\d.]+)$/.exec(name.slice(0, name.length - extension.length)) ?? []
  return creation > 0 && secondOf(Number(time)) === secondOf(toMilliseconds(creation))
    ? `${original}${extension}`
    : null
}

const hasSameTime: Match = (item, { creation = 0 }) => secondOf(item.creation) === secondOf(toMilliseconds(creation))

const hasUnknownTime: Match = (item, file) => !item.creation || !file.creation

const secondOf = (milliseconds: number): number => Math.floor(milliseconds / 1000)
