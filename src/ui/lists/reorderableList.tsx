import { memo, type ReactNode, useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from "react"
import { type GestureResponderEvent, type PressableProps, ScrollView, View } from "react-native"
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated"
import { lightImpact } from "@/device/haptics"

/** A dragged row that comes this close to the top or bottom edge scrolls the list. */
const SCROLL_ZONE = 60
/** Pixels per second. Scrolling speeds up while the row stays at the edge, so that long lists can be crossed. */
const SCROLL_SPEED = { initial: 400, max: 12_000, doublesAfterMs: 600 }
/** The most time that one frame counts for while scrolling, so that a slow frame does not make the list jump. */
const MAX_FRAME_MS = 50
const ROW_SHIFT_MS = 150

/** Spread these onto the row's pressable: a long press starts the drag. */
export type DragHandlers = Pick<PressableProps, "onLongPress" | "onPressOut">

export interface ReorderableRowInfo<Item> {
  item: Item
  dragHandlers: DragHandlers
}

interface ReorderableListProps<Item> {
  data: readonly Item[]
  rowHeight: number
  keyExtractor: (item: Item) => string
  /** Renders a row. Keep this function's identity stable, or every row re-renders on each scroll. */
  renderItem: (info: ReorderableRowInfo<Item>) => ReactNode
  /** Called when a row is dropped on another one. Change `data` in the same event, or the row returns to its place. */
  onReorder: (dragged: Item, target: Item) => void
  /** The height of a bar that covers the bottom of the list. */
  bottomInset: number
  /** The space below the last row. */
  footerHeight: number
  testID?: string
}

interface Drag<Item> {
  item: Item
  /** The index at which the row would be dropped. */
  to: number
}

/**
 * A list of rows of one height that the user reorders by dragging. Only the rows within one screen of the visible area
 * are mounted.
 */
export function ReorderableList<Item>({
  data,
  rowHeight,
  keyExtractor,
  renderItem,
  onReorder,
  bottomInset,
  footerHeight,
  testID
}: ReorderableListProps<Item>) {
  const scrollView = useRef<ScrollView>(null)
  const scrollY = useRef(0)
  const [height, setHeight] = useState(0)
  const [firstVisible, setFirstVisible] = useState(0)
  const [drag, setDrag] = useState<Drag<Item>>()
  const gesture = useRef({ startPageY: 0, startTop: 0, distance: 0, hasMoved: false })
  /** The position of the dragged row within the visible area. */
  const dragTop = useSharedValue(0)
  const dragStyle = useAnimatedStyle(() => ({ transform: [{ translateY: dragTop.get() }] }))

  const contentHeight = data.length * rowHeight + footerHeight
  const lowestTop = height - bottomInset - rowHeight
  const from = drag ? data.findIndex(item => keyExtractor(item) === keyExtractor(drag.item)) : -1
  const isDragging = drag !== undefined

  const trackScroll = (y: number) => {
    scrollY.current = y
    setFirstVisible(Math.floor(y / rowHeight))
  }
  const draggedTop = () => clamp(gesture.current.startTop + gesture.current.distance, 0, lowestTop)
  const dropIndex = () => clamp(Math.round((scrollY.current + draggedTop()) / rowHeight), 0, data.length - 1)
  const followFinger = () => {
    const to = dropIndex()
    dragTop.set(draggedTop())
    setDrag(current => (current && current.to !== to ? { ...current, to } : current))
  }

  const startDrag = useCallback(
    (item: Item, index: number, { nativeEvent }: GestureResponderEvent) => {
      const startTop = index * rowHeight - scrollY.current
      gesture.current = { startPageY: nativeEvent.pageY, startTop, distance: 0, hasMoved: false }
      dragTop.set(startTop)
      setDrag({ item, to: index })
      lightImpact()
    },
    [rowHeight, dragTop]
  )
  // A row's press also ends when the list takes over the touch, so end the drag only if the finger has not moved.
  const endPress = useCallback(() => {
    if (!gesture.current.hasMoved) setDrag(undefined)
  }, [])
  const takeOverTouch = () => {
    gesture.current.hasMoved = isDragging
    return isDragging
  }
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    gesture.current.distance = nativeEvent.pageY - gesture.current.startPageY
    followFinger()
  }
  const drop = () => {
    const [dragged, target] = [data[from], data[dropIndex()]]
    setDrag(undefined)
    if (dragged !== undefined && target !== undefined && dragged !== target) onReorder(dragged, target)
  }

  /** Returns whether the dragged row is at an edge. One that was picked up there must first be moved towards it. */
  const scrollAtEdge = useEffectEvent((pixels: number): boolean => {
    const { distance } = gesture.current
    const up = distance < -SCROLL_ZONE / 4 && draggedTop() < SCROLL_ZONE
    const down = distance > SCROLL_ZONE / 4 && draggedTop() > lowestTop - SCROLL_ZONE
    if (!up && !down) return false
    const y = clamp(scrollY.current + (up ? -pixels : pixels), 0, contentHeight - height)
    scrollView.current?.scrollTo({ y, animated: false })
    trackScroll(y)
    followFinger()
    return true
  })

  useEffect(() => {
    if (!isDragging) return
    let speed = SCROLL_SPEED.initial
    let previous: number | undefined
    let frame = requestAnimationFrame(function step(now) {
      const elapsed = Math.min(now - (previous ?? now), MAX_FRAME_MS)
      previous = now
      speed = scrollAtEdge((speed * elapsed) / 1000)
        ? Math.min(SCROLL_SPEED.max, speed * 2 ** (elapsed / SCROLL_SPEED.doublesAfterMs))
        : SCROLL_SPEED.initial
      frame = requestAnimationFrame(step)
    })
    return () => cancelAnimationFrame(frame)
  }, [isDragging])

  return (
    <View
      className="flex-1 overflow-hidden"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onMoveShouldSetResponderCapture={takeOverTouch}
      // Returning true keeps Android's native scroll view from taking the touch.
      onResponderGrant={() => true}
      onResponderTerminationRequest={() => false}
      onResponderMove={move}
      onResponderRelease={drop}
      onResponderTerminate={() => setDrag(undefined)}
    >
      <ScrollView
        ref={scrollView}
        testID={testID}
        scrollEnabled={!isDragging}
        scrollEventThrottle={16}
        // During a drag the list scrolls itself, and these events would report outdated positions.
        onScroll={isDragging ? undefined : ({ nativeEvent }) => trackScroll(nativeEvent.contentOffset.y)}
        keyboardShouldPersistTaps="handled"
        scrollIndicatorInsets={{ bottom: bottomInset }}
        style={styles.scrollView}
        contentContainerStyle={{ height: contentHeight }}
      >
        {mountedIndices(data.length, firstVisible, Math.ceil(height / rowHeight), from).map(index => {
          const item = data[index]!
          return (
            <Row
              key={keyExtractor(item)}
              item={item}
              index={index}
              top={(drag && from >= 0 ? shiftedIndex(index, from, drag.to) : index) * rowHeight}
              height={rowHeight}
              isHidden={index === from}
              isAnimated={isDragging}
              renderItem={renderItem}
              onDragStart={startDrag}
              onPressEnd={endPress}
            />
          )
        })}
      </ScrollView>
      {drag ? (
        // The copy under the finger is outside the scroll view, so that it stands still while the list scrolls.
        <Animated.View aria-hidden style={[styles.row, styles.lifted, dragStyle]}>
          {renderItem({ item: drag.item, dragHandlers: {} })}
          {/* Tint the dragged row, because a shadow alone is invisible in the dark scheme. */}
          <View className="absolute inset-0 bg-primary/10" />
        </Animated.View>
      ) : null}
    </View>
  )
}

