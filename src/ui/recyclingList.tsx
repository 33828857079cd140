import type { ReactElement, Ref } from "react"
import { StyleSheet, useWindowDimensions, type RefreshControlProps } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { LegendList, type LegendListProps, type LegendListRef } from "@legendapp/list/react-native"
import { PullToRefresh } from "./pullToRefresh"

/** Scrolls the list. */
export type RecyclingListRef = LegendListRef

export type RecyclingListProps<Item> = Omit<LegendListProps<Item>, "refreshControl"> & {
  ref?: Ref<RecyclingListRef>
  refreshControl?: ReactElement<RefreshControlProps>
}

/**
 * The one list of the app, behind `List`, the grids and every picker.
 * Callers that know their row heights pass `getFixedItemSize`: 10,000 rows then scroll as lightly as 100.
 */
export function RecyclingList<Item>({ refreshControl, contentContainerStyle, ...props }: RecyclingListProps<Item>) {
  const { height } = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const settings = {
    style: { flex: 1 },
    contentContainerStyle: {
      ...StyleSheet.flatten(contentContainerStyle ?? { paddingBottom: insets.bottom }),
      ...(props.data?.length === 0 && FILLED)
    },
    drawDistance: Math.floor(height / 4),
    recycleItems: false, // a reused row would keep the state of the one before it
    ...props
  } as LegendListProps<Item>
  return (
    <PullToRefresh control={refreshControl}>
      <LegendList key={props.numColumns ?? 1} {...settings} />
    </PullToRefresh>
  )
}

// What stands in place of the rows is centred in the list.
const FILLED = { display: "flex", flexDirection: "column", minHeight: "100%" }
