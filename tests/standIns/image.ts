import { files } from "./files"
import { random } from "./random"
import type { ImageScaler } from "@/device/image"

/** A fake scaler that copies the file, and fails if its content includes "broken". */
export const image: ImageScaler = {
  async resize(path, { format }) {
    if ((await files.text(path)).includes("broken")) throw new Error("This picture cannot be opened.")
    const scaled = `${files.cache}/${random.uuid()}.${format}`
    await files.write(scaled, await files.read(path))
    return scaled
  }
}
