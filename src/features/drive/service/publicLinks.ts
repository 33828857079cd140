/*
 * Creates, addresses and deletes public links through the worker. Creation first deletes the
 * expired links, then enables one for the file's current version and reads the link status again
 * to find it. Deletion also serves the action that disables all links of an item.
 */
import { bytesToHex } from "@noble/hashes/utils.js"
import { DIRECTORY_PUBLIC_LINK_BASE_URL, FILE_PUBLIC_LINK_BASE_URL } from "@/core/constants"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { utf8 } from "@/sdk/crypto/bytes"
import { currentVersionOf } from "../currentVersion"
import {
  fetchData as fetchLinkStatus,
  type ItemPublicLinkStatus,
  type PublicLink
} from "../queries/itemPublicLinkStatus"

/** Creates and returns a link to the item, or to the current version of a file. Expired links are deleted. */
export async function createPublicLink({ item, links }: ItemPublicLinkStatus): Promise<PublicLink> {
  await removePublicLinks(links.filter(({ isOpen }) => !isOpen))
  const linked = item.type === "file" ? ((await currentVersionOf(item)) ?? item) : item
  await nodeWorker.proxy("toggleItemPublicLink", { item: linked, enable: true, linkUUID: "" })
  // The status can include links of a file's other versions, so only one for the UUID just enabled
  // counts.
  const created = (await fetchLinkStatus({ item: linked })).links.find(link => link.item.uuid === linked.uuid)
  if (!created) throw new Error(`No public link could be created for "${item.name}".`)
  return created
}

/** Returns the address that visitors open. It contains the key. */
export async function publicLinkURL({ item, uuid, key }: PublicLink): Promise<string> {
  const [base, linkKey] =
    item.type === "file"
      ? [FILE_PUBLIC_LINK_BASE_URL, key]
      : [DIRECTORY_PUBLIC_LINK_BASE_URL, await nodeWorker.proxy("decryptDirectoryPublicLinkKey", { metadata: key })]
  // %23 is an encoded #, and the key follows as the hex of its UTF-8 bytes: "ab" would give
  // %236162.
  return `${base}${uuid}%23${bytesToHex(utf8(linkKey))}`
}

export async function removePublicLinks(links: PublicLink[]): Promise<void> {
  // Links are deleted one by one, so a failure leaves the later ones in place.
  for (const { item, uuid } of links) {
    await nodeWorker.proxy("toggleItemPublicLink", { item, enable: false, linkUUID: uuid })
  }
}
