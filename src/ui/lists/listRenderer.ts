import type { ReactNode } from "react"

export type ListVariant = "full-width" | "insets"

/**
 * The data for rendering a row. The object keeps its identity while its fields are unchanged, so rows can be memoised.
 */
export interface RowInfo<Item> {
  item: Item
  index: number
  variant: ListVariant
  isFirstInSection: boolean
  isLastInSection: boolean
  sectionHeaderAsGap: boolean
}

type RowRenderer<Item> = (row: { item: Item; index: number }) => ReactNode

const isHeader = (element: unknown) => element === undefined || typeof element === "string"

/** Wraps `renderItem` to pass it a cached `RowInfo`. Each string in the data starts a new section. */
export function renderItemWithVariant<Item>(
  renderItem: ((info: RowInfo<Item>) => ReactNode) | undefined,
  variant: ListVariant,
  data: readonly Item[] | undefined,
  sectionHeaderAsGap: boolean,
  known: Map<number, RowInfo<Item>> = new Map()
): RowRenderer<Item> {
  return ({ item, index }) => {
    const isFirstInSection = isHeader(data?.[index - 1])
    const isLastInSection = isHeader(data?.[index + 1])
    const old = known.get(index)
    const info =
      old?.item === item &&
      old.variant === variant &&
      old.isFirstInSection === isFirstInSection &&
      old.isLastInSection === isLastInSection &&
      old.sectionHeaderAsGap === sectionHeaderAsGap
        ? old
        : { item, index, variant, isFirstInSection, isLastInSection, sectionHeaderAsGap }
    known.set(index, info)
    return renderItem?.(info) ?? null
  }
}

export const getStickyHeaderIndices = (data: readonly unknown[] | undefined): number[] =>
  (data ?? []).flatMap((element, index) => (typeof element === "string" ? [index] : []))

/** Distinguishes section headers from rows, so that the list estimates their heights separately. */
export const getItemType = (element: unknown): "sectionHeader" | "row" =>
  typeof element === "string" ? "sectionHeader" : "row"
