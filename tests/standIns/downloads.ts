/*
 * Chooses a place at once, where saving a file or folder does nothing.
 */
import type { Downloads } from "@/device/downloads"

export const downloads: Downloads = {
  choosePlace: async () => ({ saveFile: async () => {}, saveFolder: async () => {} })
}
