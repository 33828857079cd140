/** A seeded random generator for numbers below `limit`. */
export function seededNumbers(state: number): (limit: number) => number {
  return limit => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0
    return Math.floor((state / 2 ** 32) * limit)
  }
}
