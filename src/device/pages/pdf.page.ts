import "./pdf.page.css"
import { getDocument, type PDFPageProxy } from "pdfjs-dist/legacy/build/pdf.mjs"
import { WorkerMessageHandler } from "pdfjs-dist/legacy/build/pdf.worker.mjs"
import { connectApp } from "./pageHost"
import { enablePinchZoom } from "./pinchZoom"

const MAX_ZOOM = 2

// The frame may not start a worker, so the PDF library is given its worker's handler to run on the main thread.
Object.assign(globalThis, { pdfjsWorker: { WorkerMessageHandler } })

const scroller = document.body.appendChild(document.createElement("main"))
const drawn = new Map<Element, () => void>()
const nearViewportObserver = new IntersectionObserver(
  entries => entries.forEach(({ target, isIntersecting }) => (isIntersecting ? drawn.get(target)?.() : erase(target))),
  { root: scroller, rootMargin: "100%" }
)
enablePinchZoom(scroller, MAX_ZOOM, zoomed)

const app = connectApp<{ bytes: Uint8Array }>({
  show: ({ bytes }) =>
    void open(bytes).catch((error: unknown) =>
      app.send(error instanceof Error && error.name === "PasswordException" ? "password" : "damaged")
    )
})

async function open(data: Uint8Array): Promise<void> {
  const file = await getDocument({ data, isEvalSupported: false, useSystemFonts: true, useWasm: false }).promise
  const { width, height } = (await file.getPage(1)).getViewport({ scale: 1 })
  for (let number = 1; number <= file.numPages; number++) {
    const canvas = scroller.appendChild(document.createElement("canvas"))
    canvas.style.aspectRatio = `${width} / ${height}`
    drawn.set(canvas, () => void file.getPage(number).then(page => draw(page, canvas)))
    nearViewportObserver.observe(canvas)
  }
}

async function draw(page: PDFPageProxy, canvas: HTMLCanvasElement): Promise<void> {
  const { width, height } = page.getViewport({ scale: 1 })
  canvas.style.aspectRatio = `${width} / ${height}`
  const viewport = page.getViewport({ scale: (canvas.clientWidth * devicePixelRatio) / width })
  // Render offscreen, so that the old image stays visible until the new one is complete.
  const sharp = Object.assign(document.createElement("canvas"), { width: viewport.width, height: viewport.height })
  await page.render({ canvas: sharp, viewport }).promise
  canvas.width = sharp.width
  canvas.height = sharp.height
  canvas.getContext("2d")?.drawImage(sharp, 0, 0)
}

/** Frees a page's canvas, because hundreds of rendered pages would not fit into a phone's memory. */
function erase(canvas: Element): void {
  if (canvas instanceof HTMLCanvasElement) canvas.width = 0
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
