import type { OrvexSDK } from "../orvexSDK"
import { promiseAllChunked } from "../utils/lists"
import { ownItems } from "./opener"
import { type CloudFileMetadata, type CloudFolderMetadata, isUnreadable } from "./records"
import { unlessGone } from "./unlessGone"

/** An item as one of its receivers or links gets it: its metadata is sealed once more for each of them. */
export interface ItemCopy {
  uuid: string
  /** Within the share or link, whose top has a word here. */
  parent: string
  type: "file" | "folder"
  metadata: CloudFileMetadata | CloudFolderMetadata
}

/** Nothing else is copied: a placeholder would become the item's name for everyone. */
export const isReadable = ({ uuid, metadata }: Pick<ItemCopy, "uuid" | "metadata">): boolean =>
  !isUnreadable({ uuid, name: metadata.name })

export type OnCopied = (done: number, total: number) => void

interface SealedItem extends Omit<ItemCopy, "metadata"> {
  sealed: string
}

/**
 * Copies the given items, then all that is in the given folders. Whatever arrives or is renamed meanwhile cannot know of a
 * copy that is still to be made, so the folders are read again until there is nothing new in them.
 */
export async function copyItems(
  sdk: OrvexSDK,
  { items, folders }: { items: ItemCopy[]; folders: string[] },
  copy: (item: ItemCopy) => Promise<unknown>,
  onCopied?: OnCopied
): Promise<void> {
  const given = new Set(items.map(({ uuid }) => uuid))
  const copied = new Map<string, string>()
  let done = 0
  let total = 0
  const copyOne = async (item: ItemCopy) => {
    await copy(item)
    onCopied?.(++done, total)
  }

  for (let left = items; ; left = []) {
    const found = (await promiseAllChunked(folders.map(uuid => contentOf(sdk, uuid))))
      .flat()
      .filter(({ uuid, sealed }) => !given.has(uuid) && copied.get(uuid) !== sealed)
    if (left.length + found.length === 0) return
    for (const { uuid, sealed } of found) copied.set(uuid, sealed)
    const content = (await opened(sdk, found)).filter(isReadable)
    total += left.length + content.length
    // The top ones first: the rest hangs on them.
    await promiseAllChunked(left.map(copyOne))
    // In a large folder, something is deleted meanwhile.
    await promiseAllChunked(content.map(item => unlessGone(copyOne(item))))
  }
}

async function contentOf(sdk: OrvexSDK, uuid: string): Promise<SealedItem[]> {
  const { folders, files } = await sdk.api(3).dir().download({ uuid, skipCache: true })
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
