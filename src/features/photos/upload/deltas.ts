import { extensionOf } from "@/core/utils/fileNames"
import type { DriveFile } from "@/worker/records"
import { AssetMemory, type Match } from "./assetMemory"
import { nameKey, possibleNames } from "./assetNames"
import { type CameraUploadItem, toMilliseconds } from "./localItems"

export type RemoteFile = Pick<DriveFile, "uuid" | "name" | "size" | "creation" | "lastModified" | "hash">

/** An asset that is not known to be on the drive. */
export interface CameraUploadDelta {
  item: CameraUploadItem
  /** The first of the asset's names that is free, or null if all are taken. */
  name: string | null
  /** Remote files with one of the asset's names or its time. Only their content shows whether one of them is the asset. */
  similarFiles: RemoteFile[]
}

interface Drive {
  /** The files below the camera upload folder. */
  files: RemoteFile[]
  /**
   * The photos that were trashed or moved away in the photos tab of this phone. Their assets count as saved, while their
   * names are free.
   */
  trashed?: RemoteFile[]
  /** Names that another device has taken since the files were listed. */
  takenNames?: Iterable<string>
  memory: AssetMemory
  /** The memory from before the assets got new ids. Name and time are enough for the files that it knows, and no others. */
  formerMemory?: AssetMemory
  /** The ids of assets that this pass has compared for the first time and not yet saved. */
  firstCompared?: Set<string>
}

interface Comparison {
  /** The assets that may still have to be uploaded, oldest first. */
  deltas: CameraUploadDelta[]
  /** The assets that were recognised by name and time, and must be remembered. */
  matches: Match[]
  /** The memory is from before the assets got new ids, and must be replaced. */
  isMemoryForeign: boolean
}

/**
 * A phone that was restored from a backup has new ids for all its assets, and so has one whose system has built its media
 * index again. With fewer assets than this it is not treated as such, because comparing their content takes little time
 * and is always right.
 */
const MIN_RESTORED_ASSETS = 20
/** The share of the assets that may still be recognised then, for example because they were saved since. */
const MAX_RECOGNISED_SHARE = 0.1

/**
 * Compares the assets with the drive without opening any. Files count wherever they are below the folder.
 *
 * Name and time are enough to recognise an asset only when its album is compared for the first time, because a whole
 * library would have to be opened otherwise. Later, the content decides: two phones that save to one folder can take
 * different pictures in the same second, and many cameras name them by it.
 */
export function findDeltas(
  items: CameraUploadItem[],
  { files, trashed = [], takenNames = [], memory, formerMemory, firstCompared }: Drive
): Comparison {
  const uuids = new Set([...files, ...trashed].map(({ uuid }) => uuid))
  const missing = items.filter(item => !memory.filesOf(item).some(uuid => uuids.has(uuid)))
  if (missing.length === 0) return { deltas: [], matches: [], isMemoryForeign: false }

  // Most of a large library is neither missing nor similar to what is. Leave it out before anything expensive is done.
  const isNamesake = namesakeFilter(missing)
  const namesakeFiles = files.filter(isNamesake)
  // Once a trashed photo has been matched to its assets, any other asset is a new picture, even with the same content.
  const candidates = [...namesakeFiles, ...trashed.filter(file => !memory.knows(file) && isNamesake(file))]
  const seconds = new Set(candidates.map(file => secondOf(timeOf(file))))
  const rivals = items.filter(({ creation }) => seconds.has(secondOf(creation)))

  const findNamesakes = namesakeFinder(candidates)
  const namesakes = new Map([...new Set([...missing, ...rivals])].map(item => [item, findNamesakes(item)]))
  const contenders = new Map<RemoteFile, number>()
  const sameTimeFiles = new Map<CameraUploadItem, RemoteFile[]>()
  for (const [item, sameNameFiles] of namesakes) {
    const sameTime = sameNameFiles.filter(file => hasSameTime(item, file))
    sameTimeFiles.set(item, sameTime)
    for (const file of sameTime) contenders.set(file, (contenders.get(file) ?? 0) + 1)
  }

  const matches: Match[] = []
  let foreign = 0
  for (const item of missing) {
    const [file, ...others] = sameTimeFiles.get(item) ?? []
    // Name and time identify an asset only if they are unique on both sides. An edited copy can have those of its original.
    if (!file || others.length > 0 || contenders.get(file) !== 1) continue
    const isFirstComparison = !memory.hasCompared(item) || firstCompared?.has(item.asset.id)
    if (memory.knows(file)) foreign++
    else if (formerMemory ? formerMemory.knows(file) : isFirstComparison) matches.push({ item, file })
  }
  const recognised = items.length - missing.length
  if (foreign >= MIN_RESTORED_ASSETS && recognised <= foreign * MAX_RECOGNISED_SHARE) {
    const drive = { files, trashed, takenNames, memory: new AssetMemory(), formerMemory: memory }
    return { ...findDeltas(items, drive), isMemoryForeign: true }
  }

  // The third name contains a hash of the asset's id, which changes with a new phone and, on some systems, when a photo is
  // moved. Such a name says too little to recognise an asset by, so only the content decides.
  const filesByUnhashedName = groupByName(candidates, unhashedNameOf)
  const findSameTime = sameTimeFinder(missing, files)
  const matched = new Set(matches.map(({ item }) => item))
  const taken = new Set([...namesakeFiles.map(({ name }) => name), ...takenNames].map(nameKey))
  const deltas = missing
    .filter(item => !matched.has(item))
    .map(item => {
      const name = possibleNames(item.asset).find(name => !taken.has(nameKey(name))) ?? null
      if (name !== null) taken.add(nameKey(name))
      const hashedFiles = filesByUnhashedName.get(nameKey(item.asset.filename)) ?? []
      const similarFiles = [...new Set([...(namesakes.get(item) ?? []), ...hashedFiles, ...findSameTime(item)])]
      return { item, name, similarFiles }
    })
    .sort((a, b) => a.item.creation - b.item.creation)
  return { deltas, matches, isMemoryForeign: false }
}

