import DOMPurify from "dompurify"
import { readTaskLists } from "./taskLists"

/** What a pasted text keeps. Other styles and classes would bring in colours, fonts and sizes. */
const ATTRIBUTES = /^(href|src|alt|colspan|rowspan|start|checked|type|data-(type|checked))$/

/**
 * Reduces HTML from other apps to its structure and emphasis, so that pasted words look like those around them, also in
 * dark mode. What was copied in an editor like this one keeps its formats.
 */
export function cleanPastedHTML(html: string): string {
  const body = document.createElement("div")
  body.append(DOMPurify.sanitize(html, { RETURN_DOM_FRAGMENT: true, USE_PROFILES: { html: true } }))
  if (body.querySelector("[data-pm-slice]")) return html
  convertParagraphLists(body)
  readTaskLists(body)
  // Some word processors put nested lists next to the item that they belong to.
  for (const list of body.querySelectorAll(":is(ul, ol) > :is(ul, ol)")) list.previousElementSibling?.append(list)

  for (const element of body.querySelectorAll<HTMLElement>("*")) {
    const emphasis = emphasisOf(element)
    for (const name of element.getAttributeNames()) if (!ATTRIBUTES.test(name)) element.removeAttribute(name)
    Object.assign(element.style, emphasis)
    if (element.localName !== "span") continue
    // The editor would take a span for a text style without properties.
    const inline = document.createElement("font")
    inline.style.cssText = element.style.cssText
    inline.append(...element.childNodes)
    element.replaceWith(inline)
  }
  return body.innerHTML
}

/** Headings are bold and links underlined without a format of their own. */
const emphasisOf = ({ tagName, style }: HTMLElement): Partial<CSSStyleDeclaration> => ({
  fontStyle: style.fontStyle,
  verticalAlign: style.verticalAlign,
  fontWeight: /^(H[1-6]|TH)$/.test(tagName) ? "" : style.fontWeight,
  textDecoration: tagName === "A" ? "" : style.textDecorationLine
})

/** Turns the paragraphs by which word processors write the items of a list into a real one. */
function convertParagraphLists(root: HTMLElement): void {
  let lists: HTMLElement[] = []
  for (const paragraph of root.querySelectorAll("p")) {
    const [, level] = /mso-list:[^;]*level(\d+)/i.exec(paragraph.getAttribute("style") ?? "") ?? []
    if (!level) continue
    const marker = [...paragraph.querySelectorAll("span")].find(span =>
      /mso-list:\s*ignore/i.test(span.getAttribute("style") ?? "")
    )
    const name = /^\s*\(?[\da-z]+[.)]/i.test(marker?.textContent ?? "") ? "ol" : "ul"
    marker?.remove()

    if (paragraph.previousElementSibling !== lists[0]) lists = []
    const depth = Math.min(Number(level), lists.length + 1)
    if (lists[depth - 1]?.localName !== name) lists.length = depth - 1
    lists.length = Math.min(lists.length, depth)
    let list = lists[depth - 1]
    if (!list) {
      lists[depth - 1] = list = document.createElement(name)
      const parent = lists[depth - 2]?.lastElementChild
      if (parent) parent.append(list)
      else paragraph.before(list)
    }
    list.appendChild(document.createElement("li")).append(paragraph)
  }
}
