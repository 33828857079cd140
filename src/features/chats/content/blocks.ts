import type { MessageContentToken } from "./grammar"

export type InlineToken = Exclude<MessageContentToken, { kind: "code" }>

/** A piece of a message that starts on its own line. */
type Block = { kind: "paragraph"; tokens: InlineToken[] } | Extract<MessageContentToken, { kind: "code" | "link" }>

/** Groups the tokens between code blocks and link cards into paragraphs. Only https links get a card. */
export function toBlocks(tokens: MessageContentToken[], { embeds }: { embeds: boolean }): Block[] {
  const blocks: Block[] = []
  let paragraph: InlineToken[] = []
  const endParagraph = () => {
    const trimmed = trimParagraph(paragraph)
    if (trimmed.length > 0 && !(blocks.at(-1)?.kind === "link" && isPunctuation(trimmed)))
      blocks.push({ kind: "paragraph", tokens: trimmed })
    paragraph = []
  }
  for (const token of tokens) {
    if (token.kind === "code" || (token.kind === "link" && embeds && token.link.startsWith("https://"))) {
      endParagraph()
      blocks.push(token)
    } else paragraph.push(token)
  }
  endParagraph()
  return blocks
}

/** The end of a sentence would look lost on a line of its own below a card. */
const isPunctuation = ([first, ...others]: InlineToken[]): boolean =>
  first?.kind === "text" && others.length === 0 && /^[.,:;!?)]+$/.test(first.text)

/** Removes the white space at both ends and keeps at most one empty line in a row. */
const trimParagraph = (tokens: InlineToken[]): InlineToken[] =>
  tokens.flatMap((token, index): InlineToken[] => {
    if (token.kind !== "text") return [token]
    let text = token.text.replace(/\n{3,}/g, "\n\n")
    if (index === 0) text = text.trimStart()
    if (index === tokens.length - 1) text = text.trimEnd()
    return text ? [{ kind: "text", text }] : []
  })
