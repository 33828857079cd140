/*
 * Renders a one-column sortable grid in its own scroll view and reports finished moves by index.
 * It does not change `data` itself, so the caller has to apply the move.
 */
import type { ReactElement } from "react"
import Animated, { useAnimatedRef } from "react-native-reanimated"
import Sortable from "react-native-sortables"

/** Rows are dragged after a long press; the list scrolls along at its edges. All rows are mounted. */
export function ReorderableList<T extends { id: string }>({
  data,
  renderItem,
  onReordered
}: {
  /**
   * Ids must be unique, because they serve as the row keys.
   */
  data: T[]
  renderItem: (info: { item: T; index: number }) => ReactElement
  /**
   * Not called when a row is dropped where it started. Moving the first of three rows to the end
   * gives (0, 2).
   */
  onReordered: (from: number, to: number) => void
}) {
  const scrollView = useAnimatedRef<Animated.ScrollView>()
  return (
    <Animated.ScrollView ref={scrollView} style={{ flex: 1 }}>
      <Sortable.Grid
        columns={1}
        data={data}
        keyExtractor={item => item.id}
        renderItem={renderItem}
        scrollableRef={scrollView}
        dragActivationDelay={250}
        enableActiveItemSnap={false}
        onDragEnd={({ fromIndex, toIndex }) => fromIndex !== toIndex && onReordered(fromIndex, toIndex)}
      />
    </Animated.ScrollView>
  )
}
