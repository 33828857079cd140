/** Keeps the items whose name contains the search term, ignoring case and the whitespace around the term. */
export function filterByName<Item extends { name: string }>(items: Item[], searchTerm: string): Item[] {
  const term = searchTerm.trim().toLowerCase()
  return items.filter(({ name }) => name.toLowerCase().includes(term))
}
