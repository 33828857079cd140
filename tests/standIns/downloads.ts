import type { Downloads } from "@/device/downloads"

export const downloads: Downloads = { save: async () => {} }
