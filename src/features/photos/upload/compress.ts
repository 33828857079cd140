import { IMAGE_MANIPULATOR_SUPPORTED_EXTENSIONS } from "@/core/constants"
import { extensionOf } from "@/core/utils/fileNames"
import { files } from "@/device/files"
import { image } from "@/device/image"

const JPEG_QUALITY = 0.8

/**
 * Replaces the picture at `path` with a JPEG of it if that is smaller, and returns whether it did. Animations and
 * pictures that the device cannot decode stay as they are.
 */
export async function compress(path: string): Promise<boolean> {
  if (!(await isStillImage(path))) return false
  const jpeg = await image.resize(path, { format: "jpeg", quality: JPEG_QUALITY }).catch(() => null)
  if (jpeg === null) return false
  try {
    const [before, after] = await Promise.all([files.size(path), files.size(jpeg)])
    if (!before || !after || after >= before) return false
    await files.move(jpeg, path)
    return true
  } finally {
    await files.remove(jpeg)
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
