const ZERO = 48
const NINE = 57

/** Compares names in natural order ("file2" before "file10"). Several times faster than `localeCompare`. */
export function fastLocaleCompare(a: string, b: string): -1 | 0 | 1 {
  if (a === b) return 0
  let i = 0
  let j = 0
  /** The tie-breaker for names that differ only in case: lower case comes first. */
  let caseOrder: -1 | 0 | 1 = 0
  while (i < a.length && j < b.length) {
    const x = a.charCodeAt(i)
    const y = b.charCodeAt(j)
    if (isDigit(x) && isDigit(y)) {
      const first = digitsAt(a, i)
      const second = digitsAt(b, j)
      const order = compareNumbers(a.slice(i, first), b.slice(j, second))
      if (order !== 0) return order
      i = first
      j = second
      continue
    }
    if (isDigit(x) !== isDigit(y)) return isDigit(x) ? -1 : 1
    const order = sign(toLowerCaseCode(x) - toLowerCaseCode(y))
    if (order !== 0) return order
    caseOrder ||= sign(y - x)
    i++
    j++
  }
  return sign(a.length - i - (b.length - j)) || caseOrder
}

const isDigit = (code: number): boolean => code >= ZERO && code <= NINE

const toLowerCaseCode = (code: number): number => (code >= 65 && code <= 90 ? code + 32 : code)

const sign = (difference: number): -1 | 0 | 1 => (difference < 0 ? -1 : difference > 0 ? 1 : 0)

/** Returns the index after the run of digits that begins at `start`. */
function digitsAt(text: string, start: number): number {
  let end = start
  while (isDigit(text.charCodeAt(end))) end++
  return end
}

/** Compares numbers as strings, because UUIDs can contain more digits than a double can represent. */
function compareNumbers(a: string, b: string): -1 | 0 | 1 {
  const x = a.replace(/^0+/, "")
  const y = b.replace(/^0+/, "")
  return sign(x.length - y.length) || (x < y ? -1 : x > y ? 1 : 0)
}
