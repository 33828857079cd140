/*
 * Reports sharing as available and completes it without showing anything.
 */
import type { Share } from "@/device/share"

export const share: Share = { available: async () => true, file: async () => {}, text: async () => "shared" }
