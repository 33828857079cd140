import { type ReactElement, type Ref, useContext } from "react"
import { LegendList, type LegendListProps, type LegendListRef } from "@legendapp/list/react-native"
import { type RefreshControlProps, StyleSheet, useWindowDimensions } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { useTextScale } from "../useTextScale"
import { BottomOverlayHeight } from "./bottomOverlay"
import { PausedWhileHidden } from "./pausedWhileHidden"
import { PullToRefresh } from "./pullToRefresh"

/** The handle for scrolling the list. */
export type RecyclingListRef = LegendListRef

export type RecyclingListProps<Item> = Omit<LegendListProps<Item>, "refreshControl"> & {
  ref?: Ref<RecyclingListRef>
  refreshControl?: ReactElement<RefreshControlProps>
}

/**
 * The virtualised list that `List`, the grids and the pickers are built on. Callers that know their row heights should
 * pass `getFixedItemSize`, which keeps scrolling fast with 10,000 rows.
 */
export function RecyclingList<Item>({
  refreshControl,
  contentContainerStyle,
  style,
  ...props
}: RecyclingListProps<Item>) {
  const { width, height } = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const textScale = useTextScale()
  const overlayHeight = useContext(BottomOverlayHeight)
  const contentStyle = StyleSheet.flatten(contentContainerStyle ?? { paddingBottom: insets.bottom })
  const settings = {
    style: { ...styles.list, ...(props.horizontal && styles.horizontal), ...StyleSheet.flatten(style) },
    contentContainerStyle: {
      ...contentStyle,
      ...(!props.horizontal &&
        overlayHeight > Number(contentStyle.paddingBottom ?? 0) && { paddingBottom: overlayHeight }),
      ...(props.data?.length === 0 && styles.filled)
    },
    drawDistance: Math.floor(props.horizontal ? width / 2 : height / 4),
    recycleItems: false, // Rows are not recycled, because a recycled row would keep the state of its previous item.
    ...props
  } as LegendListProps<Item>
  // The list caches the sizes of its rows, so it must be mounted again when they change.
  const layoutKey = `${props.numColumns ?? 1}:${textScale}`
  return (
    <PausedWhileHidden>
      <PullToRefresh control={refreshControl}>
        <LegendList key={layoutKey} {...settings} />
      </PullToRefresh>
    </PausedWhileHidden>
  )
}

const styles = {
  // The browser only handles vertical pans, so that the swipe-back gesture gets horizontal ones.
  list: { flex: 1, touchAction: "pan-y" },
  horizontal: { touchAction: "pan-x pan-y" },
  // Makes the content fill an empty list, so that its placeholder is centred.
  filled: { display: "flex", flexDirection: "column", minHeight: "100%" }
}
