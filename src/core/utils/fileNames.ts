const RESERVED = /^(CON|PRN|AUX|NUL|COM[1-9]|LPT[1-9])$/i
const LONGEST = 255

/** From the last dot on; empty for names without one, or with only a leading one. */
export function extensionOf(name: string): string {
  const file = name.slice(name.lastIndexOf("/") + 1)
  const dot = file.lastIndexOf(".")
  return dot > 0 ? file.slice(dot) : ""
}

/** Keeps a name that somebody else chose from leading into another folder. Everything else about it stays. */
export function toPathSegment(name: string): string {
  const segment = name.replace(/[/\\\0]/g, "_")
  return /^\.{0,2}$/.test(segment) ? `${segment}_` : segment
}

/**
 * A name that every common file system takes, for one exported file. Not for the files of a folder: "ä.txt" and "ö.txt"
 * become the same.
 */
export function sanitizeFileName(name: string, replacement = "_"): string {
  let safe = name
    .normalize("NFC")
    // eslint-disable-next-line no-control-regex
    .replace(/[\u200B-\u200D\uFEFF\u00AD\u0000-\u001F\u007F-\u009F]/g, "")
    .replace(/[\u0080-\uFFFF]/g, replacement)
    .replace(/[<>:"/\\|?*]/g, replacement)
    .replace(/[. ]+$/, "")
    .replace(/\s+/g, replacement)
  if (RESERVED.test(safe)) safe += replacement
  const encoder = new TextEncoder()
  while (encoder.encode(safe).length > LONGEST) safe = safe.slice(0, -1)
  return safe || "file"
}
