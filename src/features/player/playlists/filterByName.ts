/**
 * Keeps the items whose name contains the search term, ignoring case and the whitespace around the term. `textsOf` names
 * other texts that are searched as well.
 */
export function filterByName<Item extends { name: string }>(
  items: Item[],
  searchTerm: string,
  textsOf: (item: Item) => (string | undefined)[] = () => []
): Item[] {
  const term = searchTerm.trim().toLowerCase()
  const matches = (text: string | undefined) => text?.toLowerCase().includes(term)
  return items.filter(item => matches(item.name) || textsOf(item).some(matches))
}
