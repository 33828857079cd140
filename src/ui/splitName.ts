import { splitRightToLeftName } from "@/core/text/direction"

const TAIL_LENGTH = 10
const FIRST_STRONG_ISOLATE = "\u2068"
/** A tail begins with a word, a number or the extension, not with half a bracket pair or half an emoji. */
const TAIL_START = /(?<![\p{L}\p{N}])[\p{L}\p{N}][^)\]]*$|\.[\p{L}\p{N}]+$/u

/** Splits a text into a head that may be cut and a tail that always shows. Returns null if it should stay in one piece. */
export function splitName(text: string): { head: string; tail: string } | null {
  // Do not split a sentence that contains direction isolates, because its values would lose their order.
  if (text.includes(FIRST_STRONG_ISOLATE)) return null
  const rightToLeft = splitRightToLeftName(text)
  if (rightToLeft !== undefined) return rightToLeft
  const letters = Array.from(text)
  if (letters.length <= 2 * TAIL_LENGTH) return null
  const end = letters.slice(-TAIL_LENGTH).join("")
  const tail = TAIL_START.exec(end)?.[0] ?? end
  return { head: text.slice(0, -tail.length), tail }
}
