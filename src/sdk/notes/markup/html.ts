interface Piece {
  /** Of the tag that stands before the text; empty when there is none. */
  name: string
  closes: boolean
  attributes: string
  /** Decoded. */
  text: string
}

const COMMENT = /<!--[^]*?(?:-->|$)/g
const TAG = /^(\/?)([a-z][^\s/]*)(.*)$/is

const BLOCKS = new Set(
  `address article aside blockquote caption dd details div dl dt figcaption figure footer form h1 h2 h3 h4 h5 h6 header
  hr li main nav ol p pre section summary table td th tr ul`.split(/\s+/)
)

const ENTITIES: Record<string, string> = { amp: "&", lt: "<", gt: ">", quot: '"', apos: "'", nbsp: " " }
const ENTITY = new RegExp(`&(?:#(\\d{1,6})|(${Object.keys(ENTITIES).join("|")}));`, "g")

/** Markup as the editors write it, cut into its texts. What only looks like markup stays text. */
export function piecesOf(html: string): Piece[] {
  const [start = "", ...others] = html.replace(COMMENT, "").split("<")
  return [untagged(start), ...others.map(readPiece)]
}

/** One line for each block of text, as it is seen. An empty document has one empty line, like an empty text. */
export function linesOf(html: string): string[] {
  const lines: string[] = []
  let line = ""
  const end = () => {
    lines.push(line)
    line = ""
  }
  for (const { name, text } of piecesOf(html)) {
    if (name === "br" || (BLOCKS.has(name) && line !== "")) end()
    const [start = "", ...others] = text.split(/\r?\n/)
    // Between blocks, line breaks and indents only lay out the markup.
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

export const escapeText = (text: string): string =>
  text.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;")

const untagged = (text: string): Piece => ({ name: "", closes: false, attributes: "", text: decode(text) })

function readPiece(piece: string): Piece {
  const end = piece.indexOf(">")
  const tag = end > 0 ? TAG.exec(piece.slice(0, end)) : null
  if (!tag) return untagged(`<${piece}`)
  const [, slash, name = "", attributes = ""] = tag
  return { name: name.toLowerCase(), closes: slash !== "", attributes, text: decode(piece.slice(end + 1)) }
}

const decode = (text: string): string =>
  text.replace(ENTITY, (_, code: string | undefined, name: string) =>
    code ? String.fromCodePoint(Number(code)) : (ENTITIES[name] ?? "")
  )
