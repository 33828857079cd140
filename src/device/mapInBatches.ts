const BATCH_SIZE = 50

/**
 * Maps a long list without freezing the interface: the app can render between two batches. `onPause` is called once,
 * if the list needs more than one batch.
 */
export async function mapInBatches<Item, Result>(
  items: readonly Item[],
  map: (item: Item, index: number) => Result,
  onPause?: () => void
): Promise<Result[]> {
  const results: Result[] = []
  for (const [index, item] of items.entries()) {
    if (index === BATCH_SIZE) onPause?.()
    if (index > 0 && index % BATCH_SIZE === 0) await new Promise(resolve => setTimeout(resolve))
    results.push(map(item, index))
  }
  return results
}
