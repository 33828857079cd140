import type { Cloud } from "./cloud"
import type { FollowUp } from "./followUp"
import { getDirectory, getFile } from "./lookups"
import type { ItemType } from "./names"
import { checkIfItemIsSharedForRename, checkIfItemParentIsShared, completeContent } from "./propagation"
import { isUnreadable } from "./records"
import { addToSearch } from "./search"
import { unlessGone } from "./unlessGone"

/**
 * Repeats the follow-up of an interrupted change with the item's current name. Does nothing if the item has since been
 * trashed, deleted, moved or replaced by a newer version, or if the change never took effect: sharing an item again that
 * stayed where it was could undo a "Stop sharing".
 */
export async function completeFollowUp(cloud: Cloud, { uuid, type, change, parent, holder }: FollowUp): Promise<void> {
  const complete = async () => {
    const item = await currentItem(cloud, uuid, type)
    if (!item || (parent !== undefined && item.parent !== parent)) return
    const { metadata } = item
    const copies = {
      renamed: () => checkIfItemIsSharedForRename(cloud, { uuid, itemMetadata: metadata }),
      placed: () => checkIfItemParentIsShared(cloud, { type, parent: item.parent, uuid, itemMetadata: metadata }),
      shared: () => completeContent(cloud, { folder: uuid, holder })
    }
    await Promise.all([copies[change](), addToSearch(cloud, { type, uuid, name: metadata.name })])
  }
  await unlessGone(complete())
}

async function currentItem(cloud: Cloud, uuid: string, type: ItemType) {
  const api = cloud.sdk.api(3)
  const { present } = await (type === "file" ? api.file() : api.dir()).present({ uuid })
  if (!present) return null
  const { parent, metadataDecrypted: metadata } = await (type === "file" ? getFile : getDirectory)(cloud, { uuid })
  return isUnreadable({ uuid, name: metadata.name }) ? null : { parent, metadata }
}
