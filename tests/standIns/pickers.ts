import type { Pickers } from "@/device/pickers"

/** Everybody cancels. */
export const pickers: Pickers = {
  media: async () => [],
  picture: async () => null,
  camera: async () => [],
  documents: async () => [],
  folder: async () => null
}
