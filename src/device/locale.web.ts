import type { Locale } from "./locale"

/** Expo's function also looks up number formats and calendars for every locale, which delays the start. */
export const preferredLocales = (): Locale[] =>
  (navigator.languages.length > 0 ? navigator.languages : [navigator.language]).map(languageTag => ({
    languageTag,
    languageCode: languageTag.split("-")[0]?.toLowerCase() || null
  }))
