/*
 * Grants access to a media library that is empty and saves nothing.
 */
import type { MediaLibrary } from "@/device/media"

export const media: MediaLibrary = {
  permission: async () => "granted",
  requestPermission: async () => "granted",
  albums: async () => [],
  assets: async () => ({ assets: [] }),
  file: async () => null,
  save: async () => {}
}
