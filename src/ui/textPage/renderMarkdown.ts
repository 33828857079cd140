import MarkdownIt from "markdown-it"

// The `html` option stays off, so that tags in the Markdown source are shown as text.
const markdown = new MarkdownIt({ linkify: true })
const renderImage = markdown.renderer.rules.image

// Loading a picture by its address would tell a stranger when the text is read, so its description stands in for it.
markdown.renderer.rules.image = (tokens, index, ...rest) => {
  const address = String(tokens[index]?.attrGet("src") ?? "")
  if (renderImage && address.startsWith("data:")) return renderImage(tokens, index, ...rest)
  return `<span class="picture">${markdown.utils.escapeHtml(tokens[index]?.content || address)}</span>`
}

/** HTML that is safe to show, whoever wrote the source. */
export const renderMarkdown = (source: string): string => markdown.render(source)
