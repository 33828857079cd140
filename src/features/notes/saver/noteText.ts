import { utf8 } from "@/sdk/crypto/bytes"
import { xxHash32 } from "@/sdk/crypto/xxhash32"
import type { NoteType } from "@/worker/records"

/** Content never travels without the type whose format it is in, because a save sets both. */
export interface NoteText {
  content: string
  type: NoteType
}

export const isSameText = (a: NoteText, b: NoteText): boolean => a.type === b.type && a.content === b.content

/** Recognises a version of a note. Timestamps cannot do that, because a save does not return the one it was given. */
export const fingerprintOf = ({ content, type }: NoteText): string =>
  `${type}:${content.length}:${xxHash32(utf8(content))}`
