/*
 * Looks up what a public link points to and decides whether it can have a card. Folders and files
 * take different worker calls, but both end in a result tagged with its type or in null. A link
 * that gets no card is therefore a successful query with no data to show, not a failed one.
 */
import { createQueryModule } from "@/core/query/createQueryModule"
import { getPreviewType, type PreviewType } from "@/core/utils/previewType"
import { isUndecryptable } from "@/core/utils/undecryptable"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { WorkerResult } from "@/worker/functions"
import type { ParsedPublicLink } from "../../links"

type LinkedFile = WorkerResult<"filePublicLinkInfo">
export type LinkedDirectory = WorkerResult<"directoryPublicLinkInfo">

/**
 * The file or folder behind a public link. It is null if the link gets no card, because it has a password or a wrong
 * key, or the file has no preview.
 */
type PublicLinkInfo =
  | { type: "directory"; data: { info: LinkedDirectory } }
  | { type: "file"; data: { info: LinkedFile; previewType: Exclude<PreviewType, "unknown"> } }
  | null

export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatEmbedOrvexPublicLinkInfoQuery,
  get: publicLinkInfoQueryGet
} = createQueryModule({
  name: "useChatEmbedOrvexPublicLinkInfoQuery",
  hasParams: true,
  fetch: async ({ publicLink }: { publicLink: ParsedPublicLink | null }): Promise<PublicLinkInfo> => {
    // PublicLinkEmbed passes null for a link it cannot parse and disables the query, so this only
    // catches a fetch started in spite of that.
    if (!publicLink) throw new Error("No publicLink provided.")
    const { type, uuid, key } = publicLink
    if (type === "directory") {
      const info = await nodeWorker.proxy("directoryPublicLinkInfo", { uuid, key })
      return isUndecryptable(info.metadata.name, uuid) ? null : { type, data: { info } }
    }
    // Checked before the info is requested, so a file with a password ends here after one worker
    // call.
    if ((await nodeWorker.proxy("filePublicLinkHasPassword", { uuid })).hasPassword) return null
    const info = await nodeWorker.proxy("filePublicLinkInfo", { uuid, key })
    const previewType = getPreviewType(info.name)
    return previewType === "unknown" ? null : { type, data: { info, previewType } }
  },
  quiet: true
})
