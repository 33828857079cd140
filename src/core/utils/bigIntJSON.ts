// JSON that keeps big integers, as the text "$bigint:12n". A text that reads like one is marked, so that a file of that
// name stays a file of that name.
const BIGINT = "$bigint:"
const TEXT = "$text:"
const MARKED = /"\$(bigint|text):/

export function jsonBigIntReplacer(_key: string, value: unknown): unknown {
  if (typeof value === "bigint") return `${BIGINT}${value}n`
  return typeof value === "string" && (value.startsWith(BIGINT) || value.startsWith(TEXT)) ? TEXT + value : value
}

export function jsonBigIntReviver(_key: string, value: unknown): unknown {
  if (typeof value !== "string") return value
  if (value.startsWith(TEXT)) return value.slice(TEXT.length)
  const digits = /^\$bigint:(-?\d+)n$/.exec(value)?.[1]
  return digits === undefined ? value : BigInt(digits)
}

/** Looks at single values only where it must: long lists are several times faster without. */
export function stringify(value: unknown): string {
  try {
    const text = JSON.stringify(value)
    if (!MARKED.test(text)) return text
  } catch (error) {
    // Big integers fail like this.
    if (!(error instanceof TypeError)) throw error
  }
  return JSON.stringify(value, jsonBigIntReplacer)
}

export const parse = (text: string): unknown =>
  MARKED.test(text) ? JSON.parse(text, jsonBigIntReviver) : JSON.parse(text)
