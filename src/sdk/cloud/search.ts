import type { SearchHit, SearchItem } from "../api/drive"
import { foldForSearch } from "../crypto/hashes"
import { promiseAllChunked } from "../utils/lists"
import type { Cloud } from "./cloud"
import { ownItems } from "./opener"
import type { CloudFileMetadata, CloudFolderMetadata } from "./records"
import { itemsBelow } from "./tree"

export interface GlobalSearchResult extends SearchHit {
  metadataDecrypted: CloudFileMetadata | CloudFolderMetadata
  /** Names of the folders above; "default" stands for the base folder. */
  metadataPathDecrypted: string[]
}

export interface SearchIndexRebuildProgress {
  type: "gettingTree" | "generatingHashes" | "adding"
  /** Hashes so far. */
  generated: number
  /** Of them on the platform. */
  added: number
  id: unknown
}

/** The platform takes no more at once. */
const MOST_ADDED = 10_000

/** The platform finds names by keyed hashes of their parts. */
export async function generateSearchItems(
  { sdk }: Cloud,
  { name, type, uuid }: { name: string; type: SearchItem["type"]; uuid: string }
): Promise<SearchItem[]> {
  const hmacKey = await sdk.generateHMACKey()
  const hashes = await sdk.getWorker().crypto.utils.generateSearchIndexHashes({ input: name, hmacKey })
  return hashes.map(hash => ({ hash, uuid, type }))
}

/** Every new item passes here, and every item with a new name. */
export async function addToSearch(cloud: Cloud, item: { name: string; type: SearchItem["type"]; uuid: string }) {
  await cloud.sdk
    .api(3)
    .search()
    .add({ items: await generateSearchItems(cloud, item) })
}

/** Items whose name contains the text, wherever they lie. */
export async function queryGlobalSearch({ sdk }: Cloud, text: string): Promise<GlobalSearchResult[]> {
  const hmacKey = await sdk.generateHMACKey()
  const hash = await sdk.getWorker().crypto.utils.hashSearchIndex({ name: text, hmacKey })
  const { items } = await sdk
    .api(3)
    .search()
    .find({ hashes: [hash] })
  const open = ownItems(sdk)
  const nameOfFolder = async (sealed: string) => (sealed === "default" ? sealed : (await open.directory(sealed)).name)
  const opened = await promiseAllChunked(
    items.map(async item => ({
      ...item,
      metadataDecrypted: await (item.type === "directory" ? open.directory(item.metadata) : open.file(item.metadata)),
      metadataPathDecrypted: await Promise.all(item.metadataPath.map(nameOfFolder))
    }))
  )
  // The platform still has the hashes of former names, and none of the whole text when that is long.
  const term = foldForSearch(text)
  const found = opened.filter(({ metadataDecrypted: { name } }) => name !== "" && foldForSearch(name).includes(term))
  return [...new Map(found.map(item => [`${item.uuid}:${item.type}`, item])).values()]
}

/** Enters everything in the drive anew. What is entered already stays. */
export async function rebuildGlobalSearchIndex(
  cloud: Cloud,
  {
    onProgress,
    onProgressId: id
  }: { onProgress?: (progress: SearchIndexRebuildProgress) => void; onProgressId?: unknown } = {}
): Promise<void> {
  const { sdk } = cloud
  await sdk._locks.intensive.hold(async () => {
    let generated = 0
    let added = 0
    const report = (type: SearchIndexRebuildProgress["type"]) => onProgress?.({ type, generated, added, id })
    const add = async (items: SearchItem[]) => {
      await sdk.api(3).search().add({ items })
      added += items.length
      report("adding")
    }

    report("gettingTree")
    const { directories, files } = await itemsBelow(sdk, { uuid: sdk.config.baseFolderUUID })
    report("generatingHashes")
    // Sent as they come: a name has hundreds of hashes, and a drive a hundred thousand names.
    let waiting: SearchItem[] = []
    for (const { path, item } of [...directories, ...files]) {
      if (path === "/") continue
      const entries = await generateSearchItems(cloud, item)
      generated += entries.length
      report("generatingHashes")
      waiting.push(...entries)
      while (waiting.length >= MOST_ADDED) {
        await add(waiting.slice(0, MOST_ADDED))
        waiting = waiting.slice(MOST_ADDED)
      }
    }
    if (waiting.length > 0) await add(waiting)
  })
}
