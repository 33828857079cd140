/** The averaging window in milliseconds. It smooths out chunks that arrive in bursts. */
const WINDOW = 3000

/** Measures the recent transfer speed. */
export class Speed {
  private moved = 0
  private readonly marks = [{ at: performance.now(), moved: 0 }]

  /** Negative progress from a retry is ignored, because those bytes were still transferred. */
  add(bytes: number): void {
    this.moved += Math.max(bytes, 0)
  }

  /** Returns the speed in bytes per second. Call it at regular intervals. */
  measure(): number {
    const now = { at: performance.now(), moved: this.moved }
    this.marks.push(now)
    while (this.marks.length > 2 && now.at - (this.marks[1]?.at ?? 0) >= WINDOW) this.marks.shift()
    const [first = now] = this.marks
    return Math.round((1000 * (now.moved - first.moved)) / Math.max(now.at - first.at, 1))
  }
}