/**
 * Returns the matches that an earlier version of the app may have got wrong, because it ignored the milliseconds. Such a
 * file can be another phone's picture, and the asset is then not on the drive. The first comparison of a section looks for
 * them.
 */
export function findDoubtfulMatches(items: CameraUploadItem[], files: RemoteFile[], memory: AssetMemory): Match[] {
  const unchecked = items.filter(item => !memory.hasSectionOf(item) && memory.filesOf(item).length > 0)
  if (unchecked.length === 0) return []
  const filesByUuid = new Map(files.map(file => [file.uuid, file]))
  return unchecked.flatMap(item =>
    memory.filesOf(item).flatMap(uuid => {
      const file = filesByUuid.get(uuid)
      const isDoubtful = file && secondOf(item.creation) === secondOf(timeOf(file)) && !hasSameTime(item, file)
      return isDoubtful ? { item, file } : []
    })
  )
}

/** Returns a filter for the files that are named after one of the assets, with or without a time or hash at the end. */
function namesakeFilter(items: CameraUploadItem[]): (file: RemoteFile) => boolean {
  const names = new Set(items.map(({ asset }) => nameKey(asset.filename.replace(/^\//, ""))))
  return file => {
    const name = nameKey(file.name)
    if (names.has(name)) return true
    const extension = extensionOf(name)
    const end = name.lastIndexOf("_", name.length - extension.length - 1)
    return end > 0 && names.has(name.slice(0, end) + extension)
  }
}

/** Returns a function that finds the files which an asset may have been uploaded as. */
function namesakeFinder(files: RemoteFile[]): (item: CameraUploadItem) => RemoteFile[] {
  const filesByName = groupByName(files, ({ name }) => name)
  const filesByOriginalName = groupByName(files, originalNameOf)
  // An asset is looked for under all of its names, since the photo that once forced it to take a later name may be gone.
  return ({ asset }) => {
    const sameNameFiles = possibleNames(asset).flatMap(name => filesByName.get(nameKey(name)) ?? [])
    const datedFiles = filesByOriginalName.get(nameKey(asset.filename)) ?? []
    return [...new Set([...sameNameFiles, ...datedFiles])]
  }
}

/**
 * Returns a function that finds the files of an asset's time, because a photo can be renamed in the drive. Files without a
 * hash are left out: two pictures of one second can also have the same size.
 */
function sameTimeFinder(items: CameraUploadItem[], files: RemoteFile[]): (item: CameraUploadItem) => RemoteFile[] {
  const seconds = new Map(items.map(({ creation }) => [secondOf(creation), [] as RemoteFile[]]))
  for (const file of files) if (file.hash) seconds.get(secondOf(timeOf(file)))?.push(file)
  return item => (seconds.get(secondOf(item.creation)) ?? []).filter(file => hasSameTime(item, file))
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

/** Returns the name without a trailing hash, or null if it has none. */
function unhashedNameOf({ name }: RemoteFile): string | null {
  const extension = extensionOf(name)
  const [, original] = /^(.+)_[\da-f]{1,8}$/.exec(name.slice(0, name.length - extension.length)) ?? []
  return original === undefined ? null : `${original}${extension}`
}

const timeOf = ({ creation, lastModified }: RemoteFile): number => toMilliseconds(creation || lastModified)

function hasSameTime(item: CameraUploadItem, file: RemoteFile): boolean {
  const times = [item.creation, timeOf(file)] as const
  // Many cameras and systems only know the second.
  return secondOf(times[0]) === secondOf(times[1]) && (times[0] === times[1] || times.some(time => time % 1000 === 0))
}

const secondOf = (milliseconds: number): number => Math.floor(milliseconds / 1000)
