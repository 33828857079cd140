import { Additions } from "./additions"
import type { Word } from "./block"
import { compare } from "./compare"
import { MIN_OVERLAP } from "./likeness"
import { pick } from "./pick"

/** Merges two versions of a line word by word. Returns undefined if both sides replaced the same words. */
export function mergeWords(base: Word[], own: Word[], theirs: Word[]): Word[] | undefined {
  const ownSide = compare(base, own, ({ text }) => text, noLikeness)
  const theirSide = compare(base, theirs, ({ text }) => text, noLikeness)
  const merged: Word[][] = []
  const additions = new Additions(joinAdded)
  additions.add(ownSide.added[0], theirSide.added[0])
  for (const [index, word] of base.entries()) {
    const [ownWord, theirWord] = [ownSide.versions[index], theirSide.versions[index]]
    if (ownWord && theirWord) {
      const space = pick(word.space, ownWord.space, theirWord.space)
      const marks = pick(word.marks, ownWord.marks, theirWord.marks)
      merged.push(additions.take(), [{ ...ownWord, space, marks }])
    } else if (!ownWord && !theirWord && !isShared(additions.own, additions.theirs)) return undefined
    additions.add(ownSide.added[index + 1], theirSide.added[index + 1])
  }
  return [...merged, additions.take()].flat()
}

const noLikeness = () => 0

/** Joins what both sides added at the same place. Words that one side's text contains as well stay once. */
function joinAdded(first: Word[], second: Word[]): Word[] {
  if (contains(second, first)) return second
  return contains(first, second) ? first : [...first, ...second]
}

const isShared = (own: Word[], theirs: Word[]): boolean => contains(own, theirs) || contains(theirs, own)

function contains(words: Word[], part: Word[]): boolean {
  const text = textOf(part)
  return part.length === 0 || (text.length >= MIN_OVERLAP + 2 && textOf(words).includes(text)) || textOf(words) === text
}

/** Separators at both ends keep a part from being found within a longer word. */
const textOf = (words: Word[]): string => `\0${words.map(({ text }) => text).join("\0")}\0`
