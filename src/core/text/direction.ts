import type { Language } from "@/locales/resources"

// Phones and browsers take the direction of a text from its first letter, which often belongs to an interpolated name,
// such as "report (1).pdf" in an Urdu sentence. The direction marks that fix this are added here, because the
// catalogues cannot know what will fill their placeholders.

/** Matches a text that contains Hebrew or Arabic but starts in another script. */
const MIXED = /^\d*[^\d\s\u0590-\u08ff][^]*[\u0590-\u08ff]/

export function directionOf(language: Language) {
  const rightToLeft = language === "he" || language === "ur"
  const mark = rightToLeft ? "\u200f" : "\u200e"
  const foreign = rightToLeft ? /[^\d.]/ : /[\u0590-\u08ff]/
  return {
    /** Isolates a name, date or size, so that the surrounding text does not reorder it. */
    value: (text: string) => (foreign.test(text) ? `\u2068${text}\u2069` : text),
    /** Gives a mixed text the direction of the app's language. */
    sentence: (text: string) => (MIXED.test(text) ? mark + text : text)
  }
}

const DIRECTION_CONTROLS = /[\u202a\u202b\u202d\u202e\u2066-\u2068]/g

/**
 * Ends the directions that a text from another person sets with invisible characters. Otherwise they would reverse what
 * follows, and a link would show another address than the one it opens.
 */
export function endDirections(text: string): string {
  const opened = text.match(DIRECTION_CONTROLS) ?? []
  const isolates = opened.filter(control => control >= "\u2066").length
  return text + "\u2069".repeat(isolates) + "\u202c".repeat(opened.length - isolates)
}

/** The marks for right-to-left text only matter within a text. In front of one, the app itself uses them. */
const REORDERING = /[\u202a-\u202e\u2066\u2067]|(?<!^)[\u200f\u061c]/g

/**
 * Removes the invisible characters that reorder the letters of a text. With them, another person could make the name of
 * an .exe file end in "exe.jpg".
 */
export const withoutReordering = (text: string): string => text.replace(REORDERING, "")

const LINE_BREAK = /[\n\v\f\r\u0085\u2028\u2029]/

/** Replaces line breaks with spaces. In a name from another person, they would hide whatever follows. */
export function singleLine(text: string): string {
  if (!LINE_BREAK.test(text)) return text
  const lines = text.split(LINE_BREAK).map(line => line.trim())
  return lines.filter(Boolean).join(" ")
}

const RIGHT_TO_LEFT = /[\u0590-\u08ff]/

/** Joins values such as a date and a size so that they keep this order, whichever script each is written in. */
export function joinLeftToRight(values: string[], separator: string): string {
  if (!values.some(value => RIGHT_TO_LEFT.test(value))) return values.join(separator)
  return `\u200e${values.map(value => `\u2068${value}\u2069`).join(separator)}`
}

/** Separates the extension from a Hebrew or Arabic name. Returns null if it has none, undefined for other names. */
export function splitRightToLeftName(name: string): { head: string; tail: string } | null | undefined {
  if (!RIGHT_TO_LEFT.test(name)) return undefined
  const tail = /\.[a-z0-9]{1,8}$/i.exec(name)?.[0]
  return tail ? { head: name.slice(0, -tail.length), tail } : null
}

/** Keeps the extension of a right-to-left name at the right, where the name would otherwise read "pdf.2024". */
export function withExtensionLast(name: string): string {
  const parts = splitRightToLeftName(name)
  return parts ? joinLeftToRight([parts.head, parts.tail], "") : name
}
