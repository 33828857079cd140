import { nodeWorker } from "@/core/worker/nodeWorker"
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
  const created = (await fetchLinkStatus({ item: linked })).links.find(link => link.item.uuid === linked.uuid)
  if (!created) throw new Error(`No public link could be created for "${item.name}".`)
  return created
}

export async function removePublicLinks(links: PublicLink[]): Promise<void> {
  for (const { item, uuid } of links) {
    await nodeWorker.proxy("toggleItemPublicLink", { item, enable: false, linkUUID: uuid })
  }
}
