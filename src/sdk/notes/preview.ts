import type { NoteType } from "../api/notes"
import { parser } from "./markup/checklist"
import { linesOf } from "./markup/html"

const LENGTH = 128

const plain = (text: string): string => shorten(firstLineOf(text)).replace(/<\/?[a-z][^<>]*>/gi, "")

const PREVIEWS = {
  text: plain,
  md: plain,
  code: plain,
  rich: html => shorten(firstParagraph(linesOf(html))),
  checklist: markup =>
    parser
      .parse(markup)
      .map(({ content }) => content.trim())
      .find(content => content !== "") ?? ""
} satisfies Record<NoteType, (content: string) => string>

/** Returns the short preview text shown in note lists. */
export const createNotePreviewFromContentText = ({ content, type }: { content: string; type: NoteType }): string =>
  PREVIEWS[type](content)

export const utils = { createNotePreviewFromContentText }

/** Drops the first half of a surrogate pair, which a cut inside an emoji leaves behind. */
const shorten = (text: string): string => text.slice(0, LENGTH).replace(/[\uD800-\uDBFF]$/, "")

const firstLineOf = (text: string): string => text.split("\n", 1)[0] ?? ""

function firstParagraph(lines: string[]): string {
  const end = lines.indexOf("")
  return (end === -1 ? lines : lines.slice(0, end)).join(" ")
}
