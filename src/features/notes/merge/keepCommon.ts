import type { Block, BlockFormat } from "./block"
import { compare } from "./compare"
import { readLines, writeLines } from "./lines"
import { trace } from "./trace"

/** Returns the part of a text that is left in a version of it. */
export function keepCommon(base: Block[], version: Block[], format: BlockFormat): Block[] {
  const former = readLines(base)
  const { lines, origins } = trace(former, readLines(version), format)
  const left = former.map((): Block[] => [])
  lines.forEach(({ block }, index) => origins[index]!.forEach(origin => left[origin]!.push(block)))
  return writeLines(
    former.flatMap((line, index) => {
      const content = commonContent(line.block, left[index]!, format)
      return content === undefined ? [] : [{ ...line, block: { ...line.block, content } }]
    })
  )
}

function commonContent({ kind, content }: Block, others: Block[], format: BlockFormat): Block["content"] | undefined {
  const [other] = others
  if (!other || others.some(each => each.content === content)) return other && content
  if (typeof content !== "string") {
    // The cells of a row are told apart by their position, so none may be left out.
    return kind === "row" || typeof other.content === "string" ? content : keepCommon(content, other.content, format)
  }
  const words = format.readWords(content)
  const text = others.flatMap(each => (typeof each.content === "string" ? format.readWords(each.content) : []))
  const { versions } = compare(
    words,
    text,
    ({ text }) => text,
    () => 0
  )
  return format.writeWords(words.filter((_, index) => versions[index]))
}
