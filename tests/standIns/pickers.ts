import type { Pickers } from "@/device/pickers"

/** Fake pickers that behave as if the user cancelled. */
export const pickers: Pickers = {
  media: async () => [],
  picture: async () => null,
  camera: async () => [],
  documents: async () => [],
  folder: async () => null
}
