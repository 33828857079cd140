import { getPreviewTypeFromMime, type PreviewType } from "@/core/utils/previewType"
import { type Answer, request, type RequestOptions } from "@/device/request"
import { extractMetadata, type PageMetadataSummary, summarize } from "./webpageMetadata"

export type ParsedPageMetadata =
  | { type: "html"; metadata: PageMetadataSummary }
  | { type: Exclude<PreviewType, "unknown">; uri: string }
  // The error is a plain object, because results are stored as JSON.
  | { type: "error"; error: { message: string } }

const TIMEOUT_MS = 15_000
/** The download of a page stops after this many bytes, because its metadata is at the top. */
const MAX_PAGE_BYTES = 1024 ** 2

/** Finds out what an address serves and, for a web page, what the page says about itself. */
export class WebpageMetadataParser {
  constructor(private readonly url: string) {}

  /** Never rejects: every failure becomes an outcome of type "error". */
  async parseWebpageMetadata(): Promise<ParsedPageMetadata> {
    try {
      return await this.parse()
    } catch (error) {
      return { type: "error", error: { message: error instanceof Error ? error.message : "Unknown error." } }
    }
  }

  private async parse(): Promise<ParsedPageMetadata> {
    const { headers } = await this.request({ method: "HEAD" })
    const contentType = headers.get("content-type")?.toLowerCase() ?? ""
    if (!contentType.includes("text/html")) {
      const type = getPreviewTypeFromMime(contentType)
      if (type === "unknown") throw new Error("Unknown content type.")
      return { type, uri: this.url }
    }
    const { bytes } = await this.request({ maxBytes: MAX_PAGE_BYTES, truncate: true })
    return { type: "html", metadata: summarize(await extractMetadata(new TextDecoder().decode(bytes), this.url)) }
  }

  private async request(options: Omit<RequestOptions, "timeout">): Promise<Answer> {
    const answer = await request(this.url, { ...options, timeout: TIMEOUT_MS, publicOnly: true })
    if (answer.status !== 200) throw new Error("Failed to fetch webpage metadata.")
    return answer
  }
}
