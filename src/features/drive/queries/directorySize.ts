import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { WorkerParams, WorkerResult } from "@/worker/functions"

export type DirectorySize = WorkerResult<"fetchDirectorySize">

/** Adding up a large tree is work for the platform. */
const GOOD_FOR = 5 * 60_000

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
