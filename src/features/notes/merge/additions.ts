/**
 * Collects what both sides added since the last item that is left. Removed items do not separate places, so what was added
 * on both sides of them is joined as well.
 */
export class Additions<Item> {
  own: Item[] = []
  theirs: Item[] = []
  private ownIsFirst = false

  constructor(private readonly join: (first: Item[], second: Item[]) => Item[]) {}

  /** Adds what was added at one place. There, the platform's text comes first. */
  add(own: Item[] = [], theirs: Item[] = []): void {
    if (this.own.length === 0 && this.theirs.length === 0) this.ownIsFirst = theirs.length === 0
    // Long texts have many places without additions.
    if (own.length > 0) this.own = [...this.own, ...own]
    if (theirs.length > 0) this.theirs = [...this.theirs, ...theirs]
  }

  take(): Item[] {
    const { own, theirs } = this
    this.own = this.theirs = []
    if (own.length === 0 || theirs.length === 0) return own.length === 0 ? theirs : own
    return this.ownIsFirst ? this.join(own, theirs) : this.join(theirs, own)
  }
}
