const PIECE = 16 * 1024 * 1024
/** The browser reads the bytes only when the user has chosen a place. */
const KEPT = 10 * 60_000

/** The browser's own download. */
export async function saveAs(content: Blob, name: string): Promise<void> {
  // Callers delete the file at once, which would end the download. The browser moves the copied pieces out of memory.
  const pieces: Blob[] = []
  for (let at = 0; at < content.size; at += PIECE) {
    pieces.push(new Blob([await content.slice(at, at + PIECE).arrayBuffer()]))
  }
  // The address has the app's origin. With its real type, an HTML or SVG file opened from it could read the app's storage.
  const address = URL.createObjectURL(new Blob(pieces, { type: "application/octet-stream" }))
  const link = document.createElement("a")
  link.href = address
  link.download = name
  link.click()
  setTimeout(() => URL.revokeObjectURL(address), KEPT)
}
