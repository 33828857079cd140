/*
 * Merges each pairing of one edit by either side of a small list and checks that exactly the
 * expected words remain. The edits are built as complete resulting texts, along with the words
 * they add or remove. The test writes them in the markup of each note type, runs the merge and
 * compares sorted words, so neither order nor line breaks are checked.
 */
import { expect, test } from "vitest"
import type { NoteType } from "@/worker/records"
import { mergeNotes } from "./mergeNotes"

const LINES = [["milk", "bread", "salt"], ["tea"], ["soap", "rice"], ["eggs"]]

interface Change {
  what: string
  lines: string[][]
  typed?: string
  /** The line to which the word was added. */
  near?: string[]
  /**
   * A removed line is the same array as in LINES, which the test matches with near by identity. A
   * single removed word gets a new array, so it never matches.
   */
  removed?: string[]
}

/** Returns every single change that somebody can make to the lines. */
function changesOf(typed: string): Change[] {
  return LINES.flatMap((line, at) => {
    const replaceBy = (...lines: string[][]) => LINES.toSpliced(at, 1, ...lines)
    const rest = LINES.toSpliced(at, 1)
    return [
      { what: `removes line ${at}`, lines: rest, removed: line },
      { what: `adds a line behind ${at}`, lines: replaceBy(line, [typed]), typed },
      ...line.map((word, index) => {
        return { what: `removes ${word}`, lines: replaceBy(line.toSpliced(index, 1)), removed: [word] }
      }),
      ...[...line, ""].map((_, index) => {
        // The extra empty entry adds the position behind the last word: "tea" gets the typed word
        // at 0 and at 1.
        const lines = replaceBy(line.toSpliced(index, 0, typed))
        return { what: `types at ${at}.${index}`, lines, typed, near: line }
      }),
      ...line.slice(1).map((word, index) => {
        // The slice shifts the index by one, so index 0 splits "milk bread salt" into "milk" and
        // "bread salt".
        return { what: `splits before ${word}`, lines: replaceBy(line.slice(0, index + 1), line.slice(index + 1)) }
      }),
      ...rest.map((_, to) => ({ what: `moves line ${at} to ${to}`, lines: rest.toSpliced(to, 0, line) })),
      ...(at > 0 ? [{ what: `joins line ${at}`, lines: LINES.toSpliced(at - 1, 2, [...LINES[at - 1]!, ...line]) }] : [])
    ]
  })
}

test.each<[NoteType, string, string, string]>([
  ["text", "", "\n", ""],
  ["rich", "<ul><li><p>", "</p></li><li><p>", "</p></li></ul>"],
  ["checklist", '<ul data-checked="false"><li>', '</li></ul><ul data-checked="false"><li>', "</li></ul>"]
])("any two changes to a %s note lose, double and bring back no word", (type, start, newLine, end) => {
  const write = (lines: string[][]) => ({
    type,
    content: start + lines.map(words => words.join(" ")).join(newLine) + end
  })
  const faults: string[] = []
  for (const own of changesOf("mine")) {
    for (const theirs of changesOf("yours")) {
      const merged = mergeNotes(write(LINES), write(own.lines), write(theirs.lines)).content
      // A whole line stays if the other one was adding to it while it was removed.
      const isKept = [own.near, theirs.near].some(line => line && [own.removed, theirs.removed].includes(line))
      const removed = isKept ? [] : [own, theirs].flatMap(change => change.removed ?? [])
      const wanted = [...LINES.flat(), own.typed, theirs.typed].filter(word => word && !removed.includes(word))
      // Tags become spaces, or the last word of one item would fuse with the first of the next.
      const words = merged.replace(/<[^>]*>/g, " ").match(/\w+/g) ?? []
      if (words.toSorted().join() !== wanted.toSorted().join())
        faults.push(`${own.what}, ${theirs.what}: ${words.join(" ")}`)
    }
  }
  expect(faults).toEqual([])
})
