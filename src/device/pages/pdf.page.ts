import "./pdf.page.css"
import { getDocument, type PDFPageProxy } from "pdfjs-dist/legacy/build/pdf.mjs"
import { WorkerMessageHandler } from "pdfjs-dist/legacy/build/pdf.worker.mjs"
import { connectApp } from "./pageHost"

const MAX_ZOOM = 2

// The frame may start no worker, so the library finds its own here.
Object.assign(globalThis, { pdfjsWorker: { WorkerMessageHandler } })

const scroller = document.body.appendChild(document.createElement("main"))
const drawn = new Map<Element, () => void>()
const near = new IntersectionObserver(
  entries => entries.forEach(({ target, isIntersecting }) => (isIntersecting ? drawn.get(target)?.() : erase(target))),
  { root: scroller, rootMargin: "100%" }
)
let zoom = 1

const app = connectApp<{ bytes: Uint8Array }>({ show: ({ bytes }) => void open(bytes).catch(() => app.send("failed")) })

async function open(data: Uint8Array): Promise<void> {
  const file = await getDocument({ data, isEvalSupported: false, useSystemFonts: true, useWasm: false }).promise
  const { width, height } = (await file.getPage(1)).getViewport({ scale: 1 })
  for (let number = 1; number <= file.numPages; number++) {
    const canvas = scroller.appendChild(document.createElement("canvas"))
    canvas.style.aspectRatio = `${width} / ${height}`
    drawn.set(canvas, () => void file.getPage(number).then(page => draw(page, canvas)))
    near.observe(canvas)
  }
}

async function draw(page: PDFPageProxy, canvas: HTMLCanvasElement): Promise<void> {
  const { width, height } = page.getViewport({ scale: 1 })
  canvas.style.aspectRatio = `${width} / ${height}`
  const viewport = page.getViewport({ scale: (canvas.clientWidth * devicePixelRatio) / width })
  // Drawn apart, so that the old picture stays until the new one is whole.
  const sharp = Object.assign(document.createElement("canvas"), { width: viewport.width, height: viewport.height })
  await page.render({ canvas: sharp, viewport }).promise
  canvas.width = sharp.width
  canvas.height = sharp.height
  canvas.getContext("2d")?.drawImage(sharp, 0, 0)
}

/** Hundreds of drawn pages would not fit into a phone's memory. */
function erase(canvas: Element): void {
  if (canvas instanceof HTMLCanvasElement) canvas.width = 0
}

/** Keeps what lies at `x`, `y` in its place. */
function zoomTo(wanted: number, x: number, y: number): void {
  const next = Math.min(MAX_ZOOM, Math.max(1, wanted))
  const { scrollLeft, scrollTop } = scroller
  scroller.style.setProperty("--zoom", String(next))
  scroller.scrollTo(((scrollLeft + x) * next) / zoom - x, ((scrollTop + y) * next) / zoom - y)
  zoom = next
}

let sharpen: ReturnType<typeof setTimeout> | undefined
function zoomed(): void {
  clearTimeout(sharpen)
  sharpen = setTimeout(() => {
    for (const canvas of drawn.keys()) {
      if (canvas instanceof HTMLCanvasElement && canvas.width > 0) drawn.get(canvas)?.()
    }
  }, 200)
}

scroller.addEventListener(
  "wheel",
  event => {
    if (!event.ctrlKey) return
    event.preventDefault()
    zoomTo(zoom * Math.exp(-event.deltaY / 200), event.clientX, event.clientY)
    zoomed()
  },
  { passive: false }
)

let apart = 0
scroller.addEventListener(
  "touchmove",
  event => {
    const [a, b] = event.touches
    if (!a || !b) return
    event.preventDefault()
    const distance = Math.hypot(a.clientX - b.clientX, a.clientY - b.clientY)
    if (apart > 0) zoomTo((zoom * distance) / apart, (a.clientX + b.clientX) / 2, (a.clientY + b.clientY) / 2)
    apart = distance
    zoomed()
  },
  { passive: false }
)
scroller.addEventListener("touchend", () => (apart = 0))
