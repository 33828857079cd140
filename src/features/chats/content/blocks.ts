import type { MessageContentToken } from "./grammar"

export type InlineToken = Exclude<MessageContentToken, { kind: "code" }>

/** A piece of a message that starts on its own line. */
type Block =
  | { kind: "paragraph"; tokens: InlineToken[] }
  | Extract<MessageContentToken, { kind: "code" }>
  /** A link card, with the text that follows the link without a space, up to the end of its line. */
  | { kind: "link"; link: string; following: InlineToken[] }

/** Groups the tokens between code blocks and link cards into paragraphs. Only https links get a card. */
export function toBlocks(tokens: MessageContentToken[], { embeds }: { embeds: boolean }): Block[] {
  const blocks: Block[] = []
  let paragraph: InlineToken[] = []
  const endParagraph = () => {
    const last = blocks.at(-1)
    if (last?.kind === "link" && !startsWithSpace(paragraph)) {
      const [line, rest] = cutAtLineBreak(paragraph)
      last.following = trimParagraph(line)
      paragraph = rest
    }
    const trimmed = trimParagraph(paragraph)
    if (trimmed.length > 0) blocks.push({ kind: "paragraph", tokens: trimmed })
    paragraph = []
  }
  for (const token of tokens) {
    if (token.kind === "code" || (token.kind === "link" && embeds && token.link.startsWith("https://"))) {
      endParagraph()
      blocks.push(token.kind === "link" ? { ...token, following: [] } : token)
    } else paragraph.push(token)
  }
  endParagraph()
  return blocks
}

const startsWithSpace = ([first]: InlineToken[]): boolean => first?.kind === "text" && /^\s/.test(first.text)

function cutAtLineBreak(tokens: InlineToken[]): [line: InlineToken[], rest: InlineToken[]] {
  const index = tokens.findIndex(token => token.kind === "text" && token.text.includes("\n"))
  const token = tokens[index]
  if (token?.kind !== "text") return [tokens, []]
  const end = token.text.indexOf("\n")
  const piece = (text: string): InlineToken => ({ kind: "text", text })
  return [
    [...tokens.slice(0, index), piece(token.text.slice(0, end))],
    [piece(token.text.slice(end)), ...tokens.slice(index + 1)]
  ]
}

/** Removes the white space at both ends and keeps at most one empty line in a row. */
const trimParagraph = (tokens: InlineToken[]): InlineToken[] =>
  tokens.flatMap((token, index): InlineToken[] => {
    if (token.kind !== "text") return [token]
    let text = token.text.replace(/\n{3,}/g, "\n\n")
    if (index === 0) text = text.trimStart()
    if (index === tokens.length - 1) text = text.trimEnd()
    return text ? [{ kind: "text", text }] : []
  })
