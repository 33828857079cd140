import { BLOCKS, escapeText, piecesOf } from "@/sdk/notes/markup/html"
import type { Block, BlockFormat, Word } from "./block"
import { joinTaskLists, splitTaskLists } from "./taskLists"
import { spaceBetween, splitWords } from "./words"

/** Rich notes, which are merged by paragraph, list item and table row. */
export const rich: BlockFormat = {
  read: html => joinTaskLists(readBlocks(html)),
  write: blocks => splitTaskLists(blocks).map(writeBlock).join(""),
  readWords,
  writeWords
}

const KINDS = new Map(
  Object.entries({
    text: ["p", "h1", "h2", "h3", "h4", "h5", "h6", "pre"],
    list: ["ul", "ol"],
    item: ["li"],
    table: ["table", "thead", "tbody", "tfoot"],
    row: ["tr"],
    cell: ["td", "th"],
    column: ["colgroup", "col"]
  }).flatMap(([kind, names]) => names.map(name => [name, kind]))
)

/** A new item, row or cell ends the previous one, even without a closing tag, unless it is inside one of these. */
const ENDS_WITHIN = new Map([
  ["item", ["list"]],
  ["row", ["table"]],
  ["cell", ["row", "table"]]
])

const SYNONYMS = new Map([
  ["b", "strong"],
  ["i", "em"],
  ["del", "s"],
  ["strike", "s"]
])
const EMPTY_BLOCKS = new Set(["hr", "col"])
const EMPTY_INLINE = new Set(["br", "img", "input", "wbr"])
const IGNORED = new Set(["html", "head", "body", "meta", "link", "title", "style", "script"])

/** Deeper elements only occur in HTML that was made to exhaust the app. Their text counts as part of those around them. */
const MAX_DEPTH = 60

type Piece = ReturnType<typeof piecesOf>[number]

/** A stretch of text with the same marks. */
interface Run {
  marks: string[]
  html: string
}

function readBlocks(html: string): Block[] {
  const root: Block[] = []
  const parents: { name: string; kind: string; blocks: Block[] }[] = []
  let marks: string[] = []
  let line: { name: string; tag: string; runs: Run[] } | undefined

  const blocks = () => parents.at(-1)?.blocks ?? root
  const endLine = () => {
    const content = line && writeRuns(line.runs)
    // Text without a paragraph gets one, unless there is only an element such as the checkbox of a task.
    if (line?.tag) blocks().push({ kind: "text", format: line.tag, content: content === "<br>" ? "" : (content ?? "") })
    else if (content) {
      const isText = line?.runs.some(({ html }) => !html.startsWith("<input"))
      blocks().push({ kind: isText ? "text" : "control", format: isText ? "<p>" : "", content })
    }
    line = undefined
  }
  const endParent = (index: number) => {
    endLine()
    if (index >= 0) parents.length = index
  }
  const addRun = (html: string) => (line ??= { name: "", tag: "", runs: [] }).runs.push({ marks, html })

  for (const piece of piecesOf(html, "\u00a0")) {
    const { closes, text } = piece
    const name = SYNONYMS.get(piece.name) ?? piece.name
    const kind = KINDS.get(name) ?? name
    const isBlock = BLOCKS.has(name) || KINDS.has(name)
    if (IGNORED.has(name)) continue
    if (isBlock && closes) endParent(parents.findLastIndex(parent => parent.name === name))
    else if (isBlock) {
      endLine()
      const within = ENDS_WITHIN.get(kind)
      const nearest = within
        ? parents.findLastIndex(parent => parent.kind === kind || within.includes(parent.kind))
        : -1
      if (parents[nearest]?.kind === kind) endParent(nearest)
      const tag = tagOf(name, piece)
      if (kind === "text") line = { name, tag, runs: [] }
      else if (EMPTY_BLOCKS.has(name)) blocks().push({ kind, format: tag, content: "" })
      else if (parents.length < MAX_DEPTH) {
        const content: Block[] = []
        blocks().push({ kind, format: tag, content })
        parents.push({ name, kind, blocks: content })
      }
    } else if (EMPTY_INLINE.has(name)) addRun(tagOf(name, piece))
    else if (name !== "" && !closes) marks = [...marks, tagOf(name, piece)]
    else if (name !== "") marks = withoutLast(marks, name)
    // Line breaks and indentation between blocks only format the markup.
    if (text !== "" && (line || text.trim() !== "")) addRun(escape(text))
  }
  endLine()
  return root
}

