import { replaceEqualDeep } from "@tanstack/react-query"

/**
 * Returns `next` with the objects of `previous` in place of equal ones, so that unchanged rows are neither rendered nor
 * stored again. The library pairs list entries by position, which copies all that follow an added or removed entry. Here
 * they are paired by UUID.
 */
export function keepUnchanged(previous: unknown, next: unknown): unknown {
  if (previous === next || !Array.isArray(previous) || !Array.isArray(next)) return replaceEqualDeep(previous, next)

  let byUUID: Map<unknown, unknown> | undefined
  const formerOf = (entry: unknown, index: number): unknown => {
    const uuid = uuidOf(entry)
    if (uuid === undefined || uuid === uuidOf(previous[index])) return previous[index]
    byUUID ??= new Map(previous.map(former => [uuidOf(former), former]))
    return byUUID.get(uuid)
  }
  const list = next.map((entry: unknown, index) =>
    entry === previous[index] ? entry : replaceEqualDeep(formerOf(entry, index), entry)
  )
  return list.length === previous.length && list.every((entry, index) => entry === previous[index]) ? previous : list
}

const uuidOf = (entry: unknown): unknown => (entry as { uuid?: unknown } | null | undefined)?.uuid
