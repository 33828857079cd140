/*
 * Finds links in message texts, decides how each is previewed, and reads ids and keys out of them.
 * The host names come from the settings and are built into substrings and patterns once, when the
 * module loads. Classification only looks for substrings, so a link classified as a public one can
 * still fail to parse, and callers have to handle null.
 */
import { fromUtf8, utf8 } from "@/sdk/crypto/bytes"
import { settings } from "@/settings"
import { trimLink, urlRegex } from "./content/grammar"

/** How a chat previews a link: as a video, as a public file or folder, or from the metadata of the fetched page. */
export type MessageLinkType = "youtubeEmbed" | "orvexEmbed" | "fetch"

export interface ParsedPublicLink {
  uuid: string
  key: string
  type: "file" | "directory"
}

const { webApp, drive, site, others, video, videoShort } = settings.hosts
/**
 * Dots must be escaped because the hosts are put into regular expressions, where a bare dot
 * matches any character.
 */
const escape = (host: string): string => host.replaceAll(".", "\\.")
const withWww = (host: string): string[] => [host, `www.${host}`]

/**
 * The leading slash makes a host match only from its beginning, not as the tail of a longer host
 * name.
 */
const VIDEO_PAGES = [
  ...withWww(video).flatMap(host => [`/${host}/watch`, `/${host}/embed`]),
  ...withWww(videoShort).map(host => `/${host}/`)
]
const PLATFORM_PAGES = ["/localhost:", ...[...withWww(site), webApp, ...others].map(host => `/${host}/`)]

/**
 * The id is the first eleven word characters or hyphens after one of these prefixes.
 */
const VIDEO_ID = new RegExp(`(?:\\?v=|/embed/|/watch\\?v=|/\\w+/\\w+/|${escape(videoShort)}/)([\\w-]{11})`)
const UUID = "[0-9a-f]{8}-[0-9a-f]{4}-[1-8][0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}"
/**
 * The key part takes the whole run of letters and digits, so an overlong key reaches the length
 * check in full, while punctuation after the link ends it. There is no `g` flag, so `exec` keeps
 * no position between calls.
 */
const PUBLIC_LINK = new RegExp(
  `https?://(?:${escape(webApp)}|${escape(drive)})/#/([df])/(${UUID})(?:%23|#)([A-Za-z0-9]{32,})`
)
const KEY_LENGTH = 32

export function getMessageLinkType(link: string): MessageLinkType {
  const has = (parts: string[]) => parts.some(part => link.includes(part))
  if (!link.startsWith("https://")) return "fetch"
  if (has(VIDEO_PAGES)) return "youtubeEmbed"
  return has(PLATFORM_PAGES) && has(["/d/", "/f/"]) ? "orvexEmbed" : "fetch"
}

export const parseYouTubeVideoId = (link: string): string | null => VIDEO_ID.exec(link)?.[1] ?? null

/**
 * Without a slash `lastIndexOf` gives -1, and the whole trimmed text is returned.
 */
export const parseXStatusId = (link: string): string => link.slice(link.lastIndexOf("/") + 1).trim()

export const extractLinksFromString = (text: string | undefined): string[] =>
  (text?.match(urlRegex) ?? []).map(trimLink)

/** Finds and parses a public link anywhere in a text. The key may be plain or hex-encoded. */
export function parseOrvexPublicLink(link: string | undefined): ParsedPublicLink | null {
  // Without a match the array is empty, so the parts are undefined and the next line returns null.
  const [, letter, uuid, written] = PUBLIC_LINK.exec(link ?? "") ?? []
  if (!uuid || !written) return null
  // Exactly 64 hex digits are decoded to 32 bytes; anything else is taken as the key itself.
  const key = /^[0-9a-f]{64}$/i.test(written) ? fromHex(written) : written
  // In the path, `d` marks a file and `f` a directory. The length is counted in UTF-8 bytes after
  // decoding, so it holds for both ways of writing the key.
  return utf8(key).length === KEY_LENGTH ? { uuid, key, type: letter === "d" ? "file" : "directory" } : null
}

/**
 * Splits the digits into pairs, so "6162" becomes the bytes 0x61 and 0x62, which read "ab". An odd
 * last digit would be dropped, but the caller passes 64.
 */
const fromHex = (digits: string): string =>
  fromUtf8(Uint8Array.from(digits.match(/../g) ?? [], byte => parseInt(byte, 16)))
