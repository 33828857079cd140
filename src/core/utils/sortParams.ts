/** Returns a copy with sorted keys, so that equal parameters produce the same query key. */
export const sortParams = <Params extends object>(params: Params): Params =>
  Object.fromEntries(Object.entries(params).sort(([a], [b]) => (a < b ? -1 : 1))) as Params
