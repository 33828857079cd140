/** A copy with its keys in order: equal parameters then name the same query. */
export const sortParams = <Params extends object>(params: Params): Params =>
  Object.fromEntries(Object.entries(params).sort(([a], [b]) => (a < b ? -1 : 1))) as Params
