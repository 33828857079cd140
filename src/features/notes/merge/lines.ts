import { type Block, keyOf } from "./block"
import { pick } from "./pick"

/**
 * A line of a note. Rich notes are nested, but people join, split, move and indent lines across the borders of lists. While
 * notes are merged, each line therefore stands alone and knows which elements it is in.
 */
export interface Line {
  /** A paragraph, a checklist row or a whole table. */
  block: Block
  /** The elements around the block, such as a list and its item, outermost first. */
  parents: Parent[]
  /** The number of parents that already contain the previous line. */
  shared: number
}

interface Parent {
  kind: string
  format: string
  /** What stands in front of an item's text, such as the checkbox of a task. */
  head: Block[]
}

/** Tables are merged by row and cell, so their lines are not taken out of them. */
const TABLE_KINDS = new Set(["table", "row", "cell", "column"])

export function readLines(blocks: Block[]): Line[] {
  const lines: Line[] = []
  const add = (blocks: Block[], parents: Parent[]) => {
    for (const block of blocks) {
      const { kind, format, content } = block
      if (typeof content === "string" || content.length === 0 || TABLE_KINDS.has(kind)) {
        const previous = lines.at(-1)?.parents
        const shared = parents.findIndex((parent, depth) => parent !== previous?.[depth])
        lines.push({ block, parents, shared: shared === -1 ? parents.length : shared })
      } else {
        const start = kind === "item" ? Math.max(0, content.findIndex(hasText)) : 0
        add(content.slice(start), [...parents, { kind, format, head: content.slice(0, start) }])
      }
    }
  }
  add(blocks, [])
  return lines
}

const hasText = ({ kind, content }: Block): boolean =>
  typeof content === "string" ? kind === "text" : content.some(hasText)

export function writeLines(lines: Line[]): Block[] {
  const contents: Block[][] = [[]]
  let open: Parent[] = []
  for (const { block, parents, shared } of lines) {
    let depth = 0
    while (depth < parents.length && continues(open[depth], parents[depth]!, depth < shared)) depth++
    contents.length = depth + 1
    for (const { kind, format, head } of parents.slice(depth)) {
      const content = [...head]
      contents.at(-1)!.push({ kind, format, content })
      contents.push(content)
    }
    contents.at(-1)!.push(block)
    open = [...open.slice(0, depth), ...parents.slice(depth)]
  }
  return contents[0]!
}

/** Neighbouring lists of the same kind become one, because their lines can come from different texts. */
const continues = (open: Parent | undefined, parent: Parent, isShared: boolean): boolean =>
  open?.kind === parent.kind && (isShared || (parent.kind === "list" && open.format === parent.format))

export const isText = ({ block }: Line): boolean => block.kind === "text" || block.kind === "line"

export const isBlank = (line: Line): boolean => isText(line) && (line.block.content as string).trim() === ""

const keyOfParent = ({ format, head }: Parent): string => [format, ...head.map(keyOf)].join("\0")

/** Identifies a line by its content and all formats that apply to it. */
export const keyOfLine = ({ block, parents }: Line): string => [...parents.map(keyOfParent), keyOf(block)].join("\0")

/** Merges everything but the text of a line. */
export function mergeFormats(base: Line, own: Line, theirs: Line): Line {
  const format = pick(base.block.format, own.block.format, theirs.block.format)
  return {
    block: { ...(format === own.block.format ? own : theirs).block, format },
    parents: mergeParents(base.parents, own.parents, theirs.parents),
    shared: own.shared === base.shared ? theirs.shared : own.shared
  }
}

function mergeParents(base: Parent[], own: Parent[], theirs: Parent[]): Parent[] {
  const [before, mine, yours] = [base, own, theirs].map(parents => parents.map(keyOfParent).join("\0"))
  if (mine === before) return theirs
  if (yours === before || own.length !== base.length || theirs.length !== base.length) return own
  return own.map((parent, depth) => (keyOfParent(parent) === keyOfParent(base[depth]!) ? theirs[depth]! : parent))
}
