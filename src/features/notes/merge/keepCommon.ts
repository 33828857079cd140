import { type Block, type BlockFormat, keyOf } from "./block"
import { compare } from "./compare"
import { likeness } from "./likeness"

/** Returns the part of a text that is left in a version of it. */
export function keepCommon(base: Block[], version: Block[], format: BlockFormat): Block[] {
  const { versions } = compare(base, version, keyOf, likeness)
  return base.flatMap((block, index) => {
    const other = versions[index]
    return other ? [{ ...block, content: commonContent(block, other, format) }] : []
  })
}

function commonContent({ kind, content }: Block, other: Block, format: BlockFormat): Block["content"] {
  if (typeof content !== "string" && typeof other.content !== "string") {
    // The cells of a row are told apart by their position, so none may be left out.
    return kind === "row" ? content : keepCommon(content, other.content, format)
  }
  if (typeof content !== "string" || typeof other.content !== "string" || content === other.content) return content
  const words = format.readWords(content)
  const { versions } = compare(
    words,
    format.readWords(other.content),
    ({ text }) => text,
    () => 0
  )
  return format.writeWords(words.filter((_, index) => versions[index]))
}
