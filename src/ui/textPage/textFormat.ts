const BYTE_ORDER_MARK = "\uFEFF"

/** What the editor hides of a stored text and puts back when it reports it. */
export interface TextFormat {
  prefix: string
  lineEnd: string
}

/**
 * Splits off the byte order mark and turns uniform line ends into "\n". A text with mixed line ends keeps its carriage
 * returns as characters, so that lines which the user does not touch are stored exactly as they were.
 */
export function toEditorText(stored: string): { text: string; format: TextFormat } {
  const prefix = stored.startsWith(BYTE_ORDER_MARK) ? BYTE_ORDER_MARK : ""
  const body = stored.slice(prefix.length)
  const lineEnd = lineEndOf(body)
  return { text: lineEnd === "\n" ? body : body.replaceAll(lineEnd, "\n"), format: { prefix, lineEnd } }
}

export const toStoredText = (text: string, { prefix, lineEnd }: TextFormat): string =>
  prefix + (lineEnd === "\n" ? text : text.replaceAll("\n", lineEnd))

function lineEndOf(text: string): string {
  if (!text.includes("\r")) return "\n"
  if (!text.includes("\n")) return "\r"
  return /(^|[^\r])\n/.test(text) ? "\n" : "\r\n"
}

/** The one range that must change to turn `before` into `after`, so that a cursor outside of it keeps its place. */
export function changedRange(before: string, after: string): { from: number; to: number; insert: string } {
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start++
  let end = 0
  while (end < shorter - start && before[before.length - 1 - end] === after[after.length - 1 - end]) end++
  return { from: start, to: before.length - end, insert: after.slice(start, after.length - end) }
}
