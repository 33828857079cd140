/*
 * Reports the image cache as cleared without doing anything.
 */
import type { ImageCache } from "@/device/imageCache"

export const imageCache: ImageCache = { clear: async () => {} }
