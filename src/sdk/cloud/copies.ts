import { MAX_CONCURRENT_SHARES } from "../constants"
import type { OrvexSDK } from "../orvexSDK"
import { promiseAllChunked } from "../utils/lists"
import type { Cloud } from "./cloud"
import { ownItems } from "./opener"
import { type CloudFileMetadata, type CloudFolderMetadata, isUnreadable } from "./records"
import { retryWhileOffline } from "./retryWhileOffline"
import { addToSearch } from "./search"
import { Task } from "./task"
import { unlessGone } from "./unlessGone"

/** An item to add to a share or link. Its metadata is encrypted separately for each receiver and link. */
export interface ItemCopy {
  uuid: string
  /** The parent's uuid, or "none" for the root of a share and "base" for the root of a link. */
  parent: string
  type: "file" | "folder"
  metadata: CloudFileMetadata | CloudFolderMetadata
  /** For the content of a copied folder: that folder's uuid. */
  root?: string
}

/** Only readable items may be copied, or the placeholder would become the item's name for every receiver. */
export const isReadable = ({ uuid, metadata }: Pick<ItemCopy, "uuid" | "metadata">): boolean =>
  !isUnreadable({ uuid, name: metadata.name })

export type OnCopied = (done: number, total: number) => void

interface SealedItem extends Omit<ItemCopy, "metadata"> {
  sealed: string
}

/**
 * Calls `copy` for the given items and then for everything in the given folders. Items may be added or renamed
 * meanwhile, so the folders are listed again until nothing has changed. After a failure no further item is copied.
 *
 * This does not show whether the given items, or those that were moved out of the folders meanwhile, have been renamed.
 * They are therefore looked up once more at the end.
 */
export async function copyItems(
  cloud: Cloud,
  { items, folders }: { items: ItemCopy[]; folders: string[] },
  copy: (item: ItemCopy) => Promise<unknown>,
  onCopied?: OnCopied
): Promise<void> {
  const { sdk } = cloud
  const given = new Set(items.map(({ uuid }) => uuid))
  const copied = new Map<string, SealedItem>()
  const unlisted = new Map(items.map(item => [item.uuid, item]))
  const task = new Task()
  const started = new Map<string, Promise<unknown>>()
  let done = 0
  let total = 0
  const copyOne = async (item: ItemCopy) => {
    await copy(item)
    onCopied?.(++done, total)
  }
  // The platform refuses the content of a folder whose share was ended, until it receives that folder again.
  const copyAfterParent = async (item: ItemCopy) => {
    await started.get(item.parent)
    // Ignore items that were deleted since the folder was listed.
    await unlessGone(copyOne(item))
  }

  for (let left = items; ; left = []) {
    const listed = (await promiseAllChunked(folders.map(uuid => contentOf(sdk, uuid)))).flat()
    const found = listed.filter(({ uuid, sealed }) => !given.has(uuid) && copied.get(uuid)?.sealed !== sealed)
    if (left.length + found.length === 0) {
      for (const { uuid } of listed) if (!given.has(uuid)) unlisted.delete(uuid)
      break
    }
    for (const item of found) copied.set(item.uuid, item)
    const content = (await opened(sdk, found)).filter(isReadable)
    for (const item of content) unlisted.set(item.uuid, item)
    total += left.length + content.length
    // Copy the top-level items first, because the others need their parents to exist.
    await task.inParallel(left, MAX_CONCURRENT_SHARES, copyOne)
    await task.inParallel(content, MAX_CONCURRENT_SHARES, item => {
      const copying = copyAfterParent(item)
      started.set(item.uuid, copying)
      return copying
    })
  }
  await task.inParallel(unlisted.values(), MAX_CONCURRENT_SHARES, item =>
    retryWhileOffline(() => updateCopiesIfRenamed(cloud, item))
  )
}

/**
 * Call this after writing copies of an item. Another device may have renamed the item meanwhile, and if its own copies
 * were written first, they have just been replaced by the former name.
 */
export async function updateCopiesIfRenamed(
  cloud: Cloud,
  { uuid, metadata: written }: Pick<ItemCopy, "uuid" | "metadata">
): Promise<void> {
  const type = "key" in written ? "file" : "directory"
  const update = async () => {
    const metadata = await currentMetadata(cloud.sdk, type, uuid)
    if (hasSameFields(metadata, written) || !isReadable({ uuid, metadata })) return
    await Promise.all([
      cloud.checkIfItemIsSharedForRename({ uuid, itemMetadata: metadata }),
      addToSearch(cloud, { type, uuid, name: metadata.name })
    ])
  }
  await unlessGone(update())
}

async function currentMetadata(sdk: OrvexSDK, type: "file" | "directory", uuid: string) {
  if (type === "file") return ownItems(sdk).file((await sdk.api(3).file().get({ uuid })).metadata)
  return ownItems(sdk).directory((await sdk.api(3).dir().get({ uuid })).nameEncrypted)
}

function hasSameFields(one: object, other: object): boolean {
  const fields = Object.keys({ ...one, ...other }).sort()
  return JSON.stringify(one, fields) === JSON.stringify(other, fields)
}

async function contentOf(sdk: OrvexSDK, root: string): Promise<SealedItem[]> {
  const { folders, files } = await retryWhileOffline(() => sdk.api(3).dir().download({ uuid: root, skipCache: true }))
  return [
    ...folders.map(({ uuid, parent, name }) => ({ uuid, parent, type: "folder" as const, root, sealed: name })),
    ...files.map(({ uuid, parent, metadata }) => ({ uuid, parent, type: "file" as const, root, sealed: metadata }))
  ]
}

function opened(sdk: OrvexSDK, items: SealedItem[]): Promise<ItemCopy[]> {
  const open = ownItems(sdk)
  return promiseAllChunked(
    items.map(async ({ sealed, ...item }) => ({
      ...item,
      metadata: await (item.type === "file" ? open.file(sealed) : open.directory(sealed))
    }))
  )
}
