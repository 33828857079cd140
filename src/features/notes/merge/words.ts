import type { Word } from "./block"

/** Scripts that put no spaces between words. Each of their signs counts as a word. */
const IDEOGRAPHS = "\\u3040-\\u30ff\\u3400-\\u9fff\\uf900-\\ufaff"
const PUNCTUATION = "!-/:-@[-^`{-~\\u00a1-\\u00bf\\u2010-\\u205e\\u3000-\\u303f"
const WORD_SIGN = `[^\\s${PUNCTUATION}${IDEOGRAPHS}]`

const WORDS = new RegExp(`(\\s*)(${WORD_SIGN}+|\\S|$)`, "gu")
const ENDS_WITH_WORD = new RegExp(`${WORD_SIGN}$`, "u")
const STARTS_WITH_WORD = new RegExp(`^${WORD_SIGN}`, "u")

/** Splits plain text. White space at its end becomes a word without text. */
export function splitWords(text: string, marks = ""): Word[] {
  const words: Word[] = []
  for (const [, space = "", word = ""] of text.matchAll(WORDS)) {
    if (space !== "" || word !== "") words.push({ space, text: word, marks, continues: "" })
  }
  return words
}

/**
 * Returns the white space to write between two words. After a merge, neighbours can come from different texts that had no
 * space there.
 */
export const spaceBetween = (previous: Word | undefined, word: Word): string =>
  word.space === "" &&
  previous &&
  word.continues !== previous.text &&
  ENDS_WITH_WORD.test(previous.text) &&
  STARTS_WITH_WORD.test(word.text)
    ? " "
    : word.space

export const joinWords = (words: Word[]): string =>
  words.map((word, index) => spaceBetween(words[index - 1], word) + word.text).join("")
