import { ImageManipulator, SaveFormat } from "expo-image-manipulator"
import { files } from "./files"
import { plainPath } from "./plainPath"

export interface ImageScaler {
  /**
   * Re-encodes an image, scaled to `width` if given, and returns the path of the new file, which the caller must move
   * or delete. `quality` ranges from 0 to 1 and applies only to "jpeg".
   */
  resize(path: string, options: { width?: number; format: "png" | "jpeg"; quality: number }): Promise<string>
}

export const image: ImageScaler = {
  async resize(path, { width, format, quality }) {
    const context = ImageManipulator.manipulate(files.url(path, ""))
    if (width !== undefined) context.resize({ width })
    const drawn = await context.renderAsync()
    const { uri } = await drawn.saveAsync({
      format: format === "png" ? SaveFormat.PNG : SaveFormat.JPEG,
      compress: quality
    })
    return plainPath(uri)
  }
}
