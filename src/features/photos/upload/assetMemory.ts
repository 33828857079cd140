import { sqlite } from "@/core/storage/sqlite"
import { utf8 } from "@/sdk/crypto/bytes"
import { xxHash32 } from "@/sdk/crypto/xxhash32"
import type { CameraUploadItem } from "./localItems"

const KEY_PREFIX = "cameraUploadAsset:"

/** A file of the drive that holds the content of an asset. */
export interface Match {
  item: CameraUploadItem
  file: { uuid: string }
}

/** Which assets of this phone the files of the drive were made from, or have been found to be the same as. */
export class AssetMemory {
  private readonly filesByAsset = new Map<string, string[]>()
  private readonly files = new Set<string>()

  constructor(keys: string[] = []) {
    for (const key of keys) {
      const [uuid = "", asset = ""] = key.slice(KEY_PREFIX.length).split(":")
      this.files.add(uuid)
      this.filesByAsset.set(asset, [...(this.filesByAsset.get(asset) ?? []), uuid])
    }
  }

  /** Returns the UUIDs of the files that hold this asset. Some may have been deleted. */
  filesOf(item: CameraUploadItem): string[] {
    return this.files.size > 0 ? (this.filesByAsset.get(keyOf(item)) ?? []) : []
  }

  /** Returns whether any asset of this phone, even a deleted one, is known to be the same as this file. */
  knows({ uuid }: { uuid: string }): boolean {
    return this.files.has(uuid)
  }
}

/** If the database cannot be read, the memory is empty, and the assets are matched by their names and times again. */
export const loadAssetMemory = async (): Promise<AssetMemory> =>
  new AssetMemory(await sqlite.kvAsync.keys(KEY_PREFIX).catch(() => []))

export async function rememberMatches(matches: Match[]): Promise<void> {
  if (matches.length === 0) return
  const keys = matches.map(({ item, file }) => `${KEY_PREFIX}${file.uuid}:${keyOf(item)}`)
  // The first pass can match a whole library, so all rows are written by one statement.
  await sqlite.db.run("INSERT OR REPLACE INTO kv (key, value) SELECT value, '' FROM json_each(?)", JSON.stringify(keys))
}

export const forgetMatches = async (): Promise<void> => sqlite.kvAsync.remove(await sqlite.kvAsync.keys(KEY_PREFIX))

/**
 * Identifies an asset by its id and creation time, because systems reuse ids. They are hashed, because an id can be a file
 * path and this table is not encrypted. Two hashes make it unlikely that one asset is taken for another.
 */
function keyOf({ asset, creation }: CameraUploadItem): string {
  const bytes = utf8(`${asset.id}:${creation}`)
  return `${xxHash32(bytes).toString(16)}-${xxHash32(bytes, 1).toString(16)}`
}
