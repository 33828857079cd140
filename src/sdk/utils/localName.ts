import { utf8 } from "../crypto/bytes"

/** Most file systems allow 255 bytes. The rest is left for a number that makes the name unique. */
const MAX_NAME_BYTES = 240
const MAX_EXTENSION_LENGTH = 10

/**
 * Control characters, those that a common file system forbids, and those that reverse the order of the following letters,
 * which could hide a file's real extension.
 */
// eslint-disable-next-line no-control-regex
const FORBIDDEN = /[\u0000-\u001f\u007f-\u009f<>:"/\\|?*\u202a-\u202e\u2066-\u2069]/g

/**
 * Makes a name from the drive safe to use as one segment of a path on any device, changing as little as possible. Another
 * user may have chosen the name.
 */
export function localName(name: string): string {
  const safe = shorten(name.replace(FORBIDDEN, "_")).replace(/[. ]+$/, end => "_".repeat(end.length))
  return safe === "" ? "_" : safe
}

/** Shortens a name that is too long for a local file system. The drive has no such limit. */
function shorten(name: string): string {
  if (utf8(name).length <= MAX_NAME_BYTES) return name
  const dot = name.lastIndexOf(".")
  const extension = name.length - dot <= MAX_EXTENSION_LENGTH ? name.slice(dot) : ""
  const characters = [...name.slice(0, name.length - extension.length)].slice(0, MAX_NAME_BYTES)
  while (utf8(characters.join("") + extension).length > MAX_NAME_BYTES) characters.pop()
  return characters.join("") + extension
}

/** Returns the name as case-insensitive file systems compare it. */
export const comparableName = (name: string): string => name.normalize("NFC").toLowerCase()
