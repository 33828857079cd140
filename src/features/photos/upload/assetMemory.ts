import { sqlite } from "@/core/storage/sqlite"
import type { Statement } from "@/device/database"
import type { MediaKind } from "@/device/media"
import { utf8 } from "@/sdk/crypto/bytes"
import { xxHash32 } from "@/sdk/crypto/xxhash32"
import type { CameraUploadItem } from "./localItems"

const ASSET_PREFIX = "cameraUploadAsset:"
const SECTION_PREFIX = "cameraUploadSection:"

/** A file of the drive that holds the content of an asset. */
export interface Match {
  item: CameraUploadItem
  file: { uuid: string }
}

/** The photos or the videos of one album, which have been listed for one camera upload folder. */
export interface Section {
  id: string
  /** Assets that were created earlier are left out. */
  from: number
}

/** Which assets of this phone the files of the drive were made from, or have been found to be the same as. */
export class AssetMemory {
  private readonly filesByAsset = new Map<string, string[]>()
  private readonly files = new Set<string>()
  /** The earliest creation time that has been compared, by section. */
  private readonly comparedFrom = new Map<string, number>()

  constructor(keys: string[] = []) {
    for (const key of keys) {
      const [, start = "", end = ""] = key.split(":")
      if (key.startsWith(SECTION_PREFIX)) {
        this.comparedFrom.set(start, Math.min(Number(end), this.comparedFrom.get(start) ?? Infinity))
        continue
      }
      this.files.add(start)
      const files = this.filesByAsset.get(end)
      if (files) files.push(start)
      else this.filesByAsset.set(end, [start])
    }
  }

  /** Returns the UUIDs of the files that hold this asset. Some may have been deleted. */
  filesOf({ key }: CameraUploadItem): string[] {
    return this.filesByAsset.get(key) ?? []
  }

  /** Returns whether any asset of this phone, even a deleted one, is known to be the same as this file. */
  knows({ uuid }: { uuid: string }): boolean {
    return this.files.has(uuid)
  }

  /** Returns whether an earlier pass has compared the item's section, so that the item is a new picture. */
  hasCompared(item: CameraUploadItem): boolean {
    // An earlier version of the app compared all sections without storing them.
    const isOfEarlierVersion = this.files.size > 0 && this.comparedFrom.size === 0
    return isOfEarlierVersion || this.hasSectionOf(item)
  }

  /** Returns whether the item's section is stored as compared. */
  hasSectionOf({ section, creation }: CameraUploadItem): boolean {
    return creation >= (this.comparedFrom.get(section) ?? Infinity)
  }
}

/** If the database cannot be read, the memory is empty, and the assets are matched by their names and times again. */
export const loadAssetMemory = async (): Promise<AssetMemory> => new AssetMemory(await storedKeys().catch(() => []))

/** Stores matches, and the sections that have been compared with the drive to find them. */
export async function rememberMatches(matches: Match[], sections: Section[] = []): Promise<void> {
  if (matches.length + sections.length > 0) await sqlite.db.run(...insertionOf(matches, sections))
}

/**
 * Stores matches and sections in place of all others. This is one transaction, because an empty memory would let the next
 * pass match new pictures by name and time.
 */
export async function replaceMatches(matches: Match[], sections: Section[] = []): Promise<void> {
  const removal: Statement = [
    "DELETE FROM kv WHERE key IN (SELECT value FROM json_each(?))",
    JSON.stringify(await storedKeys())
  ]
  await sqlite.db.batch([removal, insertionOf(matches, sections)])
}

export const withdrawMatches = (matches: Match[]): Promise<void> => sqlite.kvAsync.remove(matches.map(matchKey))

/** The first pass can match a whole library, so all rows are written by one statement. */
function insertionOf(matches: Match[], sections: Section[]): Statement {
  const keys = [...matches.map(matchKey), ...sections.map(({ id, from }) => `${SECTION_PREFIX}${id}:${from}`)]
  return ["INSERT OR REPLACE INTO kv (key, value) SELECT value, '' FROM json_each(?)", JSON.stringify(keys)]
}

const matchKey = ({ item, file }: Match): string => `${ASSET_PREFIX}${file.uuid}:${item.key}`

const storedKeys = async (): Promise<string[]> =>
  (await Promise.all([ASSET_PREFIX, SECTION_PREFIX].map(sqlite.kvAsync.keys))).flat()

export const sectionId = (folder: string, album: string, kind: MediaKind): string =>
  doubleHash(`${folder}:${album}:${kind}`)

/** Identifies an asset by its id and creation time, because systems reuse ids. */
export const assetKey = (id: string, creation: number): string => doubleHash(`${id}:${creation}`)

/**
 * Ids are hashed, because they can be file paths and this table is not encrypted. Two hashes make it unlikely that one
 * asset is taken for another.
 */
function doubleHash(text: string): string {
  const bytes = utf8(text)
  return `${xxHash32(bytes).toString(16)}-${xxHash32(bytes, 1).toString(16)}`
}
