import { random } from "@/device/random"
import { type ChecklistItem, parser } from "@/sdk/notes/markup/checklist"
import { align } from "../merge/align"
import { textLikeness } from "../merge/likeness"

/** The rows after an edit, and the row that gets the cursor. */
export interface Step {
  rows: ChecklistItem[]
  focus?: string
}

/**
 * Parses checklist markup. Rows keep the ids they had in `before`, so that the field being typed in stays mounted. If the
 * row with the cursor is empty, it stays so: what others have written there becomes a row above it.
 */
export function loadRows(markup: string, before: ChecklistItem[] = [], focusedId?: string): ChecklistItem[] {
  const parsed = parser.parse(markup)
  if (parsed.length === 0) return [newRow()]
  if (before.length === 0) return parsed

  // A row of which little is left keeps its id as well, rather than closing the keyboard.
  const counterparts = align(before, parsed, contentOf, (a, b) => 0.01 + textLikeness(a.content, b.content))
  // The first row of an empty list has the cursor from the start, often before the list's current rows have arrived.
  const focused = before.every(isEmpty) ? -1 : before.findIndex(row => row.id === focusedId && isEmpty(row))
  const counterpart = parsed[counterparts[focused] ?? -1]
  const isLost = focused !== -1 && !(counterpart && isEmpty(counterpart))
  if (isLost) counterparts[focused] = -1

  const ids = new Map(counterparts.map((counterpart, index) => [counterpart, before[index]!.id]))
  const rows = parsed.map((row, index) => ({ ...row, id: ids.get(index) ?? random.uuid() }))
  if (isLost) {
    const next = counterparts.slice(focused + 1).find(index => index !== -1)
    rows.splice(next ?? rows.length, 0, before[focused]!)
  }
  return rows
}

const contentOf = ({ content }: ChecklistItem): string => content

const isEmpty = ({ content }: ChecklistItem): boolean => content.trim() === ""

/** Splits pasted text into the content of its rows. */
export function splitRows(text: string): string[] {
  const lines = text.split(/[\r\n]+/)
  return lines.length > 1 ? lines.filter(line => line.trim() !== "") : lines
}

/** If the text has several lines, each gets its own row, and the cursor moves to the last one. */
export function setContent(rows: ChecklistItem[], id: string, text: string): Step {
  const [content = "", ...others] = splitRows(text)
  const added = others.map(line => ({ ...newRow(), content: line }))
  return {
    rows: rows.flatMap(row => (row.id === id ? [{ ...row, content }, ...added] : [row])),
    focus: added.at(-1)?.id
  }
}

/** An empty row can be unticked but not ticked. */
export function toggleChecked(rows: ChecklistItem[], id: string): Step {
  const target = rows.find(row => row.id === id)
  if (!target || (!target.checked && target.content.trim() === "")) return { rows }
  return { rows: rows.map(row => (row === target ? { ...row, checked: !row.checked } : row)) }
}

/** The return key moves on to the next row if that is empty, and otherwise inserts one. */
export function pressEnter(rows: ChecklistItem[], id: string): Step {
  const index = rows.findIndex(row => row.id === id)
  if (!rows[index]?.content) return { rows }
  const next = rows[index + 1]
  if (next?.content.trim() === "") return { rows, focus: next.id }
  const added = newRow()
  return { rows: [...rows.slice(0, index + 1), added, ...rows.slice(index + 1)], focus: added.id }
}

/** Backspace removes an empty row and moves to the one above. The first row stays. */
export function pressBackspace(rows: ChecklistItem[], id: string): Step {
  const index = rows.findIndex(row => row.id === id)
  const row = rows[index]
  if (row?.content !== "") return { rows }
  if (rows.length === 1 && row.checked) return { rows: [{ ...row, checked: false }] }
  const above = rows[index - 1]
  return above ? { rows: rows.filter(each => each !== row), focus: above.id } : { rows }
}

const newRow = (): ChecklistItem => ({ id: random.uuid(), checked: false, content: "" })