function writeBlock({ format, content }: Block): string {
  const name = nameOf(format)
  if (typeof content !== "string") return `${format}${content.map(writeBlock).join("")}</${name}>`
  if (name === "" || EMPTY_BLOCKS.has(name)) return format + content
  // Empty paragraphs get a line break. Without it, previews, exports and other clients would lose that line.
  return `${format}${content || (name === "pre" ? "" : "<br>")}</${name}>`
}

function readWords(html: string): Word[] {
  const words: Word[] = []
  let marks: string[] = []
  for (const piece of piecesOf(html, "\u00a0")) {
    const { name, closes, text } = piece
    if (EMPTY_INLINE.has(name))
      words.push({ space: "", text: tagOf(name, piece), marks: marks.join(""), continues: "" })
    else if (closes) marks = withoutLast(marks, name)
    else if (name !== "") marks = [...marks, tagOf(name, piece)]
    const read = splitWords(text, marks.join(""))
    const [first] = read
    if (!first) continue
    // White space in front of a tag belongs to the word behind the tag.
    const space = words.at(-1)?.text === "" ? words.pop()!.space : ""
    const continues = space + first.space === "" ? (words.at(-1)?.text ?? "") : ""
    read[0] = { ...first, space: space + first.space, continues }
    // A paragraph can have more words than a call can have arguments.
    for (const word of read) words.push(word)
  }
  return words
}

function writeWords(words: Word[]): string {
  const runs: Run[] = []
  words.forEach((word, index) => {
    const previous = words[index - 1]
    const space = escape(spaceBetween(previous, word))
    const text = isTag(word.text) ? word.text : escape(word.text)
    if (previous?.marks === word.marks) runs.at(-1)!.html += space + text
    else {
      const marks = splitMarks(word.marks)
      const common = previous ? marks.slice(0, commonLength(splitMarks(previous.marks), marks)) : marks
      runs.push({ marks: common, html: space }, { marks, html: text })
    }
  })
  return writeRuns(runs.filter(({ html }) => html !== ""))
}

function writeRuns(runs: Run[]): string {
  let html = ""
  let open: string[] = []
  for (const { marks, html: text } of [...runs, { marks: [], html: "" }]) {
    const common = commonLength(open, marks)
    html += open.slice(common).reverse().map(closing).join("") + marks.slice(common).join("") + text
    open = marks
  }
  return html
}

function commonLength(a: string[], b: string[]): number {
  const end = a.findIndex((mark, index) => mark !== b[index])
  return end === -1 ? a.length : end
}

function withoutLast(marks: string[], name: string): string[] {
  const index = marks.findLastIndex(mark => nameOf(mark) === name)
  return marks.filter((_, position) => position !== index)
}

const tagOf = (name: string, { attributes }: Piece): string =>
  `<${name}${[...attributes].map(([key, value]) => ` ${key}="${escape(value).replaceAll('"', "&quot;")}"`).join("")}>`

const nameOf = (tag: string): string => /^<([^\s>]+)/.exec(tag)?.[1] ?? ""
const closing = (tag: string): string => `</${nameOf(tag)}>`
const splitMarks = (marks: string): string[] => marks.match(/<[^>]+>/g) ?? []

/** A bracket in the text is a word of its own, so only tags are longer. */
const isTag = (text: string): boolean => text.length > 1 && text.startsWith("<")

const escape = (text: string): string => escapeText(text).replaceAll("\u00a0", "&nbsp;")
