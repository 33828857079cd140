/*
 * Tests the functions that translate and compare texts for the editor. Line ends must survive the
 * way into the editor and back, changes must be small and still lead to the exact new text, and
 * cursors and selections must stay in their lines. Tables cover the chosen cases, and the last
 * test tries all pairs of many short texts.
 */
import { ChangeSet, EditorState, Text } from "@codemirror/state"
import { expect, test } from "vitest"
import { changesBetween, moveCursor, toEditorText, toStoredText } from "./textFormat"

// In the third row, "a\rb" is edited as "a\nb", and the added "!\n" is stored as "!\r".
test.each([
  ["Unix line ends", "a\nb\n", "a\nb\n!\n"],
  ["a byte order mark and Windows line ends", "\uFEFFa\r\nb", "\uFEFFa\r\nb!\r\n"],
  ["classic Mac line ends", "a\rb", "a\rb!\r"],
  ["mixed line ends", "a\r\nb\nc\r", "a\r\nb\nc\r!\n"],
  ["a stray carriage return among Windows line ends", "a\r\r\nb\rc", "a\r\r\nb\rc!\r\n"],
  ["a leading Unix line end before Windows ones", "\na\r\n", "\na\r\n!\n"]
])("a text with %s keeps them when a line is added", (_name, stored, expected) => {
  const { text, format } = toEditorText(stored)
  expect(toStoredText(`${text}!\n`, format)).toBe(expected)
})

// From "c4 x" to "c1 c4 y", the shared first letter does not count, because differences are
// widened to whole words. So "c1 " is inserted at 0, and only "x" is replaced.
test.each([
  ["one two", "one and two", [{ from: 4, to: 4, insert: "and " }]],
  [
    "one two",
    "zero one two three",
    [
      { from: 0, to: 0, insert: "zero " },
      { from: 7, to: 7, insert: " three" }
    ]
  ],
  [
    "a b c",
    "x b y",
    [
      { from: 0, to: 1, insert: "x" },
      { from: 4, to: 5, insert: "y" }
    ]
  ],
  [
    "c4 x",
    "c1 c4 y",
    [
      { from: 0, to: 0, insert: "c1 " },
      { from: 3, to: 4, insert: "y" }
    ]
  ],
  ["same", "same", []],
  ["old", "", [{ from: 0, to: 3, insert: "" }]],
  ["2 kg o", "2 kg of rice\n2 kg o", [{ from: 0, to: 0, insert: "2 kg of rice\n" }]]
])("%j becomes %j by changing only what differs", (before, after, changes) => {
  expect(changesBetween(before, after)).toEqual(changes)
})

test.each([
  ["adds a line above", "milk\n|", "milk\nrice\n|"],
  ["adds a line above that of another word", "milk\n|eggs", "milk\nrice\n|eggs"],
  ["adds a line below", "milk|\neggs", "milk|\nrice\neggs"],
  ["adds an empty line", "milk\n|", "milk\n|\n"],
  ["then writes into the upper one", "milk\n|\n", "milk\nrice\n|"],
  ["then writes into the lower one", "milk\n|\n", "milk\n|\nrice"],
  ["removes an empty line above", "milk\n\n|eggs", "milk\n|eggs"]
])("the cursor stays in its line when somebody else %s", (_what, before, after) => {
  // The "|" marks the cursor. It is removed before the comparison, and its index is the cursor's
  // offset in the remaining text.
  const [text, next] = [before, after].map(each => each.replace("|", "")) as [string, string]
  expect(moveCursor(before.indexOf("|"), changesBetween(text, next))).toBe(after.indexOf("|"))
})

test.each([
  ["below", "milk\nrice\neggs"],
  ["above", "rice\nmilk\neggs"]
])("a selected line stays the only one when somebody else adds one %s it", (_where, after) => {
  const state = EditorState.create({ doc: "milk\neggs", selection: { anchor: 0, head: 5 } })
  // Without `true`, the line below would be inserted as "\nrice" at 4, inside the selection from 0
  // to 5, which would then grow to "milk\nrice\n".
  const next = state.update({ changes: changesBetween("milk\neggs", after, true) }).state
  const { from, to } = next.selection.main
  expect([next.doc.toString(), next.sliceDoc(from, to)]).toEqual([after, "milk\n"])
})

test("the changes lead to the new text, wherever lines are added and removed", () => {
  const texts = [""]
  // The loop also visits the texts it adds, so it builds every string of "\n" and "a" up to six
  // characters: 127 texts, or 16,129 pairs.
  for (const text of texts) if (text.length < 6) texts.push(`${text}\n`, `${text}a`)
  for (const before of texts) {
    for (const after of texts) {
      const changes = ChangeSet.of(changesBetween(before, after), before.length, "\n")
      const result = changes.apply(Text.of(before.split("\n"))).toString()
      if (result !== after) expect([before, result]).toEqual([before, after])
    }
  }
})
