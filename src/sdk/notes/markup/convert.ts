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

/** The same text as another type of note holds it, line by line. Only the look is lost. */
export const convertNoteContent = ({ content, from, to }: { content: string; from: NoteType; to: NoteType }): string =>
  content === "" || FORMATS[from] === FORMATS[to] ? content : FORMATS[to].write(FORMATS[from].read(content))

/**
 * Whatever text stands in a checklist note, as its rows: an editor's last save may follow a change of type. Taken for an
 * empty checklist, the text would be lost with the next key press.
 */
export const asChecklist = (content: string): string =>
  content.includes("<ul data-checked") ? content : FORMATS.checklist.write(linesOf(content))
