import { align } from "./align"
import type { BlockFormat } from "./block"
import { likeness } from "./likeness"
import { isBlank, isText, keyOfLine, type Line } from "./lines"

/** A word that occurs in more lines than this says nothing about where a line has gone. */
const MAX_LINES_OF_WORD = 20

/** Tells what became of each line of a former text. */
export interface Trace {
  lines: Line[]
  /** The index of each former line's version that is still in its place, or -1. */
  versions: number[]
  /**
   * The former lines from which each line has its text. A joined line has several, the parts of a split line have the same
   * one, and a moved line has one whose version is -1.
   */
  origins: number[][]
  /** The words that are no longer in their place. */
  missing: Set<string>
  /** The words that are in no other place either. */
  removed: Set<string>
}

export function trace(base: Line[], lines: Line[], format: BlockFormat): Trace {
  const versions = align(base, lines, keyOfLine, rateVersion)
  const origins = lines.map((): number[] => [])
  versions.forEach((line, index) => line >= 0 && origins[line]!.push(index))
  const traced = { lines, versions, origins, missing: new Set<string>(), removed: new Set<string>() }
  findMovedWords(traced, base, format)
  return traced
}

/** A line that is empty now is most likely the one whose words were removed there. */
const EMPTIED = 0.01

const rateVersion = (before: Line, after: Line): number =>
  likeness(before.block, after.block) || (isText(before) && isBlank(after) ? EMPTIED : 0)

/** Finds the lines into which words have gone that are missing in their place. */
function findMovedWords(traced: Trace, base: Line[], format: BlockFormat): void {
  const { lines, versions, origins } = traced
  const added = new Map<number, Set<string>>()
  const linesOfWord = new Map<string, number[]>()
  lines.forEach((line, index) => {
    const [former = -1] = origins[index]!
    if (!isText(line) || line.block.content === base[former]?.block.content) return
    const words = findNewWords(base[former], line, format)
    added.set(index, words)
    for (const word of words) linesOfWord.set(word, [...(linesOfWord.get(word) ?? []).slice(-MAX_LINES_OF_WORD), index])
  })
  const [places, formerPlaces] = placesOf(versions, lines)
  base.forEach((line, index) => {
    let version = versions[index]!
    if (!isText(line) || line.block.content === lines[version]?.block.content) return
    const missing = findNewWords(lines[version], line, format)
    for (const word of missing) {
      traced.missing.add(word)
      if (!linesOfWord.has(word)) traced.removed.add(word)
    }
    const isOneWord = missing.size === 1
    const candidates = new Set(
      [...missing].flatMap(word => {
        const found = linesOfWord.get(word) ?? []
        return found.length > MAX_LINES_OF_WORD ? [] : found
      })
    )
    candidates.delete(version)
    const shared = (target: number) => [...missing].filter(word => added.get(target)!.has(word))
    const ranked = [...candidates].map(target => ({ target, count: shared(target).length }))
    for (const { target } of ranked.sort((a, b) => b.count - a.count)) {
      const words = shared(target)
      const [fewer, more] = [missing.size, added.get(target)!.size].sort((a, b) => a - b) as [number, number]
      // Far away, a single common word is only enough if it is most of the text or was the whole line.
      const isNear = Math.abs(places[target]! - formerPlaces[index]!) <= 1
      const isEmptied = version !== -1 && isBlank(lines[version]!)
      const isMoved = (version === -1 || isEmptied) && (words.length > 1 || isOneWord || words.length * 2 >= more)
      if (words.length === 0 || words.length * 2 < fewer || !(isNear || isMoved)) continue
      origins[target]!.push(index)
      if (isEmptied) {
        origins[version] = []
        version = versions[index] = -1
      }
      for (const word of words) {
        missing.delete(word)
        added.get(target)!.delete(word)
      }
    }
  })
}

/** Numbers the lines so that those of both texts are near each other if few unmoved lines with text are between them. */
function placesOf(versions: number[], lines: Line[]): [places: number[], formerPlaces: number[]] {
  const places: number[] = []
  const formerPlaces: number[] = []
  let place = 0
  const addUpTo = (end: number) => {
    while (places.length < end) places.push(place + 0.5)
  }
  for (const line of versions) {
    if (line === -1) formerPlaces.push(place + 0.5)
    else {
      addUpTo(line)
      if (isBlank(lines[line]!)) formerPlaces.push(place + 0.5)
      else formerPlaces.push(++place)
      places.push(formerPlaces.at(-1)!)
    }
  }
  addUpTo(lines.length)
  return [places, formerPlaces]
}

/** Returns the words of a line that its other version lacks. */
function findNewWords(other: Line | undefined, line: Line, format: BlockFormat): Set<string> {
  const words = format.readWords(line.block.content as string)
  const others = other ? format.readWords(other.block.content as string) : []
  // Long lines have most of their words in common, so only the middle ones are collected.
  const isSame = (place: number) => words.at(place)!.text === others.at(place)!.text
  const shorter = Math.min(words.length, others.length)
  let start = 0
  while (start < shorter && isSame(start)) start++
  let end = 0
  while (end < shorter - start && isSame(-1 - end)) end++
  const middle = words.slice(start, words.length - end).map(({ text }) => text)
  const found = new Set(middle.filter(text => /[\p{L}\p{N}]/u.test(text)))
  for (const { text } of others) found.delete(text)
  return found
}
