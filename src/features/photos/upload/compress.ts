import { IMAGE_MANIPULATOR_SUPPORTED_EXTENSIONS } from "@/core/constants"
import { extensionOf } from "@/core/utils/fileNames"
import { files } from "@/device/files"
import { image } from "@/device/image"
import { textAt } from "./binary"
import { findExif, findPngXmp, hasHeicAlpha, withExif, withXmp } from "./exif"
import { hasPngAlpha, hasTransparentPixels, pngChunks } from "./png"

const JPEG_QUALITY = 0.8
/** The width at which a picture is searched for transparent pixels. Even rounded corners are visible then. */
const PREVIEW_WIDTH = 256

/**
 * Replaces the picture at `path` with a JPEG of it if that is smaller. Animations stay as they are, and so do pictures
 * that have transparent pixels, that the device cannot decode or whose capture date, place and camera would be lost.
 *
 * Returns what `findSaved` finds for a JPEG of the picture. It is also asked about the JPEG without this information,
 * because that is how compressed pictures used to be uploaded.
 */
export async function compress<Saved>(
  path: string,
  {
    findSaved,
    beforeReplacing
  }: { findSaved: (path: string) => Promise<Saved | undefined>; beforeReplacing: (path: string) => Promise<void> }
): Promise<Saved | undefined> {
  if (!isPicture(path) || !(await fitsJpeg(path))) return undefined
  const jpeg = await image.resize(path, { format: "jpeg", quality: JPEG_QUALITY }).catch(() => null)
  if (jpeg === null) return undefined
  try {
    const saved = await findSaved(jpeg)
    if (saved || !(await copyMetadata(path, jpeg))) return saved
    const [before, after] = await Promise.all([files.size(path), files.size(jpeg)])
    if (!before || !after || after >= before) return undefined
    await beforeReplacing(path)
    await files.move(jpeg, path)
    return await findSaved(path)
  } finally {
    await files.remove(jpeg)
  }
}

/** Copies the original's Exif block and a PNG's XMP block to the JPEG. Returns false if that is impossible. */
async function copyMetadata(original: string, jpeg: string): Promise<boolean> {
  try {
    const picture = await files.read(original)
    const [exif, xmp] = [findExif(picture), findPngXmp(picture)]
    if (exif) await files.write(jpeg, withExif(await files.read(jpeg), exif))
    if (xmp) await files.write(jpeg, withXmp(await files.read(jpeg), xmp))
    return true
  } catch {
    return false
  }
}

function isPicture(path: string): boolean {
  const extension = extensionOf(path).trim().toLowerCase()
  return extension !== ".gif" && IMAGE_MANIPULATOR_SUPPORTED_EXTENSIONS.some(known => known === extension)
}

/**
 * Returns whether the picture is neither animated nor transparent, which a JPEG would turn black. An alpha channel alone
 * says nothing, because many screenshots have one that is not used. Only the device can decode every format, so it draws a
 * small PNG that shows it.
 */
async function fitsJpeg(path: string): Promise<boolean> {
  let preview: string | undefined
  try {
    const picture = await files.read(path)
    if (isAnimated(picture)) return false
    if (!hasAlphaChannel(picture)) return true
    preview = await image.resize(path, { width: PREVIEW_WIDTH, format: "png", quality: 1 })
    return !(await hasTransparentPixels(await files.read(preview)))
  } catch {
    return false
  } finally {
    if (preview !== undefined) await files.remove(preview)
  }
}

const isAnimated = (picture: Uint8Array): boolean =>
  isExtendedWebP(picture) ? hasWebPFlag(picture, 0b10) : pngChunks(picture).some(({ type }) => type === "acTL")

function hasAlphaChannel(picture: Uint8Array): boolean {
  if (textAt(picture, 1, 3) === "PNG") return hasPngAlpha(pngChunks(picture))
  if (isExtendedWebP(picture)) return hasWebPFlag(picture, 0b10000)
  // A lossless WebP may have one.
  return textAt(picture, 8, 8) === "WEBPVP8L" || (textAt(picture, 4, 4) === "ftyp" && hasHeicAlpha(picture))
}

/** A WebP with further features begins with a "VP8X" chunk, whose first byte lists them. */
const isExtendedWebP = (picture: Uint8Array): boolean => textAt(picture, 8, 8) === "WEBPVP8X"
const hasWebPFlag = (picture: Uint8Array, flag: number): boolean => ((picture[20] ?? 0) & flag) !== 0
