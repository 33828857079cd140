import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { DriveFile, DriveItem, FilePublicLinkStatus } from "@/worker/records"
import { fetchVersionUUIDs } from "../currentVersion"

export interface PublicLink extends Pick<FilePublicLinkStatus, "password" | "expiration" | "expirationText"> {
  /** The linked item. A file's link stays with the version that it was created for. */
  item: DriveItem
  /** The UUID of the link, not of the item. */
  uuid: string
  /** For a file, its encryption key. For a folder, the encrypted link key as the platform stores it. */
  key: string
  downloadButton: boolean
  /** False once the link has expired. The platform then keeps its settings, but no longer lets visitors in. */
  isOpen: boolean
}

export interface ItemPublicLinkStatus {
  item: DriveItem
  /** The links of the item and of a file's other versions. The item's own link is the first. */
  links: PublicLink[]
}

interface Params {
  item: DriveItem
}

/** The public links of an item, with their settings. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useItemPublicLinkStatusQuery,
  refetch: itemPublicLinkStatusQueryRefetch,
  update: itemPublicLinkStatusQueryUpdate
} = createQueryModule({
  name: "useItemPublicLinkStatusQuery",
  hasParams: true,
  fetch: async ({ item }: Params): Promise<ItemPublicLinkStatus> => {
    const linkable = item.type === "file" ? [item, ...(await otherLinkedVersions(item))] : [item]
    const links = await Promise.all(linkable.map(loadLink))
    return { item, links: links.filter(link => link !== null) }
  }
})

/** The link through which visitors can open the item now, or one of its versions. */
export const openLinkOf = ({ links }: ItemPublicLinkStatus): PublicLink | undefined => links.find(link => link.isOpen)

async function otherLinkedVersions(file: DriveFile): Promise<DriveItem[]> {
  const others = (await fetchVersionUUIDs(file))?.filter(uuid => uuid !== file.uuid) ?? []
  if (others.length === 0) return []
  const linked = await nodeWorker.proxy("fetchCloudItems", { parent: "links", of: "links", receiverId: 0 })
  return linked.filter(({ uuid }) => others.includes(uuid))
}

async function loadLink(item: DriveItem): Promise<PublicLink | null> {
  const { enabled, uuid, key, password, expiration, expirationText, downloadBtn } = await loadStatus(item)
  if (!enabled || !uuid) return null
  const link = { item, uuid, key, password, expiration, expirationText, downloadButton: downloadBtn === 1 }
  // Ask the platform whether the link has expired, because the device's clock may be wrong.
  const isEndless = expirationText === "never" && expiration === 0
  const isOpen = isEndless || (await nodeWorker.proxy("visitPublicLink", { item, linkUUID: uuid }))
  return { ...link, isOpen }
}

async function loadStatus(item: DriveItem) {
  const { uuid } = item
  if (item.type === "file") return { ...(await nodeWorker.proxy("filePublicLinkStatus", { uuid })), key: item.key }
  const { exists, ...status } = await nodeWorker.proxy("directoryPublicLinkStatus", { uuid })
  return { ...status, enabled: exists }
}
