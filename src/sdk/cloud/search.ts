import type { SearchHit, SearchItem } from "../api/drive"
import { foldForSearch } from "../crypto/hashes"
import { promiseAllChunked } from "../utils/lists"
import type { Cloud } from "./cloud"
import { ownItems } from "./opener"
import type { CloudFileMetadata, CloudFolderMetadata } from "./records"
import { itemsBelow } from "./tree"

export type GlobalSearchResult = SearchHit & {
  metadataDecrypted: CloudFileMetadata | CloudFolderMetadata
  /** Names of the ancestor folders; "default" stands for the base folder. */
  metadataPathDecrypted: string[]
}

export interface SearchIndexRebuildProgress {
  type: "gettingTree" | "generatingHashes" | "adding"
  /** Number of hashes generated so far. */
  generated: number
  /** Number of hashes uploaded so far. */
  added: number
  id: unknown
}

/** The most hashes that the platform accepts in one request. */
const MAX_BATCH_SIZE = 10_000

/** Builds an item's search index entries, which are keyed hashes of the parts of its name. */
export async function generateSearchItems(
  { sdk }: Cloud,
  { name, type, uuid }: { name: string; type: SearchItem["type"]; uuid: string }
): Promise<SearchItem[]> {
  const hmacKey = await sdk.generateHMACKey()
  const hashes = await sdk.getWorker().crypto.utils.generateSearchIndexHashes({ input: name, hmacKey })
  return hashes.map(hash => ({ hash, uuid, type }))
}

/** Adds an item to the search index. Call it for every new or renamed item. */
export async function addToSearch(cloud: Cloud, item: { name: string; type: SearchItem["type"]; uuid: string }) {
  await cloud.sdk
    .api(3)
    .search()
    .add({ items: await generateSearchItems(cloud, item) })
}

/** Searches the whole drive for items whose name contains the text. */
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
  // Filter out false hits: the index keeps the hashes of old names, and a long query matches by its prefix only.
  const term = foldForSearch(text)
  const found = opened.filter(({ metadataDecrypted: { name } }) => name !== "" && foldForSearch(name).includes(term))
  return [...new Map(found.map(item => [`${item.uuid}:${item.type}`, item])).values()]
}

/** Adds every item in the drive to the search index. Existing entries are kept. */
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
    // Upload in batches to limit memory: a name has hundreds of hashes, and a drive can have 100,000 names.
    let waiting: SearchItem[] = []
    for (const { path, item } of [...directories, ...files]) {
      if (path === "/") continue
      const entries = await generateSearchItems(cloud, item)
      generated += entries.length
      report("generatingHashes")
      waiting.push(...entries)
      while (waiting.length >= MAX_BATCH_SIZE) {
        await add(waiting.slice(0, MAX_BATCH_SIZE))
        waiting = waiting.slice(MAX_BATCH_SIZE)
      }
    }
    if (waiting.length > 0) await add(waiting)
  })
}
