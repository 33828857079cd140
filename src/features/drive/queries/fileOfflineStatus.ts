import { createQueryModule, type QueryOptions } from "@/core/query/createQueryModule"
import { sqlite } from "@/core/storage/sqlite"
import { applyUpdate, type Update } from "@/core/utils/update"
import { offlineCopyPath } from "../offlineCopy"

export type FileOfflineStatus = { exists: false } | { exists: true; path: string }

interface Params {
  uuid: string
}

/** The paths of all offline copies by UUID. One read of the index serves every row of every list. */
const { BASE_QUERY_KEY, fetchData, useData, patch, refetch } = createQueryModule({
  name: "useFileOfflineStatusQuery",
  fetch: async (): Promise<Readonly<Record<string, string>>> =>
    Object.fromEntries((await sqlite.offlineFiles.list()).map(item => [item.uuid, offlineCopyPath(item)])),
  staleTime: Infinity,
  local: true,
  persist: false
})
export { BASE_QUERY_KEY, refetch as fileOfflineStatusQueryRefetch }

/** Returns whether a file has an offline copy. `data` is undefined until the index has been read. */
export function useFileOfflineStatusQuery({ uuid }: Params, options?: QueryOptions): { data?: FileOfflineStatus } {
  const { data: copies } = useData(options)
  return { data: copies && statusOf(copies, uuid) }
}

export async function fetchFileOfflineStatus({ uuid }: Params): Promise<FileOfflineStatus> {
  return statusOf(await fetchData(), uuid)
}

export const fileOfflineStatusQueryUpdate = (change: { params: Params; updater: Update<FileOfflineStatus> }): void =>
  patch({
    updater: copies => {
      const { [change.params.uuid]: _, ...others } = copies
      const status = applyUpdate(change.updater, statusOf(copies, change.params.uuid))
      return status.exists ? { ...others, [change.params.uuid]: status.path } : others
    }
  })

function statusOf(copies: Readonly<Record<string, string>>, uuid: string): FileOfflineStatus {
  const path = copies[uuid]
  return path === undefined ? { exists: false } : { exists: true, path }
}
