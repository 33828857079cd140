import { getLocales } from "expo-localization"

export interface Locale {
  /** For example "de", or null if the system reports none. */
  languageCode: string | null
  /** For example "de-DE". */
  languageTag: string
}

/** Returns the user's locales in order of preference. */
export const preferredLocales = (): Locale[] => getLocales()
