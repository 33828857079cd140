import type { NoteType } from "../../api/notes"
import { parser } from "./checklist"
import { escapeText, linesOf } from "./html"

interface Format {
  read: (content: string) => string[]
  write: (lines: string[]) => string
}

const PLAIN: Format = {
  read: text => text.split(/\r?\n/),
  write: lines => lines.join("\n")
}

const FORMATS = {
  text: PLAIN,
  md: PLAIN,
  code: PLAIN,
  rich: {
    read: linesOf,
    write: lines => lines.map(line => `<p>${escapeText(line) || "<br>"}</p>`).join("")
  },
  checklist: {
    read: markup => parser.parse(markup).map(({ content }) => content),
    write: lines => parser.stringify(lines.map(content => ({ checked: false, content })))
  }
} satisfies Record<NoteType, Format>

/** Converts content to another note type line by line. The text is kept and the formatting is lost. */
export const convertNoteContent = ({ content, from, to }: { content: string; from: NoteType; to: NoteType }): string =>
  content === "" || FORMATS[from] === FORMATS[to] ? content : FORMATS[to].write(FORMATS[from].read(content))

/**
 * Converts content that is not checklist markup into rows. An editor's last save can arrive after a type change, and
 * showing it as an empty checklist would lose the text on the next edit.
 */
export const asChecklist = (content: string): string =>
  content.includes("<ul data-checked") ? content : FORMATS.checklist.write(linesOf(content))
