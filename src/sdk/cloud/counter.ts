/** A counter that can be awaited: `reached(n)` resolves once `advance` has brought the count to n. */
export class Counter {
  private readonly waiting = new Map<number, (() => void)[]>()

  constructor(private count = 0) {}

  reached(count: number): Promise<void> {
    return new Promise(resolve => {
      if (this.count >= count) resolve()
      else this.waiting.set(count, [...(this.waiting.get(count) ?? []), resolve])
    })
  }

  advance(): void {
    this.count++
    for (const wake of this.waiting.get(this.count) ?? []) wake()
    this.waiting.delete(this.count)
  }
}
