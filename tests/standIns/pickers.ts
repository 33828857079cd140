import type { Pickers } from "@/device/pickers"

/** Fake pickers that behave as if the user cancelled. */
export const pickers: Pickers = {
  media: async () => [],
  picture: async () => null,
  cameraTakesOneKind: false,
  camera: async () => [],
  cameraFiles: async () => [],
  endLostPicks() {},
  documents: async () => [],
  folder: async () => null
}
