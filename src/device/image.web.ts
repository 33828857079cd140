/*
 * Re-encodes an image by drawing its decoded bitmap on an offscreen canvas and writing the result
 * to a new cache file.
 */
import { files } from "./files"
import { writeBlob } from "./files.web"
import type { ImageScaler } from "./image"
import { fileAt } from "./web/opfs"

export const image: ImageScaler = {
  async resize(path, { width, format, quality }) {
    const file = await fileAt(path)
    const picture = await createImageBitmap(
      file,
      width === undefined ? {} : { resizeWidth: width, resizeQuality: "high" }
    )
    // The bitmap is already scaled, with its proportions kept: 4000 × 3000 at width 400 gives a
    // canvas of 400 × 300.
    const canvas = new OffscreenCanvas(picture.width, picture.height)
    const context = canvas.getContext("2d")
    context?.drawImage(picture, 0, 0)
    picture.close()
    const drawn = await canvas.convertToBlob({ type: `image/${format}`, quality })
    const target = `${files.cache}/${crypto.randomUUID()}.${format}`
    await writeBlob(target, drawn)
    return target
  }
}
