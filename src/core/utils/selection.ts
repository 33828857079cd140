interface Selectable {
  uuid: string
}

export const isSelected = (selected: readonly Selectable[], { uuid }: Selectable): boolean =>
  selected.some(item => item.uuid === uuid)

/** Returns the selection with the item appended, or removed if it was already selected. */
export const toggled = <Item extends Selectable>(selected: Item[], item: Item): Item[] =>
  isSelected(selected, item) ? selected.filter(({ uuid }) => uuid !== item.uuid) : [...selected, item]
