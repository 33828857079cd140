/*
 * Fetches the title, author and thumbnail address of a video from the site's oEmbed endpoint and
 * validates them before a card can use them. A request that fails becomes a ConnectionError,
 * whereas an answer with the wrong status or shape becomes a plain Error.
 */
import * as v from "valibot"
import { createQueryModule } from "@/core/query/createQueryModule"
import { ConnectionError } from "@/core/worker/connectionError"
import { isPublicAddress } from "@/device/isPublicAddress"
import { request } from "@/device/request"
import { settings } from "@/settings"

const TIMEOUT_MS = 60_000
/**
 * A longer answer is cut at this size, and the incomplete JSON then fails the schema.
 */
const MAX_RESPONSE_BYTES = 64 * 1024

const nonEmptyString = v.pipe(v.string(), v.nonEmpty())
/**
 * Parsing the JSON is a step of the schema, so malformed text is reported by safeParse like a
 * missing field and does not throw.
 */
const OEmbed = v.pipe(
  v.string(),
  v.parseJson(),
  v.object({
    title: nonEmptyString,
    author_name: nonEmptyString,
    thumbnail_url: v.pipe(v.string(), v.check(isPublicAddress))
  })
)

export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useChatEmbedYouTubeQuery
} = createQueryModule({
  name: "useChatEmbedYouTubeQuery",
  hasParams: true,
  fetch: async ({ videoId }: { videoId: string }) => {
    if (!videoId) throw new Error("No videoId provided.")
    const site = `https://${settings.hosts.video}`
    const { status, bytes } = await request(`${site}/oembed?url=${site}/watch?v=${videoId}&format=json`, {
      headers: { "Content-Type": "application/json", Accept: "application/json" },
      timeout: TIMEOUT_MS,
      maxBytes: MAX_RESPONSE_BYTES,
      truncate: true
    }).catch(() => {
      throw new ConnectionError("The video site could not be reached.")
    })
    const answer = v.safeParse(OEmbed, new TextDecoder().decode(bytes))
    if (status !== 200 || !answer.success) throw new Error("Failed to fetch YouTube data.")
    return answer.output
  },
  staleTime: Infinity,
  refetchOnReturn: true,
  quiet: true
})
