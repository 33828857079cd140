import { asChecklist, convertNoteContent } from "@/sdk/notes/markup/convert"
import type { NoteText, NoteType } from "@/worker/records"
import { isSameText } from "../saver/noteText"
import type { BlockFormat } from "./block"
import { keepCommon } from "./keepCommon"
import { mergeBlocks } from "./mergeBlocks"
import { checklist, lines } from "./plainFormats"
import { rich } from "./richFormat"

const FORMATS = { text: lines, md: lines, code: lines, rich, checklist } satisfies Record<NoteType, BlockFormat>

/**
 * Merges two versions of a note so that no word gets lost. `base` is the text that both were derived from. If it is not
 * known, what both versions have stays once, and everything else stays as well.
 */
export function mergeNotes(base: NoteText | undefined, own: NoteText, theirs: NoteText): NoteText {
  if (isSameText(own, theirs) || (base && isSameText(own, base))) return theirs
  if (base && isSameText(theirs, base)) return own
  return merge(base, own, theirs, blocks => blocks)
}

/** Adds to a text what a version has added to its base. What the version lacks is not removed. */
export const addMissingWords = (base: NoteText, version: NoteText, text: NoteText): NoteText =>
  isSameText(version, base) || isSameText(version, text) ? text : merge(base, version, text, keepCommon)

function merge(base: NoteText | undefined, own: NoteText, theirs: NoteText, changeBase: typeof keepCommon): NoteText {
  const type = base && own.type !== base.type ? own.type : theirs.type
  const format = FORMATS[type]
  const blocks = ({ content, type: from }: NoteText) => {
    const converted = convertNoteContent({ content, from, to: type })
    return format.read(type === "checklist" ? asChecklist(converted) : converted)
  }
  const ownBlocks = blocks(own)
  const baseBlocks = base ? changeBase(blocks(base), ownBlocks, format) : []
  return { content: format.write(mergeBlocks(baseBlocks, ownBlocks, blocks(theirs), format)), type }
}
