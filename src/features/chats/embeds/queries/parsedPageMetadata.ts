/*
 * Caches for a day what the address behind a link serves. Failures to load or read the page arrive
 * as data of type "error", not as a failed query.
 */
import { createQueryModule } from "@/core/query/createQueryModule"
import { WebpageMetadataParser } from "../webpage/webpageMetadataParser"

const DAY_MS = 24 * 60 * 60 * 1000

export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatEmbedParsedPageMetadataQuery
} = createQueryModule({
  name: "useChatEmbedParsedPageMetadataQuery",
  hasParams: true,
  fetch: ({ link }: { link: string }) => new WebpageMetadataParser(link).parseWebpageMetadata(),
  staleTime: DAY_MS,
  gcTime: DAY_MS,
  refetchOnReturn: true,
  quiet: true
})
