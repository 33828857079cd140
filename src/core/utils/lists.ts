/*
 * Splits and shuffles lists into new arrays, leaving the given one unchanged.
 */
import { random } from "@/device/random"

export function chunkArray<T>(items: readonly T[], size: number): T[][] {
  const chunks: T[][] = []
  for (let start = 0; start < items.length; start += size) chunks.push(items.slice(start, start + size))
  return chunks
}

/** Returns a uniformly shuffled copy. */
export function shuffleArray<T>(items: readonly T[]): T[] {
  const shuffled = [...items]
  const draws = new Uint32Array(random.bytes(4 * items.length).buffer)
  for (let i = items.length - 1; i > 0; i--) {
    // Scales a 32-bit draw to an index from 0 to i, so an item may stay in place: 2 ** 31 with i =
    // 3 gives 2.
    const j = Math.floor((draws[i]! / 2 ** 32) * (i + 1))
    ;[shuffled[i], shuffled[j]] = [shuffled[j]!, shuffled[i]!]
  }
  return shuffled
}
