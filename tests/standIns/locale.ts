import type { Locale } from "@/device/locale"

export const preferredLocales = (): Locale[] => [{ languageCode: "en", languageTag: "en-US" }]
