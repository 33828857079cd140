import { getLocales } from "expo-localization"

export interface Locale {
  /** The language alone, such as "de", or null if the system reports none. */
  languageCode: string | null
  /** The full language tag, such as "de-DE". */
  languageTag: string
}

/** Returns the user's locales in order of preference. */
export const preferredLocales = (): Locale[] => getLocales()
