import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { DriveItem, FilePublicLinkStatus } from "@/worker/records"

export type ItemPublicLinkStatus =
  | { item: DriveItem; enabled: false }
  | ({
      item: DriveItem
      enabled: true
      /** The UUID of the link, not of the item. */
      uuid: string
      /** For a file, its encryption key. For a folder, the encrypted link key as the server stores it. */
      key: string
      downloadButton: boolean
    } & Pick<FilePublicLinkStatus, "password" | "expiration" | "expirationText">)

interface Params {
  item: DriveItem
}

/** Whether an item has a public link, and with which settings. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useItemPublicLinkStatusQuery,
  refetch: itemPublicLinkStatusQueryRefetch
} = createQueryModule({
  name: "useItemPublicLinkStatusQuery",
  hasParams: true,
  fetch: async ({ item }: Params): Promise<ItemPublicLinkStatus> => {
    const { enabled, key, ...link } = await load(item)
    if (!enabled || !link.uuid) return { item, enabled: false }
    const { uuid, password, expiration, expirationText, downloadBtn } = link
    return { item, enabled, uuid, key, password, expiration, expirationText, downloadButton: downloadBtn === 1 }
  }
})

async function load(item: DriveItem) {
  const { uuid } = item
  if (item.type === "file") return { ...(await nodeWorker.proxy("filePublicLinkStatus", { uuid })), key: item.key }
  const { exists, ...status } = await nodeWorker.proxy("directoryPublicLinkStatus", { uuid })
  return { ...status, enabled: exists }
}
