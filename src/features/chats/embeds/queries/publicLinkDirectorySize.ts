/*
 * Asks the node worker for the size of a folder behind a public link, in a query separate from the
 * one for the link's info.
 */
import { createQueryModule } from "@/core/query/createQueryModule"
import { nodeWorker } from "@/core/worker/nodeWorker"

export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatEmbedOrvexPublicLinkDirectorySizeQuery
} = createQueryModule({
  name: "useChatEmbedOrvexPublicLinkDirectorySizeQuery",
  hasParams: true,
  fetch: (folder: { uuid: string; linkUUID: string }) => nodeWorker.proxy("directorySizePublicLink", folder),
  quiet: true
})
