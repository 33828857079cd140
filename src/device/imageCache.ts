import { Image } from "expo-image"

export interface ImageCache {
  /** Empties the image view's caches on disk and in memory. A browser does not allow this, and nothing happens there. */
  clear(): Promise<void>
}

export const imageCache: ImageCache = {
  async clear() {
    await Promise.all([Image.clearDiskCache(), Image.clearMemoryCache()])
  }
}
