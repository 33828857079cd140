import { getLocales } from "expo-localization"

export interface Locale {
  /** "de"; null when the system names none. */
  languageCode: string | null
  /** "de-DE" */
  languageTag: string
}

/** What the user prefers, first choice first. */
export const preferredLocales = (): Locale[] => getLocales()
