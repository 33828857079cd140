import { DOMParser, DOMSerializer, type Node, type Schema } from "@tiptap/pm/model"
import DOMPurify from "dompurify"
import { readTaskLists, writeTaskLists } from "./taskLists"

const TEXT_BLOCKS = "p, h1, h2, h3, h4, h5, h6"
const STYLED_MARKS = ":is(strong, b, em, i, u, s, a, sub, sup)[style]"

/** Sanitises HTML that anybody may have written and parses it, keeping runs of blanks. */
export function parseHTML(html: string, schema: Schema): Node {
  const fragment = DOMPurify.sanitize(html, { RETURN_DOM_FRAGMENT: true, USE_PROFILES: { html: true } })
  // Remove line breaks that only keep an empty paragraph from collapsing, because the editor would show them as a
  // second line.
  for (const block of fragment.querySelectorAll(TEXT_BLOCKS)) {
    if (block.childNodes.length === 1 && block.firstChild?.nodeName === "BR") block.replaceChildren()
  }
  readTaskLists(fragment)
  // Move styles into a span. Some editors put a colour on the bold or italic element itself, but this one only reads it
  // from a span.
  for (const mark of fragment.querySelectorAll(STYLED_MARKS)) {
    const span = mark.ownerDocument.createElement("span")
    span.setAttribute("style", mark.getAttribute("style") ?? "")
    span.append(...mark.childNodes)
    mark.append(span)
  }
  return DOMParser.fromSchema(schema).parse(fragment, { preserveWhitespace: true })
}

/** Nodes are immutable, so after a key press only the block that changed has to be serialised again. */
const htmlOfBlock = new WeakMap<Node, string>()

export const serializeHTML = (doc: Node): string =>
  doc.children.map(block => htmlOfBlock.get(block) ?? serializeBlock(block)).join("")

/** Empty paragraphs get a line break. Without it, previews, exports and other clients would lose that line. */
function serializeBlock(block: Node): string {
  const container = document.createElement("div")
  container.append(DOMSerializer.fromSchema(block.type.schema).serializeNode(block))
  for (const empty of container.querySelectorAll(`:is(${TEXT_BLOCKS}):empty`)) {
    empty.append(document.createElement("br"))
  }
  writeTaskLists(container)
  // Browsers find out the direction by themselves, so it is stored only if the note came with one.
  for (const block of container.querySelectorAll("[dir=auto]")) block.removeAttribute("dir")
  const html = container.innerHTML
  htmlOfBlock.set(block, html)
  return html
}
