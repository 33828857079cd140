import { readCatalogue } from "./catalogues"
import type { Catalogue } from "./en"

/** In the order in which languages are offered. */
// prettier-ignore
export const LANGUAGES = [
  "en", "de", "fr", "id", "it", "ja", "ko", "nl", "no", "pl", "pt", "ro", "ru", "sv",
  "th", "uk", "ur", "vi", "zh", "es", "hi", "hu", "cs", "da", "bn", "fi", "he"
] as const

export type Language = (typeof LANGUAGES)[number]

/** The resources for i18next. Each language's catalogue is loaded on first access. */
export const resources = Object.defineProperties(
  {},
  Object.fromEntries(
    LANGUAGES.map(language => {
      let read: { translation: Catalogue } | undefined
      return [language, { enumerable: true, get: () => (read ??= { translation: readCatalogue(language) }) }]
    })
  )
) as Readonly<Record<Language, { translation: Catalogue }>>
