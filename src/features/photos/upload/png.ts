import { concatBytes } from "@noble/hashes/utils.js"
import { textAt, viewOf } from "./binary"

interface Chunk {
  type: string
  data: Uint8Array
}

/** The channels of a pixel by colour type, without the palette's. */
const CHANNELS: Record<number, number> = { 0: 1, 2: 3, 4: 2, 6: 4 }
/** Scaling can round the alpha value of an opaque pixel down. */
const OPAQUE = 250

/** Returns the chunks of a PNG. Another format has none. */
export function pngChunks(file: Uint8Array): Chunk[] {
  const chunks: Chunk[] = []
  if (textAt(file, 1, 3) !== "PNG") return chunks
  const view = viewOf(file)
  for (let at = 8; at + 8 <= file.length;) {
    const size = view.getUint32(at)
    chunks.push({ type: textAt(file, at + 4, 4), data: file.subarray(at + 8, at + 8 + size) })
    at += 12 + size
  }
  return chunks
}

/** Returns whether a PNG stores transparency at all. Often all of its pixels are opaque. */
export const hasPngAlpha = (png: Chunk[]): boolean =>
  png.some(({ type, data }) => type === "tRNS" || (type === "IHDR" && [4, 6].includes(data[9] ?? 0)))

/** Returns whether a PNG that was drawn by the device's scaler has transparent pixels. Throws if it cannot be read. */
export async function hasTransparentPixels(file: Uint8Array): Promise<boolean> {
  const chunks = pngChunks(file)
  const header = chunks.find(({ type }) => type === "IHDR")?.data
  if (!header) throw new Error("This is not a PNG.")
  if (!hasPngAlpha(chunks)) return false
  const [width, height] = [viewOf(header).getUint32(0), viewOf(header).getUint32(4)]
  const [depth = 0, colorType = 0, , , interlacing] = header.subarray(8)
  const channels = CHANNELS[colorType]
  if (channels === undefined || depth < 8 || interlacing) throw new Error("This kind of PNG is not supported.")

  const { unzlibSync } = await import("fflate")
  const pixels = unzlibSync(concatBytes(...chunks.filter(({ type }) => type === "IDAT").map(({ data }) => data)))
  const pixelBytes = (channels * depth) / 8
  const alphaAt = pixelBytes - depth / 8
  let above = new Uint8Array(width)
  // iOS draws the last row with part of its height only, which makes it transparent in every picture.
  for (let row = 0; row < Math.max(1, height - 1); row++) {
    const start = row * (1 + width * pixelBytes)
    const filter = pixels[start] ?? 0
    const alpha = new Uint8Array(width)
    for (let column = 0; column < width; column++) {
      const stored = pixels[start + 1 + column * pixelBytes + alphaAt] ?? 0
      // Each channel is filtered on its own, so the colours need not be decoded.
      alpha[column] = stored + predict(filter, alpha[column - 1] ?? 0, above[column] ?? 0, above[column - 1] ?? 0)
    }
    if (alpha.some(value => value < OPAQUE)) return true
    above = alpha
  }
  return false
}

/** Predicts a byte from its neighbours with one of the five filters of the PNG format. */
function predict(filter: number, left: number, up: number, upLeft: number): number {
  if (filter === 1) return left
  if (filter === 2) return up
  if (filter === 3) return (left + up) >> 1
  if (filter !== 4) return 0
  // The nearest neighbour to left + up - upLeft.
  const toLeft = Math.abs(up - upLeft)
  const toUp = Math.abs(left - upLeft)
  const toUpLeft = Math.abs(left + up - 2 * upLeft)
  if (toLeft <= toUp && toLeft <= toUpLeft) return left
  return toUp <= toUpLeft ? up : upLeft
}
