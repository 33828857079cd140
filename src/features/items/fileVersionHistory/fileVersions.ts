import { createQueryModule } from "@/core/query/createQueryModule"
import { t } from "@/core/text/i18n"
import { nodeWorker } from "@/core/worker/nodeWorker"

export interface FileVersion {
  /** The version's UUID. The current version has the file's own UUID. */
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
  fetch: async (file: { uuid: string }) => {
    const listing = await nodeWorker.proxy("fetchFileVersions", file)
    // The response does not say which version is current, and callers assume that `file` is.
    if (!(await nodeWorker.proxy("isCurrentFileVersion", file))) throw new Error(t("errors.fileChanged"))
    return listing
  }
})
