const SLICE = 10_000

export function chunkArray<Entry>(list: Entry[], size: number): Entry[][] {
  const slices: Entry[][] = []
  for (let start = 0; start < list.length; start += size) slices.push(list.slice(start, start + size))
  return slices
}

/** Like `Promise.all`, but awaits the promises in batches. */
export async function promiseAllChunked<Value>(promises: Promise<Value>[], size = SLICE): Promise<Value[]> {
  // Mark all promises as handled first. Otherwise a rejection in a later batch would count as unhandled, which
  // terminates a Node process.
  for (const promise of promises) promise.catch(() => {})
  const values: Value[] = []
  for (const slice of chunkArray(promises, size)) {
    for (const value of await Promise.all(slice)) values.push(value)
  }
  return values
}

/** Like `promiseAllChunked`, but skips rejected promises. */
export async function promiseAllSettledChunked<Value>(promises: Promise<Value>[], size = SLICE): Promise<Value[]> {
  const settled = promises.map(promise =>
    promise.then(
      value => [value],
      (): Value[] => []
    )
  )
  return (await promiseAllChunked(settled, size)).flatMap(value => value)
}
