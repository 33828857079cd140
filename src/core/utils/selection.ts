interface Selectable {
  uuid: string
}

export const isSelected = (selected: readonly Selectable[], { uuid }: Selectable): boolean =>
  selected.some(item => item.uuid === uuid)

/** The selection with the item at its end, or without it if it was in there. */
export const toggled = <Item extends Selectable>(selected: Item[], item: Item): Item[] =>
  isSelected(selected, item) ? selected.filter(({ uuid }) => uuid !== item.uuid) : [...selected, item]
