import { type ReactElement, type Ref, useContext } from "react"
import { LegendList, type LegendListProps, type LegendListRef } from "@legendapp/list/react-native"
import { type RefreshControlProps, StyleSheet, useWindowDimensions } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { BottomOverlayHeight } from "./bottomOverlay"
import { PausedWhileHidden } from "./pausedWhileHidden"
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
export function RecyclingList<Item>({
  refreshControl,
  contentContainerStyle,
  style,
  ...props
}: RecyclingListProps<Item>) {
  const { width, height } = useWindowDimensions()
  const insets = useSafeAreaInsets()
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
    recycleItems: false, // a reused row would keep the state of the one before it
    ...props
  } as LegendListProps<Item>
  return (
    <PausedWhileHidden>
      <PullToRefresh control={refreshControl}>
        <LegendList key={props.numColumns ?? 1} {...settings} />
      </PullToRefresh>
    </PausedWhileHidden>
  )
}

const styles = {
  // A finger that moves sideways belongs to the swipe back, not to the browser.
  list: { flex: 1, touchAction: "pan-y" },
  horizontal: { touchAction: "pan-x pan-y" },
  // What stands in place of the rows is centred in the list.
  filled: { display: "flex", flexDirection: "column", minHeight: "100%" }
}
