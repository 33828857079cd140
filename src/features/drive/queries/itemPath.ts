import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { DriveItem } from "@/worker/records"

/** Where an item lies in the drive. The whole item names the query: renamed or moved it has another path. */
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
