/*
 * Pins down which texts count as public links, what is read out of them, and how the links found
 * in a message are classified for their preview.
 */
import { expect, test } from "vitest"
import { cases } from "../../../tests/cases"
import { DIRECTORY_PUBLIC_LINK_BASE_URL, FILE_PUBLIC_LINK_BASE_URL } from "@/core/constants"
import { extractLinksFromString, getMessageLinkType, parseOrvexPublicLink, parseYouTubeVideoId } from "./links"

const uuid = "b1a7c0de-1234-4abc-8def-0123456789ab"
const key = "abcdefghijklmnopqrstuvwxyz012345"
/**
 * The key's 32 characters become 64 hex digits, the one length that the parser decodes.
 */
const hex = Buffer.from(key).toString("hex")

// A key with one more character has 33 and is refused, not cut. Without its first two digits the
// hex form has 62, so it is taken as a plain key and is too long. The pattern knows only
// lower-case uuids.
cases("public links", parseOrvexPublicLink, [
  [`${FILE_PUBLIC_LINK_BASE_URL}${uuid}%23${hex}`, { uuid, key, type: "file" }],
  [`see ${DIRECTORY_PUBLIC_LINK_BASE_URL}${uuid}#${key}!`, { uuid, key, type: "directory" }],
  [`${FILE_PUBLIC_LINK_BASE_URL}${uuid}%23${key}x`, null],
  [`${FILE_PUBLIC_LINK_BASE_URL}${uuid}%23${hex.slice(2)}`, null],
  [`${FILE_PUBLIC_LINK_BASE_URL}${uuid.toUpperCase()}%23${hex}`, null],
  [`https://elsewhere.test/#/d/${uuid}%23${hex}`, null],
  [undefined, null]
])

test("links in messages", () => {
  const video = "https://www.video.orvex.test/watch?v=abc-DEF_123"
  const shared = `${FILE_PUBLIC_LINK_BASE_URL}${uuid}%23${hex}`
  const text = `look (${video}) and HTTPS://example.com/a?b=c, or ${shared}.`
  const links = extractLinksFromString(text)
  expect(links).toEqual([video, "HTTPS://example.com/a?b=c", shared])
  expect(links.map(getMessageLinkType)).toEqual(["youtubeEmbed", "fetch", "orvexEmbed"])
  // The preview type requires https, although the parser itself also accepts http.
  expect(getMessageLinkType(shared.replace("https", "http"))).toBe("fetch")
  expect(parseYouTubeVideoId(links[0]!)).toBe("abc-DEF_123")
})
