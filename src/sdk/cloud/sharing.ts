import type { Cloud } from "./cloud"
import { copyItems, isReadable, type ItemCopy, type OnCopied } from "./copies"
import { withFollowUp } from "./followUp"
import type { CloudFileMetadata, CloudFolderMetadata } from "./records"
import { retryWhileOffline } from "./retryWhileOffline"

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
  const share = () =>
    copyItems(cloud, { items, folders }, item => shareItem(cloud, { ...item, email, publicKey }), onProgress)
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
