import { parser } from "@/sdk/notes/markup/checklist"
import { type BlockFormat, textOf } from "./block"
import { joinWords, splitWords } from "./words"

/** Plain text, Markdown and code, which are merged by line. */
export const lines: BlockFormat = {
  read: text => text.split("\n").map(content => ({ kind: "line", format: "", content })),
  write: blocks => blocks.map(textOf).join("\n"),
  readWords: splitWords,
  writeWords: joinWords
}

const CHECKED = "✓"

/** Checklists, which are merged by row. */
export const checklist: BlockFormat = {
  read: markup =>
    parser.parse(markup).map(({ checked, content }) => ({ kind: "line", format: checked ? CHECKED : "", content })),
  write: blocks =>
    parser.stringify(blocks.map(block => ({ checked: block.format === CHECKED, content: textOf(block) }))),
  readWords: splitWords,
  writeWords: joinWords
}
