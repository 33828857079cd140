import { createQueryModule } from "@/core/query/createQueryModule"
import { queryCache, queryClient } from "@/core/query/queryClient"
import { restoreRemainingQueries } from "@/core/query/restoreQueries"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { WorkerParams, WorkerResult } from "@/worker/functions"
import type { DriveItem } from "@/worker/records"
import type { DriveItemsQueryParams } from "./driveItems"

export type DirectorySize = WorkerResult<"fetchDirectorySize">

/** Sizes are cached for a while, because adding up a large folder tree is expensive for the platform. */
const STALE_TIME_MS = 5 * 60_000
/** The delay before folder sizes are refetched, which lets the changes of a bulk action share one refetch. */
const REFETCH_DELAY_MS = 300

/** The total size and item counts of a folder, including subfolders. Visible folders are fetched one at a time. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useDirectorySizeQuery,
  get: directorySizeQueryGet
} = createQueryModule({
  name: "useDirectorySizeQuery",
  hasParams: true,
  fetch: (params: WorkerParams<"fetchDirectorySize">): Promise<DirectorySize> =>
    nodeWorker.proxy("fetchDirectorySize", params),
  staleTime: STALE_TIME_MS,
  oneAtATime: true
})

/** Returns the parameters for the size of a folder as a list shows it. */
export const directorySizeParams = (
  { uuid, isShared, sharerId, receiverId }: DriveItem,
  { of }: Pick<DriveItemsQueryParams, "of">
): WorkerParams<"fetchDirectorySize"> => ({
  uuid,
  sharerId: of === "sharedIn" && isShared ? sharerId : undefined,
  receiverId: of === "sharedOut" && isShared ? receiverId : undefined,
  trash: of === "trash" || undefined
})

/** Returns whether an item is known to have no content. A folder counts as empty only once its size has been fetched. */
export const isKnownToBeEmpty = (item: DriveItem, list: Pick<DriveItemsQueryParams, "of">): boolean =>
  item.type === "file" ? item.size === 0 : directorySizeQueryGet(directorySizeParams(item, list))?.size === 0

/**
 * Marks all folder sizes as stale. A change affects every ancestor folder, and those are not all known here. The
 * entries are backdated instead of invalidated, because that also survives a restart.
 */
export function markDirectorySizesStale(): void {
  const changedAt = Date.now()
  backdateSizes(changedAt)
  // Shortly after a start, some sizes are still on disk.
  if (queryCache.reader) void restoreRemainingQueries().then(() => backdateSizes(changedAt))
}

function backdateSizes(changedAt: number): void {
  const updatedAt = changedAt - STALE_TIME_MS
  for (const { queryKey, state } of queryCache.allNamed(BASE_QUERY_KEY)) {
    const isAffected = state.dataUpdatedAt > updatedAt && state.dataUpdatedAt <= changedAt
    if (isAffected) queryClient.setQueryData(queryKey, state.data, { updatedAt })
  }
}

let refetchTimer: ReturnType<typeof setTimeout> | undefined

/** Marks all folder sizes as stale and refetches those that are on screen. */
export function refreshDirectorySizes(): void {
  markDirectorySizesStale()
  clearTimeout(refetchTimer)
  refetchTimer = setTimeout(
    () => void queryClient.refetchQueries({ queryKey: [BASE_QUERY_KEY], type: "active" }),
    REFETCH_DELAY_MS
  )
}
