import { ImageManipulator, SaveFormat } from "expo-image-manipulator"
import { files } from "./files"
import { plainPath } from "./plainPath"

export interface ImageScaler {
  /**
   * Draws a picture anew, with another width when one is given, and answers the path of the new file: the caller moves
   * or removes it. `quality`, 0 to 1, counts for "jpeg" only.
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
