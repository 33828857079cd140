import { utf8 } from "@/sdk/crypto/bytes"
import { xxHash32 } from "@/sdk/crypto/xxhash32"
import type { NoteType } from "@/worker/records"

/** A note's content together with its type, which determines the format. A save always sets both. */
export interface NoteText {
  content: string
  type: NoteType
}

export const isSameText = (a: NoteText, b: NoteText): boolean => a.type === b.type && a.content === b.content

/**
 * Returns a fingerprint that identifies a version of a note. Timestamps cannot be used, because a save does not return
 * its own.
 */
export const fingerprintOf = ({ content, type }: NoteText): string =>
  `${type}:${content.length}:${xxHash32(utf8(content))}`
