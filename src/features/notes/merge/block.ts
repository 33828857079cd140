import type { Line } from "./lines"

/**
 * A part of a note that is merged as a unit: a line, a checklist row, or an element of a rich note. Notes of all types are
 * split into blocks, so that one algorithm merges them.
 */
export interface Block {
  /** Only blocks of the same kind can be versions of each other. */
  kind: string
  /** What applies to the whole block: its opening tag, or the tick of a checklist row. */
  format: string
  /** The block's own text in its note's format, or the blocks inside it, such as the items of a list. */
  content: string | Block[]
}

/** A word or a punctuation mark, with the white space in front of it. */
export interface Word {
  space: string
  text: string
  /** The opening tags of the formats that apply to the word, outermost first. */
  marks: string
  /** The text right in front of the word, if the formats change inside of a word or two lines were joined without a space. */
  continues: string
  /** Set for the start of a line, which is a word of its own while lines are merged together. */
  line?: Line
}

/** Converts a note's content to blocks and a block's text to words, and back. */
export interface BlockFormat {
  read: (content: string) => Block[]
  write: (blocks: Block[]) => string
  readWords: (text: string) => Word[]
  writeWords: (words: Word[]) => string
  /** Tells whether both authors can have read this line. Missing if that is not known. */
  mayBeShared?: ((line: string) => boolean) | undefined
}

const keys = new WeakMap<Block, string>()

/** Identifies a block by everything that it consists of. */
export function keyOf(block: Block): string {
  const { format, content } = block
  if (typeof content === "string") return `${format}\0${content}`
  const known = keys.get(block)
  if (known !== undefined) return known
  const key = `${format}\0(${content.map(keyOf).join("\0")})`
  keys.set(block, key)
  return key
}

const texts = new WeakMap<Block, string>()

/** The block's text with that of the blocks inside it. */
export function textOf(block: Block): string {
  if (typeof block.content === "string") return block.content
  const known = texts.get(block)
  if (known !== undefined) return known
  const text = block.content.map(textOf).join("\n")
  texts.set(block, text)
  return text
}
