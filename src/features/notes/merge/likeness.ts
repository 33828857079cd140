import { type Block, keyOf, textOf } from "./block"

/** Two people can add the same short word by chance, so only longer texts are recognised as the same one. */
export const MIN_OVERLAP = 3

/** Texts that have this much in common are certainly versions of each other, so nothing else is compared. */
export const NEARLY_EQUAL = 0.9

/** A list or table stays the same one, whatever happens to its items. */
const ANY_CONTENT = 0.1

/** Rates from 0 to 1 how likely it is that a block was changed into another one, rather than replaced by it. */
export function likeness(before: Block, after: Block): number {
  if (before.kind !== after.kind) return 0
  const shared = textLikeness(withoutTags(before), withoutTags(after))
  return shared || (["list", "table", "row"].includes(before.kind) ? ANY_CONTENT : 0)
}

/** Rates how much of the shorter text is left in the other one. Less than half does not count. */
export function textLikeness(a: string, b: string): number {
  if (a === b) return 1
  const ends = sharedEnds(a, b)
  const shared = ends >= NEARLY_EQUAL ? ends : Math.max(ends, sharedWords(a, b))
  return shared >= 0.5 ? shared : 0
}

function sharedEnds(a: string, b: string): number {
  const shorter = Math.min(a.length, b.length)
  let start = 0
  while (start < shorter && a[start] === b[start]) start++
  let end = 0
  while (end < shorter - start && a[a.length - 1 - end] === b[b.length - 1 - end]) end++
  return shorter === 0 ? 0 : (start + end) / shorter
}

function sharedWords(a: string, b: string): number {
  const [words, others] = [a, b].map(text => new Set(text.match(/[\p{L}\p{N}]+/gu))) as [Set<string>, Set<string>]
  const shorter = Math.min(words.size, others.size)
  return shorter === 0 ? 0 : [...words].filter(word => others.has(word)).length / shorter
}

/** Formatting a paragraph does not make it another one. */
const withoutTags = (block: Block): string =>
  textOf(block)
    .replace(/<[^>]*>/g, "")
    .trim()

/**
 * Rates how much two added blocks have in common, if one of them is an earlier version of the other. `mayBeEarlier` tells
 * whether a line can be one. Two people can also begin different lines in the same way.
 */
export function overlap(a: Block, b: Block, mayBeEarlier: (line: string) => boolean = () => true): number {
  if (a.kind !== b.kind) return 0
  if (typeof a.content === "string" || typeof b.content === "string") {
    const [one, other] = [textOf(a), textOf(b)]
    const [shorter, longer] = one.length < other.length ? [one, other] : [other, one]
    return beginsWith(longer, shorter) && (one === other || mayBeEarlier(shorter)) ? shorter.length : 0
  }
  const known = new Set(b.content.map(keyOf))
  const common = a.content.filter(child => textOf(child).length >= MIN_OVERLAP && known.has(keyOf(child)))
  const [first, second] = [a.content[0], b.content[0]]
  return common.length || (first && second ? overlap(first, second, mayBeEarlier) : 0)
}

/** Tells whether the text continues `start`. Its last word may be incomplete if there are others in front of it. */
function beginsWith(text: string, start: string): boolean {
  if (start.length < MIN_OVERLAP || !text.startsWith(start)) return false
  const endsInsideWord = /[\p{L}\p{N}]$/u.test(start) && /^[\p{L}\p{N}]/u.test(text.slice(start.length))
  return !endsInsideWord || /\S\s+\S+\s+\S/.test(start)
}
