/** Milliseconds that count: chunks come in bursts. */
const WINDOW = 3000

/** How fast bytes moved lately. */
export class Speed {
  private moved = 0
  private readonly marks = [{ at: performance.now(), moved: 0 }]

  /** What a repetition gives back has moved all the same. */
  add(bytes: number): void {
    this.moved += Math.max(bytes, 0)
  }

  /** Bytes a second. Ask at regular intervals. */
  measure(): number {
    const now = { at: performance.now(), moved: this.moved }
    this.marks.push(now)
    while (this.marks.length > 2 && now.at - (this.marks[1]?.at ?? 0) >= WINDOW) this.marks.shift()
    const [first = now] = this.marks
    return Math.round((1000 * (now.moved - first.moved)) / Math.max(now.at - first.at, 1))
  }
}
