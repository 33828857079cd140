/*
 * Checks which versions by other users a save overwrote without having read them. Each table row
 * becomes a history that goes to findReplacedVersions together with one fixed save, and the result
 * is reduced to pairs of the text it was written from and the replaced text. A second test runs
 * the same search over a large history and limits its duration.
 */
import { expect, test } from "vitest"
import { findReplacedVersions } from "./replacedVersions"

const [ME, OTHER] = [1, 2]

/**
 * Times are in milliseconds, and commas in the last element separate the lines of the note.
 */
type Row = [editorId: number, time: number, lines: string]

const textOf = (lines: string) => ({ content: lines.replaceAll(",", "\n"), type: "text" as const })

// The last save was written from "a", and took 100 ms.
test.each<[string, Row[], [string, string][] | undefined]>([
  [
    "nothing, if it follows the text it was written from",
    [
      [OTHER, 0, "a"],
      [ME, 5000, "a,mine"]
    ],
    []
  ],
  [
    "nothing that was read before",
    [
      [OTHER, 0, "b"],
      [OTHER, 100, "a"],
      [ME, 5000, "a,mine"]
    ],
    []
  ],
  [
    "what arrived in between",
    [
      [OTHER, 0, "a"],
      [OTHER, 4950, "a,b"],
      [ME, 5000, "a,mine"]
    ],
    [["a", "a,b"]]
  ],
  [
    "a version that had itself replaced another one, whose words it has not removed",
    [
      [OTHER, 0, "a"],
      [ME, 4900, "a,first"],
      [OTHER, 4950, "a,b"],
      [ME, 5000, "a,mine"]
    ],
    [["a", "a,b"]]
  ],
  [
    "a version that lacks a removed word only because it had read neither that word nor the others",
    [
      [OTHER, 0, "a"],
      [ME, 4800, "a,first,wrong"],
      [ME, 4900, "a,first"],
      [OTHER, 4950, "a,b"],
      [ME, 5000, "a,mine"]
    ],
    [["a", "a,b"]]
  ],
  [
    "a version that had brought back words which an earlier save had replaced",
    [
      [OTHER, 0, ""],
      [OTHER, 4800, "b"],
      [ME, 4810, "a"],
      [OTHER, 4900, "a,b"],
      [ME, 5000, "a,mine"]
    ],
    [["a", "a,b"]]
  ],
  [
    "a version that contains this device's text and another version, which had crossed that",
    [
      [OTHER, 0, ""],
      [OTHER, 4900, "b"],
      [ME, 4920, "a"],
      [OTHER, 4940, "b,c"],
      [OTHER, 4960, "a,b,c"],
      [ME, 5000, "a,mine"]
    ],
    [["a", "a,b,c"]]
  ],
  [
    "a version whose author went on in this device's text, which had replaced an earlier line",
    [
      [OTHER, 0, "a,old"],
      [OTHER, 4700, "a,old,b"],
      [ME, 4750, "a"],
      [OTHER, 4900, "a,c"],
      [ME, 5000, "a,mine"]
    ],
    [["a", "a,c"]]
  ],
  [
    "a version whose author went on in a line that an earlier save had replaced",
    [
      [OTHER, 0, ""],
      [OTHER, 4700, "b"],
      [ME, 4750, "a"],
      [OTHER, 4900, "b,c"],
      [ME, 5000, "a,mine"]
    ],
    [["", "b,c"]]
  ],
  [
    "a version whose author had read this device's new line and removed a similar one",
    [
      [OTHER, 0, "a,2 lemons"],
      [ME, 4800, "a,2 lemons,2 onions"],
      [OTHER, 4900, "a,2 onions"],
      [ME, 5000, "a,mine"]
    ],
    [["a,2 lemons,2 onions", "a,2 onions"]]
  ],
  [
    "nothing that a restored version had replaced",
    [
      [OTHER, 0, "a"],
      [OTHER, 2000, "a,b"],
      [ME, 5000, "a,mine"]
    ],
    []
  ],
  ["unknown, if the save never arrived", [[OTHER, 0, "a"]], undefined]
])("a save has replaced %s", (_what, rows, replaced) => {
  // The row's position becomes its id, and the search sorts by id, so rows must be listed from
  // oldest to newest.
  const history = rows.map(([editorId, editedTimestamp, lines], id) => {
    return { id, editorId, editedTimestamp, preview: "", ...textOf(lines) }
  })
  // Only the difference of these two times counts, so they need not fit the history's times. With
  // the save at 5000, 100 ms under way gives a limit of 4900: a version at 4950 can have arrived
  // unread, while the search back stops at the first older one or at the base text.
  const save = { text: textOf("a,mine"), base: textOf("a"), startedAt: 90_000, answeredAt: 90_100 }
  const found = findReplacedVersions(history, save, ME)
  // An unknown result stays undefined here and so differs from an empty list, which means that
  // nothing was replaced.
  expect(found?.map(({ base, text }) => [base.content, text.content])).toEqual(
    replaced?.map(texts => texts.map(lines => textOf(lines).content))
  )
})

test("a long history of a long note does not hold up the app", () => {
  const words = Array.from({ length: 10_000 }, (_, index) => `word${index}`).join(" ")
  const history = Array.from({ length: 400 }, (_, id) => {
    const editorId = id % 2 ? ME : OTHER
    // The id at the end makes each text unique, so that a version can be found by its content.
    return { id, editorId, editedTimestamp: id * 60_000, preview: "", ...textOf(`${words} ${id}`) }
  })
  // The last three ids are 397, 398 and 399. The odd ones belong to ME, so the save 399 was
  // written from 397, and 398 came in between.
  const [base, text] = history.slice(-3).filter(({ editorId }) => editorId === ME)
  const start = performance.now()
  // The 60,000 ms under way equal the gap between versions, which puts 398 exactly on the limit,
  // where it still counts as unread.
  const replaced = findReplacedVersions(history, { text: text!, base: base!, startedAt: 0, answeredAt: 60_000 }, ME)
  expect(replaced).toHaveLength(1)
  expect(performance.now() - start).toBeLessThan(5000)
})
