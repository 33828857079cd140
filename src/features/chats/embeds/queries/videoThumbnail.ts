import { createQueryModule } from "@/core/query/createQueryModule"
import { paths } from "@/core/storage/paths"
import { extensionOf } from "@/core/utils/fileNames"
import { ConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { videoFrame } from "@/device/videoFrame"
import { getMessageLinkType, parseOrvexPublicLink } from "../../links"
import { linkHash } from "../linkHash"
import { publicLinkInfoQueryGet } from "./publicLinkInfo"

const FRAME = { time: 500, quality: 0.7 }

/**
 * The query for a video's thumbnail. It returns only the file name, because iOS moves the app's folders with every
 * update.
 */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatEmbedVideoThumbnailQuery
} = createQueryModule({
  name: "useChatEmbedVideoThumbnailQuery",
  hasParams: true,
  fetch: async ({ link, name }: { link: string; name: string }): Promise<string> => {
    const fileName = `chat-embed-video-thumbnail-${linkHash(link)}${safeExtension(name)}`
    if (!(await files.exists(pathOf(fileName)))) await files.move(await takeFrame(link), pathOf(fileName))
    return fileName
  },
  // Fetch one thumbnail at a time, so that scrolling past many videos does not open a stream for each.
  oneAtATime: true,
  quiet: true
})

export const videoThumbnailURL = (fileName: string): string => files.url(pathOf(fileName), "image/jpeg")

const pathOf = (fileName: string): string => `${paths.thumbnails()}/${fileName}`

/**
 * Returns a name's extension only if it is short and alphanumeric, because the name may be the end of an untrusted URL.
 */
function safeExtension(name: string): string {
  const extension = extensionOf(name)
  return /^\.[a-z0-9]{1,8}$/i.test(extension) ? extension : ""
}

async function takeFrame(link: string): Promise<string> {
  const source = sourceOf(link)
  const serverIsDown = () => new ConnectionError("Node worker HTTP server is not alive.")
  if (source === null || !(await nodeWorker.httpServerAlive())) throw serverIsDown()
  try {
    return await videoFrame.take(source, FRAME)
  } catch (error) {
    // If the stream URL has changed, the worker died. Report that as an outage rather than as a broken video.
    throw sourceOf(link) === source ? error : serverIsDown()
  }
}

/**
 * Returns the URL of a link's video. It is looked up for each attempt, because as a query parameter it would put the
 * worker's token into the cache key.
 */
function sourceOf(link: string): string | null {
  const publicLink = getMessageLinkType(link) === "orvexEmbed" ? parseOrvexPublicLink(link) : null
  if (!publicLink) return link
  const linked = publicLinkInfoQueryGet({ publicLink })
  if (linked?.type !== "file") throw new Error("This link does not point to a video.")
  return nodeWorker.buildStreamURL({ ...linked.data.info, key: publicLink.key })
}
