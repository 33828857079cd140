import { createQueryModule } from "@/core/query/createQueryModule"
import { queryCache, queryClient } from "@/core/query/queryClient"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { WorkerParams, WorkerResult } from "@/worker/functions"

export type DirectorySize = WorkerResult<"fetchDirectorySize">

/** Adding up a large tree is work for the platform. */
const GOOD_FOR = 5 * 60_000
/** Lets the changes of a bulk action share one refetch. */
const REFETCH_DELAY_MS = 300

/** All that lies in a folder, at any depth. A list asks for folder after folder, as long as they are in sight. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useDirectorySizeQuery
} = createQueryModule({
  name: "useDirectorySizeQuery",
  hasParams: true,
  fetch: (params: WorkerParams<"fetchDirectorySize">): Promise<DirectorySize> =>
    nodeWorker.proxy("fetchDirectorySize", params),
  staleTime: GOOD_FOR,
  oneAtATime: true
})

/**
 * After a change of the drive's content. It affects every folder above, and those are not all known here, so all sizes are
 * fetched again when they are next shown. Backdating them, unlike invalidating, also lasts over a restart.
 */
export function markDirectorySizesStale(): void {
  const updatedAt = Date.now() - GOOD_FOR
  for (const { queryKey, state } of queryCache.allNamed(BASE_QUERY_KEY)) {
    if (state.dataUpdatedAt > updatedAt) queryClient.setQueryData(queryKey, state.data, { updatedAt })
  }
}

let refetchTimer: ReturnType<typeof setTimeout> | undefined

/** Also refetches the sizes that are on screen now. */
export function refreshDirectorySizes(): void {
  markDirectorySizesStale()
  clearTimeout(refetchTimer)
  refetchTimer = setTimeout(
    () => void queryClient.refetchQueries({ queryKey: [BASE_QUERY_KEY], type: "active" }),
    REFETCH_DELAY_MS
  )
}
