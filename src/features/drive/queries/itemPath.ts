import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { DriveItem } from "@/worker/records"

/**
 * The path of an item in the drive. The whole item is the query key, because renaming or moving it changes the path.
 */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useItemPathQuery
} = createQueryModule({
  name: "useItemPathQuery",
  hasParams: true,
  fetch: ({ item: { type, uuid } }: { item: DriveItem }) =>
    nodeWorker.proxy(type === "directory" ? "directoryUUIDToPath" : "fileUUIDToPath", { uuid }),
  staleTime: 5000
})
