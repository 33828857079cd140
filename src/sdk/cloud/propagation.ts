import type { Cloud } from "./cloud"
import { copyItems, isReadable, type ItemCopy } from "./copies"
import { addItemToDirectoryPublicLink, type FolderLink, sealForLink } from "./publicLinks"
import type { CloudFileMetadata, CloudFolderMetadata } from "./records"
import { shareItem } from "./sharing"
import { unlessGone, unlessLinkGone } from "./unlessGone"

// Receivers and links hold copies of an item's metadata. Whatever changes it, or brings an item to them, ends here. One
// that ends in the meantime takes nothing from the others.

type Metadata = CloudFileMetadata | CloudFolderMetadata

/** Gives a new or moved item, with all that is in it, to everyone who has the folder it is in now. */
export async function checkIfItemParentIsShared(
  cloud: Cloud,
  {
    type,
    parent,
    uuid,
    itemMetadata: metadata
  }: { type: "file" | "directory"; parent: string; uuid: string; itemMetadata: Metadata }
): Promise<void> {
  if (!isReadable({ uuid, metadata })) return
  const dir = cloud.sdk.api(3).dir()
  const [{ users }, { links }] = await Promise.all([dir.shared({ uuid: parent }), dir.linked({ uuid: parent })])
  if (users.length + links.length === 0) return
  const item = { uuid, parent, metadata }
  await copyItems(
    cloud.sdk,
    type === "file"
      ? { items: [{ ...item, type }], folders: [] }
      : { items: [{ ...item, type: "folder" }], folders: [uuid] },
    copy =>
      Promise.all([
        ...users.map(({ email, publicKey }) => shareItem(cloud, { ...copy, email, publicKey })),
        ...links.map(({ linkUUID, linkKey }) =>
          unlessLinkGone(
            addItemToDirectoryPublicLink(cloud, { ...copy, linkUUID, linkKeyEncrypted: linkKey, expiration: "never" })
          )
        )
      ])
  )
}

/** Gives everyone who has the item its new metadata. */
export async function checkIfItemIsSharedForRename(
  cloud: Cloud,
  { uuid, itemMetadata: metadata }: { uuid: string; itemMetadata: Metadata }
): Promise<void> {
  if (!isReadable({ uuid, metadata })) return
  const item = cloud.sdk.api(3).item()
  const [{ users }, { links }] = await Promise.all([item.shared({ uuid }), item.linked({ uuid })])
  await Promise.all([
    ...users.map(({ id, publicKey }) =>
      unlessGone(renameSharedItem(cloud, { uuid, receiverId: id, metadata, publicKey }))
    ),
    ...links.map(({ linkUUID, linkKey }) =>
      unlessLinkGone(renamePubliclyLinkedItem(cloud, { uuid, linkUUID, linkKeyEncrypted: linkKey, metadata }))
    )
  ])
}

export async function renameSharedItem(
  { sdk }: Cloud,
  { uuid, receiverId, metadata, publicKey }: Copy & { receiverId: number; publicKey: string }
): Promise<void> {
  refuseUnreadable({ uuid, metadata })
  const sealed = await sdk.getWorker().crypto.encrypt.metadataPublic({ metadata: JSON.stringify(metadata), publicKey })
  await sdk.api(3).item().sharedRename({ uuid, receiverId, metadata: sealed })
}

export async function renamePubliclyLinkedItem(
  { sdk }: Cloud,
  { uuid, linkUUID, linkKeyEncrypted, metadata }: Copy & FolderLink
): Promise<void> {
  refuseUnreadable({ uuid, metadata })
  await sdk
    .api(3)
    .item()
    .linkedRename({ uuid, linkUUID, metadata: await sealForLink(sdk, metadata, linkKeyEncrypted) })
}

type Copy = Pick<ItemCopy, "uuid" | "metadata">

function refuseUnreadable(copy: Copy): void {
  if (!isReadable(copy)) throw new Error("Cannot rename item with malformed metadata.")
}