interface RowProps<Item> extends Pick<ReorderableListProps<Item>, "renderItem"> {
  item: Item
  index: number
  top: number
  height: number
  isHidden: boolean
  isAnimated: boolean
  onDragStart: (item: Item, index: number, event: GestureResponderEvent) => void
  onPressEnd: () => void
}

const Row = memo(function Row<Item>(props: RowProps<Item>) {
  const { item, index, top, height, isHidden, isAnimated, renderItem, onDragStart, onPressEnd } = props
  const dragHandlers = useMemo(
    (): DragHandlers => ({ onLongPress: event => onDragStart(item, index, event), onPressOut: onPressEnd }),
    [item, index, onDragStart, onPressEnd]
  )
  const content = useMemo(() => renderItem({ item, dragHandlers }), [renderItem, item, dragHandlers])
  return (
    <Animated.View
      style={{
        ...styles.row,
        height,
        opacity: isHidden ? 0 : 1,
        transform: [{ translateY: top }],
        transitionProperty: "transform",
        transitionDuration: isAnimated ? ROW_SHIFT_MS : 0
      }}
    >
      {content}
    </Animated.View>
  )
}) as <Item>(props: RowProps<Item>) => ReactNode

/** The dragged row stays mounted wherever the list scrolls, because a touch ends with the view that it began on. */
function mountedIndices(count: number, firstVisible: number, perScreen: number, dragged: number): number[] {
  const start = Math.max(0, Math.min(firstVisible, count - perScreen) - perScreen)
  const end = Math.min(count, firstVisible + 2 * perScreen)
  const indices = Array.from({ length: end - start }, (_, offset) => start + offset)
  if (dragged >= 0 && dragged < start) indices.unshift(dragged)
  if (dragged >= end) indices.push(dragged)
  return indices
}

/** Returns where a row is drawn while the row at `from` hovers over `to`. */
function shiftedIndex(index: number, from: number, to: number): number {
  if (index === from) return to
  if (index > from && index <= to) return index - 1
  return index < from && index >= to ? index + 1 : index
}

const clamp = (value: number, min: number, max: number): number => Math.max(min, Math.min(max, value))

// In a browser this leaves horizontal moves to the swipe back. React Native has no type for the property.
const PAN_VERTICALLY: object = { touchAction: "pan-y" }

const styles = {
  scrollView: PAN_VERTICALLY,
  row: { position: "absolute", top: 0, left: 0, right: 0 },
  lifted: { pointerEvents: "none", boxShadow: "0 2px 12px rgba(0, 0, 0, 0.3)" }
} as const
