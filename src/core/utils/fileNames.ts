const RESERVED = /^(CON|PRN|AUX|NUL|COM[1-9]|LPT[1-9])$/i
const MAX_NAME_BYTES = 255

/** Returns the extension including its dot, or "" if the name has no dot or only a leading one. */
export function extensionOf(name: string): string {
  const file = name.slice(name.lastIndexOf("/") + 1)
  const dot = file.lastIndexOf(".")
  return dot > 0 ? file.slice(dot) : ""
}

/** Makes an untrusted name safe to use as one path segment, changing as little as possible. */
export function toPathSegment(name: string): string {
  const segment = name.replace(/[/\\\0]/g, "_")
  return /^\.{0,2}$/.test(segment) ? `${segment}_` : segment
}

/**
 * Returns a name that is valid on all common file systems. Use it for single files only, because different names can
 * collide: "ä.txt" and "ö.txt" give the same result.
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
  while (encoder.encode(safe).length > MAX_NAME_BYTES) safe = safe.slice(0, -1)
  return safe || "file"
}
