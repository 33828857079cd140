import type { Cloud } from "./cloud"
import { copyItems, isReadable, type ItemCopy, type OnCopied } from "./copies"
import { withFollowUp } from "./followUp"
import type { CloudFileMetadata, CloudFolderMetadata } from "./records"
import { retryWhileOffline } from "./retryWhileOffline"
import { unlessShareEnded } from "./unlessGone"

export interface Receiver {
  email: string
  publicKey: string
}

/** `parent` is "none" for the item that the user chose to share. */
export const shareItem = (
  { sdk, _semaphores }: Cloud,
  { uuid, parent, type, metadata, email, publicKey }: ItemCopy & Receiver
): Promise<void> =>
  _semaphores.share.hold(async () => {
    const sealed = await sdk
      .getWorker()
      .crypto.encrypt.metadataPublic({ metadata: JSON.stringify(metadata), publicKey })
    await retryWhileOffline(() => sdk.api(3).item().share({ uuid, parent, email, type, metadata: sealed }))
  })

/** How many items are shared before the platform is asked again whether the receiver still has their folder. */
const SHARES_PER_CHECK = 50

/**
 * Returns a function that shares items with one receiver. Sharing a large folder takes minutes, and the owner may end the
 * share meanwhile, here or on another device. The rest of that folder's content is then skipped.
 */
export function shareWith(cloud: Cloud, { email, publicKey }: Receiver): (item: ItemCopy) => Promise<void> {
  const ended = new Set<string>()
  let shared = 0
  return async item => {
    const { root } = item
    if (root && ++shared % SHARES_PER_CHECK === 0 && !(await hasFolder(cloud, root, email))) ended.add(root)
    if (!root || !ended.has(root)) await unlessShareEnded(shareItem(cloud, { ...item, email, publicKey }))
  }
}

async function hasFolder({ sdk }: Cloud, uuid: string, email: string): Promise<boolean> {
  const { users, lacking = [] } = await retryWhileOffline(() => sdk.api(3).dir().shared({ uuid }))
  return [...users, ...lacking].some(user => user.email.toLowerCase() === email.toLowerCase())
}

export async function shareItemsToUser(
  cloud: Cloud,
  {
    files,
    directories,
    email,
    onProgress
  }: {
    files: { uuid: string; metadata: CloudFileMetadata }[]
    directories: { uuid: string; metadata: CloudFolderMetadata }[]
    email: string
    onProgress?: OnCopied
  }
): Promise<void> {
  const { publicKey } = await cloud.sdk.api(3).user().publicKey({ email })
  const items = [
    ...files.map(file => ({ ...file, parent: "none", type: "file" as const })),
    ...directories.map(directory => ({ ...directory, parent: "none", type: "folder" as const }))
  ].filter(isReadable)
  const folders = items.filter(({ type }) => type === "folder").map(({ uuid }) => uuid)
  const share = () => copyItems(cloud, { items, folders }, shareWith(cloud, { email, publicKey }), onProgress)
  // Each folder has a follow-up of its own, which ends when everything has been shared.
  const shareWithFollowUps = folders.reduce(
    (work, uuid) => () => withFollowUp(cloud, { uuid, type: "directory", change: "shared", holder: email }, work),
    share
  )
  await shareWithFollowUps()
}

/** Ends a share as its owner. */
export const stopSharingItem = ({ sdk }: Cloud, share: { uuid: string; receiverId: number }): Promise<void> =>
  sdk.api(3).item().sharedOut().remove(share)

/** Ends a share as its receiver. */
export const removeSharedItem = ({ sdk }: Cloud, { uuid }: { uuid: string }): Promise<void> =>
  sdk.api(3).item().sharedIn().remove({ uuid })
