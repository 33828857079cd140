import { MAX_CONCURRENT_SHARES } from "../constants"
import type { OrvexSDK } from "../orvexSDK"
import { promiseAllChunked } from "../utils/lists"
import type { Cloud } from "./cloud"
import { ownItems } from "./opener"
import { type CloudFileMetadata, type CloudFolderMetadata, isUnreadable } from "./records"
import { retryWhileOffline } from "./retryWhileOffline"
import { Task } from "./task"
import { unlessGone } from "./unlessGone"

/** An item to add to a share or link. Its metadata is encrypted separately for each receiver and link. */
export interface ItemCopy {
  uuid: string
  /** The parent's uuid, or "none" for the root of a share and "base" for the root of a link. */
  parent: string
  type: "file" | "folder"
  metadata: CloudFileMetadata | CloudFolderMetadata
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
 * An item that was moved out of the folders meanwhile may have been renamed too, and its copy could then have replaced a
 * newer one. Such items get their current name afterwards.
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
  const task = new Task()
  let done = 0
  let total = 0
  const copyOne = async (item: ItemCopy) => {
    await copy(item)
    onCopied?.(++done, total)
  }

  for (let left = items; ; left = []) {
    const listed = (await promiseAllChunked(folders.map(uuid => contentOf(sdk, uuid)))).flat()
    const found = listed.filter(({ uuid, sealed }) => !given.has(uuid) && copied.get(uuid)?.sealed !== sealed)
    if (left.length + found.length === 0) {
      for (const { uuid } of listed) copied.delete(uuid)
      break
    }
    for (const item of found) copied.set(item.uuid, item)
    const content = (await opened(sdk, found)).filter(isReadable)
    total += left.length + content.length
    // Copy the top-level items first, because the others need their parents to exist.
    await task.inParallel(left, MAX_CONCURRENT_SHARES, copyOne)
    // Ignore items that were deleted since the folder was listed.
    await task.inParallel(content, MAX_CONCURRENT_SHARES, async item => void (await unlessGone(copyOne(item))))
  }
  await task.inParallel(copied.values(), MAX_CONCURRENT_SHARES, ({ uuid, type }) =>
    retryWhileOffline(() =>
      cloud.completeFollowUp({ uuid, type: type === "file" ? "file" : "directory", change: "renamed" })
    )
  )
}

async function contentOf(sdk: OrvexSDK, uuid: string): Promise<SealedItem[]> {
  const { folders, files } = await retryWhileOffline(() => sdk.api(3).dir().download({ uuid, skipCache: true }))
  return [
    ...folders.map(({ uuid, parent, name }) => ({ uuid, parent, type: "folder" as const, sealed: name })),
    ...files.map(({ uuid, parent, metadata }) => ({ uuid, parent, type: "file" as const, sealed: metadata }))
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
