import { files } from "../files"
import { writeBlob } from "../files.web"
import { fileAt } from "./opfs"

/** Chromium drops downloads when more than ten start within a second. */
const DOWNLOAD_INTERVAL_MS = 130
const MAX_BYTES_IN_MEMORY = 16 * 1024 * 1024
/** How long a download's copy is kept, because the browser reads it only after the user has chosen a location. */
const KEEP_MS = 10 * 60_000
/** The slowest speed, in bytes per millisecond, at which a browser is expected to read a large copy. */
const MIN_READING_SPEED = 1000

/**
 * Starts the browser's own download. Callers delete their file at once, which would end that download, so it reads from a
 * copy. A large copy lies in the cache folder for some minutes, at most until the next start or sign-out. If the caller
 * names the `disposablePath` of the content, that file is moved there instead.
 */
export async function saveAs(content: Blob, name: string, disposablePath?: string): Promise<void> {
  if (content.size <= MAX_BYTES_IN_MEMORY) return startInTurn(new Blob([await content.arrayBuffer()]), name)
  const kept = `${files.cache}/${crypto.randomUUID()}`
  await (disposablePath ? files.move(disposablePath, kept) : writeBlob(kept, content))
  await startInTurn(await fileAt(kept), name)
  setTimeout(() => void files.remove(kept).catch(() => {}), KEEP_MS + content.size / MIN_READING_SPEED)
}

let lastStart = Promise.resolve()

function startInTurn(content: Blob, name: string): Promise<void> {
  const start = lastStart.then(() => download(content, name))
  lastStart = start.then(() => new Promise(resolve => setTimeout(resolve, DOWNLOAD_INTERVAL_MS)))
  return start
}

function download(content: Blob, name: string): void {
  // Use a generic MIME type. The URL has the app's origin, so an HTML or SVG file opened from it could read the app's
  // storage.
  const address = URL.createObjectURL(content.slice(0, content.size, "application/octet-stream"))
  const link = document.createElement("a")
  link.href = address
  link.download = name
  link.click()
  setTimeout(() => URL.revokeObjectURL(address), KEEP_MS)
}
