import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

export interface FileVersion {
  /** The current version has the file's own UUID. */
  uuid: string
  timestamp: number
}

/** The stored versions of a file, in no particular order. Fails if `uuid` is no longer the file's current version. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useFileVersionsQuery,
  refetch: fileVersionsQueryRefetch
} = createQueryModule({
  name: "useFileVersionsQuery",
  hasParams: true,
  fetch: (params: { uuid: string }) => nodeWorker.proxy("fetchFileVersions", params)
})
