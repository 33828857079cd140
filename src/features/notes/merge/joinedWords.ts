import type { BlockFormat, Word } from "./block"
import { isText, type Line } from "./lines"

/** Longer words are not compared, so that a text without spaces does not take long. */
const MAX_WORD_LENGTH = 100

/**
 * Joining two lines without a space between them makes one word of two. Returns a format that reads such words as the two
 * that they were, so that they are still recognised. It also remembers the words of each line, which are needed repeatedly.
 */
export function readJoinedWords(base: Line[], format: BlockFormat): BlockFormat {
  const joined = new Map<string, [string, string]>()
  let last: string | undefined
  for (const line of base) {
    const text = isText(line) ? (line.block.content as string) : ""
    const first = /^(?:<[^>]*>)*([\p{L}\p{N}]+)/u.exec(text.slice(0, MAX_WORD_LENGTH))?.[1]
    if (last && first) joined.set(last + first, [last, first])
    last = /([\p{L}\p{N}]+)(?:<[^>]*>)*$/u.exec(text.slice(-MAX_WORD_LENGTH))?.[1]
  }
  const splitJoined = (words: Word[]) =>
    joined.size === 0 ? words : words.flatMap(word => splitWord(word, joined.get(word.text)))
  const known = new Map<string, Word[]>()
  return {
    ...format,
    readWords(text) {
      const words = known.get(text) ?? splitJoined(format.readWords(text))
      known.set(text, words)
      return words
    }
  }
}

const splitWord = (word: Word, parts: [string, string] | undefined): Word | Word[] =>
  parts
    ? [
        { ...word, text: parts[0] },
        { ...word, space: "", text: parts[1], continues: parts[0] }
      ]
    : word
