/*
 * Turns the HTML of a page into metadata in two steps. The tags that HtmlParser collects first
 * become one flat record, from which the summary then picks a source for each field of a card. A
 * missing tag is "" throughout, which is why the fallbacks are chained with || and not with ??.
 */
import { isPublicAddress } from "@/device/isPublicAddress"
import { UrlUtils } from "../urlUtils"
import { HtmlParser } from "./htmlParser"

/**
 * Derived from the function's result, so a field added there appears here too.
 */
export type WebpageMetadata = Awaited<ReturnType<typeof extractMetadata>>

/** The page metadata that a link card shows. All fields are plain text, and empty if the page does not provide them. */
export interface PageMetadataSummary {
  title: string
  description: string
  /**
   * Either "" or an absolute address that passed isPublicAddress.
   */
  image: string
  /**
   * The address as the page wrote it. It is not resolved, so it can be relative.
   */
  url: string
  siteName: string
  /**
   * Holds the page's plain description tag, even where `description` comes from the Open Graph
   * tag.
   */
  contentPreview: string
  /**
   * The unparsed text of the tag, which need not be a valid date.
   */
  publishDate: string
  themeColor: string
}

/** Extracts all metadata from a page's HTML. Relative URLs are resolved against `link`. */
export async function extractMetadata(html: string, link: string) {
  const { title, language, schemaType, values } = await HtmlParser.scan(html)
  // If a key is repeated, the first tag in the document wins. The parser stores keys in lower
  // case, so a key with capitals would never match here.
  const first = (key: string) => values.get(key)?.[0] ?? ""
  const name = (key: string) => first(`name:${key}`)
  const property = (key: string) => first(`property:${key}`)
  // The whole rel attribute forms one key. A link with rel="shortcut icon" is therefore not found
  // under "icon", and the favicon has to ask for both.
  const rel = (key: string) => first(`rel:${key}`)
  const resolved = (reference: string) => UrlUtils.resolveUrl(link, reference)

  return {
    title,
    description: name("description"),
    language,
    author: name("author"),
    copyright: name("copyright"),
    canonicalUrl: rel("canonical"),
    favicon: resolved(rel("icon") || rel("shortcut icon")),
    appleTouchIcon: resolved(rel("apple-touch-icon")),
    manifestUrl: resolved(rel("manifest")),
    themeColor: name("theme-color"),
    backgroundColor: name("background-color"),
    ogTitle: property("og:title"),
    ogDescription: property("og:description"),
    ogImage: resolved(property("og:image")),
    ogUrl: property("og:url"),
    ogSiteName: property("og:site_name"),
    ogType: property("og:type"),
    ogLocale: property("og:locale"),
    ogVideoUrl: resolved(property("og:video")),
    ogAudioUrl: resolved(property("og:audio")),
    twitterTitle: name("twitter:title"),
    twitterDescription: name("twitter:description"),
    twitterImage: resolved(name("twitter:image")),
    twitterCard: name("twitter:card"),
    twitterSite: name("twitter:site"),
    twitterCreator: name("twitter:creator"),
    fbAppId: property("fb:app_id"),
    articlePublishedTime: property("article:published_time"),
    articleModifiedTime: property("article:modified_time"),
    articleSection: property("article:section"),
    articleTags: values.get("property:article:tag") ?? [],
    publisherName: property("og:publisher") || name("publisher"),
    publisherLogo: property("og:publisher:logo"),
    robots: name("robots"),
    keywords: name("keywords"),
    appleMobileWebAppCapable: name("apple-mobile-web-app-capable"),
    msapplicationTileImage: resolved(name("msapplication-tileimage")),
    msapplicationTileColor: name("msapplication-tilecolor"),
    prevPage: resolved(rel("prev")),
    nextPage: resolved(rel("next")),
    schemaType
  }
}

/**
 * Open Graph values come first, then the page's own tags, then those for Twitter. With the title
 * "Plain" and a twitter:title of "Short", the card shows "Plain".
 */
export const summarize = (page: WebpageMetadata): PageMetadataSummary => ({
  title: page.ogTitle || page.title || page.twitterTitle,
  description: page.ogDescription || page.description || page.twitterDescription,
  // The card loads its picture without a press, so a page must not make it contact a host in the reader's own network.
  image: [page.ogImage, page.twitterImage, page.msapplicationTileImage].find(isPublicAddress) ?? "",
  url: page.ogUrl || page.canonicalUrl,
  siteName: page.ogSiteName || page.publisherName,
  contentPreview: page.description,
  publishDate: page.articlePublishedTime,
  themeColor: page.themeColor || page.backgroundColor
})
