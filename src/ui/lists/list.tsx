/*
 * Wraps the recycling list in a styled root view and adapts its rows to a variant. `List` resolves
 * the content classes to a style with numeric lengths, and passes the caller's `renderItem`
 * through `renderItemWithVariant` together with the data and a map that lasts as long as the list.
 * The remaining properties are passed on and can replace the defaults set before them, but not
 * `data` or `renderItem`.
 */
import { type ReactNode, useMemo, useState } from "react"
import { cva } from "class-variance-authority"
import { type StyleProp, View, type ViewStyle } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { twMerge } from "tailwind-merge"
import { useResolveClassNames } from "uniwind"
import { getItemType, type ListVariant, renderItemWithVariant, type RowInfo } from "./listRenderer"
import { RecyclingList, type RecyclingListProps } from "./recyclingList"

export type { RecyclingListRef as ListRef } from "./recyclingList"
export type { RowInfo } from "./listRenderer"

/** The estimated heights of rows with one and with two lines of text. */
export const ESTIMATED_ITEM_HEIGHT = { titleOnly: 57, withSubTitle: 56 }

/**
 * Only full width combined with gaps adds a class, giving "flex-1 bg-row". The other combinations
 * stay at "flex-1".
 */
export const rootVariants = cva("flex-1", {
  variants: {
    variant: { "full-width": "", insets: "" },
    sectionHeaderAsGap: { true: "", false: "" }
  },
  compoundVariants: [{ variant: "full-width", sectionHeaderAsGap: true, className: "bg-row" }]
})

type ListProps<Item> = Omit<RecyclingListProps<Item>, "data" | "renderItem" | "children"> & {
  /** The rows. A string among them starts a new section. */
  data?: readonly Item[]
  renderItem?: (info: RowInfo<Item>) => ReactNode
  variant?: ListVariant
  sectionHeaderAsGap?: boolean
  rootClassName?: string
  rootStyle?: StyleProp<ViewStyle>
  contentContainerClassName?: string
}

/** A list of `ListItem` and `ListSectionHeader`; every other property goes to the recycling list. */
export function List<Item>({
  data,
  renderItem,
  variant = "full-width",
  sectionHeaderAsGap = false,
  rootClassName,
  rootStyle,
  contentContainerClassName,
  ...props
}: ListProps<Item>) {
  const insets = useSafeAreaInsets()
  // An empty array counts as starting with a row, because its first element is undefined. Missing
  // data does not.
  const startsWithRow = data !== undefined && typeof data[0] !== "string"
  const contentClasses = twMerge(variant === "insets" && startsWithRow && "pt-4", contentContainerClassName)
  // This style follows the safe area inset in the style array, so a bottom padding among the
  // caller's classes replaces the inset instead of adding to it.
  const contentStyle = withNumericLengths(useResolveClassNames(contentClasses))
  // The map is created once, while `renderRow` is rebuilt when one of its inputs changes. A `data`
  // array or `renderItem` made anew on each render therefore defeats the memo.
  const [infos] = useState(() => new Map<number, RowInfo<Item>>())
  const renderRow = useMemo(
    () => renderItemWithVariant(renderItem, variant, data, sectionHeaderAsGap, infos),
    [renderItem, variant, data, sectionHeaderAsGap, infos]
  )
  return (
    <View className={twMerge(rootVariants({ variant, sectionHeaderAsGap }), rootClassName)} style={rootStyle}>
      <RecyclingList<Item>
        contentInsetAdjustmentBehavior="automatic"
        getItemType={getItemType}
        estimatedItemSize={ESTIMATED_ITEM_HEIGHT.withSubTitle}
        contentContainerStyle={[{ paddingBottom: insets.bottom }, contentStyle]}
        {...props}
        data={data ?? []}
        renderItem={renderRow}
      />
    </View>
  )
}

/** Browsers resolve classes to lengths such as "16px". The list calculates with its paddings, and would show no rows. */
const withNumericLengths = (style: object): ViewStyle =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]: [string, unknown]) => [
      name,
      typeof value === "string" && /^[\d.]+px$/.test(value) ? parseFloat(value) : value
    ])
  )
