import { utf8 } from "../crypto/bytes"
import { xxHash32 } from "../crypto/xxhash32"

/** Returns a short cache key for a text, made of its first and last characters and a fast hash. */
export const fastStringHash = (text: string): string =>
  text.slice(0, 8) + xxHash32(utf8(text)).toString(16) + text.slice(-8)

/** Returns every prefix of a text: "abc" gives "a", "ab" and "abc". */
export const progressiveSplit = (text: string): string[] =>
  Array.from({ length: text.length }, (_, index) => text.slice(0, index + 1))

export const isValidHexString = (text: string): boolean => /^([0-9a-f]{2})+$/i.test(text)

/** Returns a URL's query parameters. The last value of a repeated parameter wins. */
export const parseURLParams = ({ url }: { url: string }): Record<string, string> =>
  Object.fromEntries(new URL(url).searchParams)
