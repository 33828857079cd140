import type { Language } from "@/locales/resources"

// Phones and browsers take the direction of a text from its first letter. Often that belongs to a name: "report (1).pdf" in an
// Urdu sentence. Catalogues cannot hold the marks that mend this, since they don't know what will fill their placeholders.

/** Some Hebrew or Arabic, though another letter comes first. */
const MIXED = /^\d*[^\d\s\u0590-\u08ff][^]*[\u0590-\u08ff]/

export function directionOf(language: Language) {
  const rightToLeft = language === "he" || language === "ur"
  const mark = rightToLeft ? "\u200f" : "\u200e"
  const foreign = rightToLeft ? /[^\d.]/ : /[\u0590-\u08ff]/
  return {
    /** A name, date or size that keeps its own order, whatever stands around it. */
    value: (text: string) => (foreign.test(text) ? `\u2068${text}\u2069` : text),
    /** The whole text, running as its language does. */
    sentence: (text: string) => (MIXED.test(text) ? mark + text : text)
  }
}
