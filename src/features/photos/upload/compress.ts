import { IMAGE_MANIPULATOR_SUPPORTED_EXTENSIONS } from "@/core/constants"
import { extensionOf } from "@/core/utils/fileNames"
import { files } from "@/device/files"
import { image } from "@/device/image"
import { findExif, withExif } from "./exif"

const JPEG_QUALITY = 0.8

/**
 * Replaces the picture at `path` with a JPEG of it if that is smaller. Animations stay as they are, and so do pictures
 * that the device cannot decode or whose capture date, place and camera would be lost.
 *
 * Returns what `findSaved` finds for a JPEG of the picture. It is also asked about the JPEG without this information,
 * because that is how compressed pictures used to be uploaded.
 */
export async function compress<Saved>(
  path: string,
  findSaved: (jpeg: string) => Promise<Saved | undefined>
): Promise<Saved | undefined> {
  if (!(await isStillImage(path))) return undefined
  const jpeg = await image.resize(path, { format: "jpeg", quality: JPEG_QUALITY }).catch(() => null)
  if (jpeg === null) return undefined
  try {
    const saved = await findSaved(jpeg)
    if (saved || !(await copyExif(path, jpeg))) return saved
    const [before, after] = await Promise.all([files.size(path), files.size(jpeg)])
    if (!before || !after || after >= before) return undefined
    await files.move(jpeg, path)
    return await findSaved(path)
  } finally {
    await files.remove(jpeg)
  }
}

/** Copies the original's Exif block to the JPEG. Returns false if that is impossible. */
async function copyExif(original: string, jpeg: string): Promise<boolean> {
  try {
    const exif = findExif(await files.read(original))
    if (exif) await files.write(jpeg, withExif(await files.read(jpeg), exif))
    return true
  } catch {
    return false
  }
}

async function isStillImage(path: string): Promise<boolean> {
  const extension = extensionOf(path).trim().toLowerCase()
  if (extension === ".gif" || !IMAGE_MANIPULATOR_SUPPORTED_EXTENSIONS.some(known => known === extension)) return false
  return !isAnimatedWebP(await files.read(path, 0, 21))
}

/** An animated WebP begins with a "VP8X" chunk whose first byte has the animation bit set. */
const isAnimatedWebP = (header: Uint8Array): boolean =>
  String.fromCharCode(...header.subarray(8, 16)) === "WEBPVP8X" && ((header[20] ?? 0) & 0b10) !== 0
