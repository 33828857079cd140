import { Tokenizer } from "htmlparser2"

/** A tag and the text that follows it. */
interface Piece {
  /** The tag's name in lower case. Empty for the text before the first tag. */
  name: string
  closes: boolean
  attributes: Map<string, string>
  /** The text that follows the tag, with its HTML entities decoded. */
  text: string
}

/** Elements whose content is not part of the visible text. */
const HIDDEN = new Set(["script", "style", "title"])

const NO_BREAK_SPACE = 0xa0

const PLAIN_FORMS = "0123456789+-=()"
const SCRIPTS = { sup: "⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁼⁽⁾", sub: "₀₁₂₃₄₅₆₇₈₉₊₋₌₍₎" }

export const BLOCKS = new Set(
  `address article aside blockquote caption dd details div dl dt figcaption figure footer form h1 h2 h3 h4 h5 h6 header
  hr li main nav ol p pre section summary table td th tr ul`.split(/\s+/)
)

/**
 * Splits HTML at its tags. This uses the tokenizer alone: the parser on top of it takes quadratic time for deeply nested
 * markup, which another participant of a note could write. Editors write "&nbsp;" for ordinary spaces that HTML would
 * collapse, so it is read as `noBreakSpace`.
 */
export function piecesOf(html: string, noBreakSpace = " "): Piece[] {
  const tagAt = (start: number, end: number, closes: boolean): Piece => ({
    name: html.slice(start, end).toLowerCase(),
    closes,
    attributes: new Map(),
    text: ""
  })
  let current = tagAt(0, 0, false)
  let opening = current
  let attribute = { name: "", value: "" }
  let readUpTo = 0
  const pieces = [current]

  const skipTo = (end: number) => void (readUpTo = end + 1)
  const addTag = (tag: Piece, end: number) => {
    pieces.push((current = tag))
    skipTo(end)
  }
  const addText = (text: string, end: number) => {
    if (current.closes || !HIDDEN.has(current.name)) current.text += text
    readUpTo = end
  }
  const tokenizer = new Tokenizer(
    {},
    {
      ontext: (start, end) => addText(html.slice(start, end), end),
      ontextentity: (code, end) => addText(code === NO_BREAK_SPACE ? noBreakSpace : String.fromCodePoint(code), end),
      onopentagname: (start, end) => (opening = tagAt(start, end, false)),
      onattribname: (start, end) => (attribute = { name: html.slice(start, end).toLowerCase(), value: "" }),
      onattribdata: (start, end) => (attribute.value += html.slice(start, end)),
      onattribentity: code => (attribute.value += String.fromCodePoint(code)),
      onattribend: () => opening.attributes.set(attribute.name, attribute.value),
      onopentagend: end => addTag(opening, end),
      onselfclosingtag: end => addTag(opening, end),
      onclosetag: (start, end) => addTag(tagAt(start, end, true), Math.max(end, html.indexOf(">", end))),
      oncomment: (_, end) => skipTo(end),
      oncdata: (_, end) => skipTo(end),
      ondeclaration: (_, end) => skipTo(end),
      onprocessinginstruction: (_, end) => skipTo(end),
      // A tag that never ends, as in "x<y", is kept as text.
      onend: () => addText(html.slice(readUpTo), html.length)
    }
  )
  tokenizer.write(html)
  tokenizer.end()
  return pieces
}

/** Returns the visible text with one line per block. An empty document gives one empty line. */
export function linesOf(html: string): string[] {
  const lines: string[] = []
  let line = ""
  let script: keyof typeof SCRIPTS | undefined
  const end = () => {
    lines.push(line)
    line = ""
  }
  for (const { name, closes, text: written } of piecesOf(html)) {
    if (name === "sup" || name === "sub") script = closes ? undefined : name
    else if (BLOCKS.has(name)) script = undefined
    const text = script ? inScript(written, script) : written
    if (name === "br" || (BLOCKS.has(name) && line !== "")) end()
    const [start = "", ...others] = text.split(/\r?\n/)
    // Skip line breaks and indentation between blocks, which only format the markup.
    if (line === "" && others.length > 0 && text.trim() === "") continue
    line += start
    for (const next of others) {
      end()
      line = next
    }
  }
  if (line !== "" || lines.length === 0) end()
  return lines
}

/** Returns the characters' superscript or subscript forms, without which 10⁶ would become 106. Words stay as they are. */
function inScript(text: string, script: keyof typeof SCRIPTS): string {
  const forms = [...text].map(character => SCRIPTS[script][PLAIN_FORMS.indexOf(character)])
  return forms.includes(undefined) ? text : forms.join("")
}

export const escapeText = (text: string): string =>
  text.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;")
