import "./docx.page.css"
import { renderAsync } from "docx-preview"
import { connectApp } from "@/device/pages/pageHost"
import { enablePinchZoom } from "@/device/pages/pinchZoom"

/** The zoom limit is generous, because the text is small when a whole page is fitted to a phone's width. */
const MAX_ZOOM = 3

const scroller = document.body.appendChild(document.createElement("main"))
enablePinchZoom(scroller, MAX_ZOOM)
window.addEventListener("resize", fitPages)

const app = connectApp<{ base64: string }>({ show: ({ base64 }) => void open(base64).catch(() => app.send("failed")) })

async function open(base64: string): Promise<void> {
  const pages = document.createElement("div")
  await renderAsync(base64ToBytes(base64), pages, undefined, {
    inWrapper: false,
    // Embed pictures and fonts as data URLs, which the page's Content Security Policy allows.
    useBase64URL: true,
    // Do not render pieces of HTML that the author embedded in the document.
    renderAltChunks: false
  })
  for (const link of pages.querySelectorAll("a[href]")) {
    if (!/^(https:\/\/|#)/i.test(link.getAttribute("href") ?? "")) link.removeAttribute("href")
  }
  replaceSymbols(pages)
  scroller.replaceChildren(pages)
  fitPages()
}

/** What the most common letters of the fonts Symbol and Wingdings look like. All others become a plain bullet. */
const SYMBOLS: Partial<Record<string, string>> = {
  "\uf06e": "■",
  "\uf076": "❖",
  "\uf0a7": "▪",
  "\uf0d8": "➢",
  "\uf0e0": "→",
  "\uf0fc": "✓"
}

/** Word draws bullets with private letters of these fonts, which other devices do not have. */
function replaceSymbols(pages: Node): void {
  // This includes the text of style sheets, which hold the bullets of lists.
  const texts = document.createTreeWalker(pages, NodeFilter.SHOW_TEXT)
  while (texts.nextNode()) {
    const text = texts.currentNode as Text
    if (/[\uf000-\uf0ff]/.test(text.data)) {
      text.data = text.data.replace(/[\uf000-\uf0ff]/g, letter => SYMBOLS[letter] ?? "•")
    }
  }
}

/** Scales each page, whatever its paper size, to the width of the screen. */
function fitPages(): void {
  const pages = [...scroller.querySelectorAll<HTMLElement>("section.docx")]
  // All pages are measured before any is changed, so that the document is laid out only once.
  const widths = pages.map(page => page.offsetWidth)
  pages.forEach((page, index) => {
    const width = widths[index]
    // A page without a paper size needs no scaling, because its text already wraps at the screen's width.
    if (page.style.width && width) page.style.setProperty("--fit", String(scroller.clientWidth / width))
  })
}

function base64ToBytes(base64: string): Uint8Array {
  const characters = atob(base64)
  const bytes = new Uint8Array(characters.length)
  for (let index = 0; index < bytes.length; index++) bytes[index] = characters.charCodeAt(index)
  return bytes
}
