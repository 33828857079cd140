// JSON that encodes big integers as strings like "$bigint:12n". Real strings of that form, such as a file name, are
// escaped so that they stay strings.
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

/**
 * Serializes a value as JSON. The BigInt replacer is used only when needed, because long lists serialize several times
 * faster without it.
 */
export function stringify(value: unknown): string {
  try {
    const text = JSON.stringify(value)
    if (!MARKED.test(text)) return text
  } catch (error) {
    // JSON.stringify throws a TypeError for big integers, so retry with the replacer only after that error.
    if (!(error instanceof TypeError)) throw error
  }
  return JSON.stringify(value, jsonBigIntReplacer)
}

export const parse = (text: string): unknown =>
  MARKED.test(text) ? JSON.parse(text, jsonBigIntReviver) : JSON.parse(text)
