import { type Language, LANGUAGES } from "./resources"

/** The written forms of Norwegian, as which systems report it. */
const NORWEGIAN = ["nb", "nn"]

/**
 * Returns the first of the preferred languages if there is a catalogue for it, and English otherwise. Expects language
 * tags, because older versions of Android report withdrawn codes beside them, such as "iw" for Hebrew.
 */
export function preferredLanguage([first = ""]: readonly string[]): Language {
  const code = first.split("-")[0]?.toLowerCase()
  return LANGUAGES.find(language => language === (NORWEGIAN.includes(code ?? "") ? "no" : code)) ?? "en"
}
