/**
 * Cuts a lower-cased, trimmed name into distinct fragments, starting from the whole name, which
 * may be shorter or longer than the length limits.
 */
const MAX_FRAGMENTS = 4096

/** Returns the substrings of a name for the search index, shortest first. */
export function nameSplitter(name: string, shortest = 2, longest = 16): string[] {
  if (name === "") return []
  const key = name.toLowerCase().trim()
  const upTo = longest === 0 ? name.length : Math.min(longest, name.length)
  const fragments = new Set([key])
  for (let start = 0; start < key.length; start++) {
    for (let length = shortest; length <= upTo && start + length <= key.length; length++) {
      fragments.add(key.slice(start, start + length))
    }
  }
  // Sorting comes before the cut, so the longest fragments are the ones dropped.
  return [...fragments].sort((a, b) => a.length - b.length || a.localeCompare(b)).slice(0, MAX_FRAGMENTS)
}
