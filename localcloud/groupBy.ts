/** Groups rows by one column and keeps their order, so that one query can load the children of many records. */
export function groupBy<Key extends string, Row extends Record<Key, unknown>>(
  rows: Row[],
  key: Key
): Map<Row[Key], Omit<Row, Key>[]> {
  const groups = new Map<Row[Key], Omit<Row, Key>[]>()
  for (const { [key]: value, ...row } of rows) {
    const group = groups.get(value)
    if (group) group.push(row)
    else groups.set(value, [row])
  }
  return groups
}
