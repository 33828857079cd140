const SLICE = 10_000

export function chunkArray<Entry>(list: Entry[], size: number): Entry[][] {
  const slices: Entry[][] = []
  for (let start = 0; start < list.length; start += size) slices.push(list.slice(start, start + size))
  return slices
}

/** Waits for promises slice by slice. The first rejection of the slice in turn rejects the call. */
export async function promiseAllChunked<Value>(promises: Promise<Value>[], size = SLICE): Promise<Value[]> {
  // Otherwise a rejection in a later slice counts as unhandled until its turn, which ends a Node process.
  for (const promise of promises) promise.catch(() => {})
  const values: Value[] = []
  for (const slice of chunkArray(promises, size)) {
    for (const value of await Promise.all(slice)) values.push(value)
  }
  return values
}

/** As above, but leaves out what was rejected. */
export async function promiseAllSettledChunked<Value>(promises: Promise<Value>[], size = SLICE): Promise<Value[]> {
  const settled = promises.map(promise =>
    promise.then(
      value => [value],
      (): Value[] => []
    )
  )
  return (await promiseAllChunked(settled, size)).flatMap(value => value)
}
