import { extensionOf } from "@/core/utils/fileNames"
import type { Asset } from "@/device/media"
import { utf8 } from "@/sdk/crypto/bytes"
import { xxHash32 } from "@/sdk/crypto/xxhash32"

/**
 * The names that an asset may have on the drive, in order of preference. Saved photos are recognised by these names:
 * any change to their form uploads people's photos a second time.
 */
export function possibleNames({ id, filename, creationTime }: Omit<Asset, "modificationTime">): string[] {
  const name = filename.replace(/^\//, "")
  const extension = extensionOf(name)
  const base = name.slice(0, name.length - extension.length)
  return [name, `${base}_${creationTime}${extension}`, `${base}_${shortHash(id || String(creationTime))}${extension}`]
}

/** Names that differ only in letter case or Unicode composition count as the same. */
export const nameKey = (name: string): string =>
  // Android's runtime calls into Java to normalize a text, which takes long for a whole library.
  (/^[ -~]*$/.test(name) ? name : name.normalize("NFC")).toLowerCase()

/** Turns an album title into one valid path segment. The empty title stays empty and stands for no subfolder. */
export const albumFolderName = (title: string): string =>
  /^\.\.?$/.test(title) ? "_".repeat(title.length) : title.replace(/[/\0]/g, "_")

export const shortHash = (text: string): string => xxHash32(utf8(text)).toString(16)
