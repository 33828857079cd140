import type { LinkMembership } from "../api/sharing"
import type { Cloud } from "./cloud"
import { copyItems, isReadable, type ItemCopy, updateCopiesIfRenamed } from "./copies"
import { ownItems } from "./opener"
import { addItemToDirectoryPublicLink, type FolderLink, sealForLink } from "./publicLinks"
import type { CloudFileMetadata, CloudFolderMetadata } from "./records"
import { retryWhileOffline } from "./retryWhileOffline"
import { shareWith } from "./sharing"
import { unlessGone, unlessLinkGone } from "./unlessGone"

// Shares and links hold their own copies of an item's metadata, which these functions keep up to date. A link that is
// removed during an update does not fail the others.

type Metadata = CloudFileMetadata | CloudFolderMetadata

/**
 * Adds a new or moved item, with its content, to every share and link that includes its parent folder. Each request is
 * repeated by itself during an outage, so that a large folder does not start over.
 */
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
  const { holders, gaps } = await holdersOf(cloud, parent)
  if (holders.length > 0) {
    const item = { uuid, parent, metadata }
    await copyItems(
      cloud,
      type === "file"
        ? { items: [{ ...item, type }], folders: [] }
        : { items: [{ ...item, type: "folder" }], folders: [uuid] },
      copy => Promise.all(holders.map(({ storeCopy }) => storeCopy(copy)))
    )
  }
  await Promise.all(gaps.map(gap => addMissingFolder(cloud, gap)))
}

/** Gives a folder, with its content, to the receivers and links that should have it but never got it. */
export async function completeFolderCopies(cloud: Cloud, uuid: string): Promise<void> {
  const { gaps } = await holdersOf(cloud, uuid)
  await Promise.all(gaps.map(gap => addMissingFolder(cloud, gap)))
}

/** Gives a folder's content to a receiver or link that already has the folder itself. */
export async function completeContent(
  cloud: Cloud,
  { folder, holder }: { folder: string; holder?: string }
): Promise<void> {
  const { holders } = await holdersOf(cloud, folder)
  const { storeCopy } = holders.find(({ id }) => id === holder) ?? {}
  if (storeCopy) await copyContent(cloud, folder, storeCopy)
}

/** Copies everything below a folder, but not the folder itself. */
const copyContent = (cloud: Cloud, folder: string, storeCopy: StoreCopy): Promise<void> =>
  copyItems(cloud, { items: [], folders: [folder] }, async copy => copy.uuid !== folder && storeCopy(copy))

/** Stores a copy of an item for one receiver or link. */
type StoreCopy = (copy: ItemCopy) => Promise<unknown>

interface Holder {
  /** The receiver's email address, or the link's uuid. */
  id: string
  storeCopy: StoreCopy
}

/** A folder that is missing from a share or link, because its creation or move was interrupted. */
interface MissingFolder {
  folder: string
  storeCopy: StoreCopy
}

async function holdersOf(cloud: Cloud, uuid: string): Promise<{ holders: Holder[]; gaps: MissingFolder[] }> {
  const dir = cloud.sdk.api(3).dir()
  const [shared, linked] = await retryWhileOffline(() => Promise.all([dir.shared({ uuid }), dir.linked({ uuid })]))
  const link =
    ({ linkUUID, linkKey }: LinkMembership): StoreCopy =>
    copy =>
      unlessLinkGone(
        addItemToDirectoryPublicLink(cloud, { ...copy, linkUUID, linkKeyEncrypted: linkKey, expiration: "never" })
      )
  return {
    holders: [
      ...shared.users.map(user => ({ id: user.email, storeCopy: shareWith(cloud, user) })),
      ...linked.links.map(each => ({ id: each.linkUUID, storeCopy: link(each) }))
    ],
    gaps: [
      ...(shared.lacking ?? []).map(user => ({ folder: user.folder, storeCopy: shareWith(cloud, user) })),
      ...(linked.lacking ?? []).map(each => ({ folder: each.folder, storeCopy: link(each) }))
    ]
  }
}

/** The folder itself is copied last, so that it still counts as missing if this is interrupted too. */
async function addMissingFolder(cloud: Cloud, { folder: uuid, storeCopy }: MissingFolder): Promise<void> {
  const { sdk } = cloud
  const { parent, nameEncrypted } = await retryWhileOffline(() => sdk.api(3).dir().get({ uuid }))
  const metadata = await ownItems(sdk).directory(nameEncrypted)
  if (!isReadable({ uuid, metadata })) return
  await copyContent(cloud, uuid, storeCopy)
  await storeCopy({ uuid, parent, type: "folder", metadata })
}

/** Updates the item's metadata in every share and link that includes it. */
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
  if (users.length + links.length > 0) await updateCopiesIfRenamed(cloud, { uuid, metadata })
}

export async function renameSharedItem(
  { sdk }: Cloud,
  { uuid, receiverId, metadata, publicKey }: Copy & { receiverId: number; publicKey: string }
): Promise<void> {
  assertReadable({ uuid, metadata })
  const sealed = await sdk.getWorker().crypto.encrypt.metadataPublic({ metadata: JSON.stringify(metadata), publicKey })
  await sdk.api(3).item().sharedRename({ uuid, receiverId, metadata: sealed })
}

export async function renamePubliclyLinkedItem(
  { sdk }: Cloud,
  { uuid, linkUUID, linkKeyEncrypted, metadata }: Copy & FolderLink
): Promise<void> {
  assertReadable({ uuid, metadata })
  await sdk
    .api(3)
    .item()
    .linkedRename({ uuid, linkUUID, metadata: await sealForLink(sdk, metadata, linkKeyEncrypted) })
}

type Copy = Pick<ItemCopy, "uuid" | "metadata">

function assertReadable(copy: Copy): void {
  if (!isReadable(copy)) throw new Error("Cannot rename item with malformed metadata.")
}
