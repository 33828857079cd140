/*
 * Checks the functions that change checklist rows, using a short text form for the rows before and
 * after a step. The first groups run one key press, tick or paste. The later tests load a second
 * version over existing rows and check which ids, and so which cursor, survive.
 */
import { expect, test } from "vitest"
import { cases } from "../../../../tests/cases"
import { type ChecklistItem, parser } from "@/sdk/notes/markup/checklist"
import { loadRows, pressBackspace, pressEnter, setContent, type Step, toggleChecked } from "./checklistRows"

// Tests write rows as "a,✓b,". A tick marks a checked row, and a bar marks the row that the cursor moves to.
const markupOf = (rows: string) =>
  parser.stringify(rows.split(",").map(row => ({ checked: row.startsWith("✓"), content: row.replace("✓", "") })))

const after =
  (step: (rows: ChecklistItem[], id: string) => Step) =>
  ([before, index]: [string, number]) => {
    // The index doubles as the row's id, so the cases rely on freshly loaded rows being numbered
    // from "0".
    const { rows, focus } = step(loadRows(markupOf(before)), String(index))
    return rows.map(({ id, checked, content }) => `${checked ? "✓" : ""}${content}${id === focus ? "|" : ""}`).join()
  }

// If the next row is blank, the cursor moves there and no row is added. Return in an empty row
// changes nothing.
cases("return adds a row only between rows with text", after(pressEnter), [
  [["✓a", 0], "✓a,|"],
  [["a,b", 0], "a,|,b"],
  [["a, ,b", 0], "a, |,b"],
  [["a,,b", 1], "a,,b"]
])

cases("Backspace removes an empty row unless it is the first", after(pressBackspace), [
  [["a,,b", 1], "a|,b"],
  [["a,b", 1], "a,b"],
  [[",b", 0], ",b"],
  [["✓", 0], ""]
])

cases("an empty row can be unticked but not ticked", after(toggleChecked), [
  [["a,b", 1], "a,✓b"],
  [[" ", 0], " "],
  [["✓", 0], ""]
])

// Blank lines are dropped, the first line keeps the tick of its row, and the cursor goes to the
// last line.
cases(
  "each pasted line becomes a row",
  after((rows, id) => setContent(rows, id, "Apples\r\n\nPears\nPlums\n")),
  [[["✓a,b", 0], "✓Apples,Pears,Plums|,b"]]
)

test("rows keep their ids when a version from elsewhere inserts, changes and repeats rows", () => {
  const before = loadRows(markupOf("a,b,c"))
  const ids = loadRows(markupOf("a,changed,new,✓c,a"), before).map(({ id }) => id)
  expect([ids[0], ids[1], ids[3]]).toEqual(before.map(({ id }) => id))
  // Ids serve as React keys, so the repeated "a" needs one of its own.
  expect(new Set(ids).size).toBe(5)
})

// The columns are the case, the rows before, the other version and the result. The cursor starts
// in the second row, and the bar shows where that row's id ends up.
test.each([
  ["fills it", "a,,d", "a,b,c,d", "a,b,c,|,d"],
  ["fills it at the end", "a,", "a,b", "a,b,|"],
  ["removes it", "a,,d", "a,d", "a,|,d"],
  ["writes a space into it", "a,,d", "a, ,d", "a, |,d"],
  ["adds a row above it", "a,,d", "a,b,,d", "a,b,|,d"]
])("an empty row keeps the cursor when somebody else %s", (_what, before, theirs, expected) => {
  const rows = loadRows(markupOf(before))
  const after = loadRows(markupOf(theirs), rows, rows[1]!.id)
  expect(after.map(({ id, content }) => content + (id === rows[1]!.id ? "|" : "")).join()).toBe(expected)
})

// An empty text still loads as one row, which must not be kept here although it has the focus.
test("a list that was opened before its rows had arrived gets no row besides them", () => {
  const rows = loadRows("")
  expect(loadRows(markupOf("a,b"), rows, rows[0]!.id).map(({ content }) => content)).toEqual(["a", "b"])
})
