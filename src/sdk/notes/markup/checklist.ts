import { escapeText, piecesOf } from "./html"

export interface ChecklistItem {
  /** The row's id, which is unique within the checklist. */
  id: string
  checked: boolean
  /** The row's text, which contains no line breaks. */
  content: string
}

/** Converts between a checklist note's rows and its stored markup. */
export const parser = {
  parse(markup: string): ChecklistItem[] {
    const rows: ChecklistItem[] = []
    let checked = false
    for (const { name, closes, attributes, text } of piecesOf(markup)) {
      if (name === "ul") checked = attributes.get("data-checked") === "true"
      if (name === "li" && !closes) rows.push({ id: String(rows.length), checked, content: "" })
      const row = rows.at(-1)
      if (row) row.content += text.replace(/[\r\n]/g, "")
    }
    return rows
  },

  stringify: (rows: Omit<ChecklistItem, "id">[]): string =>
    rows
      .map(({ checked, content }) => `<ul data-checked="${checked}"><li>${escapeText(content) || "<br>"}</li></ul>`)
      .join("")
}
