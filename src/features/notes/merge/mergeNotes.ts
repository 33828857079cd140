import { asChecklist, convertNoteContent } from "@/sdk/notes/markup/convert"
import type { NoteText, NoteType } from "@/worker/records"
import { isSameText } from "../saver/noteText"
import type { Block, BlockFormat } from "./block"
import { keepCommon } from "./keepCommon"
import { mergeBlocks } from "./mergeBlocks"
import { checklist, lines } from "./plainFormats"
import { rich } from "./richFormat"

const FORMATS = { text: lines, md: lines, code: lines, rich, checklist } satisfies Record<NoteType, BlockFormat>

/**
 * Merges two versions of a note so that no word gets lost. `base` is the text that both were derived from. If it is not
 * known, what both versions have stays once, and everything else stays as well. `shared` are the texts that both authors can
 * have read. Only an added line from these can be an earlier version of a longer one that begins with it.
 */
export function mergeNotes(base: NoteText | undefined, own: NoteText, theirs: NoteText, shared?: NoteText[]): NoteText {
  if (isSameText(own, theirs) || (base && isSameText(own, base))) return theirs
  if (base && isSameText(theirs, base)) return own
  return merge(base, own, theirs, blocks => blocks, shared)
}

/** Adds to a text what a version has added to its base. What the version lacks is not removed. */
export const addMissingWords = (base: NoteText, version: NoteText, text: NoteText): NoteText =>
  isSameText(version, base) || isSameText(version, text) ? text : merge(base, version, text, keepCommon)

function merge(
  base: NoteText | undefined,
  own: NoteText,
  theirs: NoteText,
  changeBase: typeof keepCommon,
  shared?: NoteText[]
): NoteText {
  const type = base && own.type !== base.type ? own.type : theirs.type
  const format = FORMATS[type]
  const blocks = ({ content, type: from }: NoteText) => {
    const converted = convertNoteContent({ content, from, to: type })
    return format.read(type === "checklist" ? asChecklist(converted) : converted)
  }
  const ownBlocks = blocks(own)
  const baseBlocks = base ? changeBase(blocks(base), ownBlocks, format) : []
  // Most merges do not need these lines, and reading them from long texts takes a while.
  let lines: Set<string> | undefined
  const readLines = (texts: NoteText[]) => new Set(texts.flatMap(blocks).flatMap(linesOf))
  const mayBeShared = base && shared && ((line: string) => (lines ??= readLines(shared)).has(line))
  const merged = mergeBlocks(baseBlocks, ownBlocks, blocks(theirs), { ...format, mayBeShared })
  return { content: format.write(merged), type }
}

const linesOf = ({ content }: Block): string[] => (typeof content === "string" ? [content] : content.flatMap(linesOf))
