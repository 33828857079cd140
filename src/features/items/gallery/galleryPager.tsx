import type { ReactNode } from "react"
import { View } from "react-native"
import { Gesture, GestureDetector } from "react-native-gesture-handler"
import Animated, {
  clamp,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming
} from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { twMerge } from "tailwind-merge"
import { usePreviewMetrics } from "./usePreviewMetrics"
import { useZoom, useZoomStyle, type ZoomTransform } from "./useZoom"

const DISMISS_DISTANCE = 150
/** A swipe faster than this many points per second turns the page however short it is. */
const FLING_VELOCITY = 500
const TIMING = { duration: 220 }

/** What a one-finger drag does, decided by its first movement. */
type Drag = "undecided" | "turnPage" | "pullDown" | "movePicture"

interface GalleryPagerProps {
  count: number
  /** The index of the current page. After mounting it changes only in response to `onIndexChange`. */
  index: number
  width: number
  height: number
  /** Enables zooming, taps and long presses on the current page. Pages that cannot zoom have their own controls. */
  zoomable: boolean
  renderPage: (index: number) => ReactNode
  onIndexChange: (index: number) => void
  onZoomedChange: (zoomed: boolean) => void
  onTap: () => void
  onLongPress: () => void
  onDismissStart: () => void
  onDismiss: () => void
}

/** Swipes between pages, zooms, and closes on a downward swipe. Only the current page and its neighbours are mounted. */
export function GalleryPager({
  count,
  index,
  width,
  height,
  zoomable,
  renderPage,
  onIndexChange,
  onZoomedChange,
  onTap,
  onLongPress,
  onDismissStart,
  onDismiss
}: GalleryPagerProps) {
  const controlBarHeight = usePreviewMetrics(metrics => metrics.controlBarHeight)
  const { pinch, doubleTap, isZoomed, moveBy, fling, transform } = useZoom({
    width,
    height,
    page: index,
    onZoomedChange
  })
  // The scroll position is counted in pages, so a rotation does not change it.
  const position = useSharedValue(index)
  const targetPage = useSharedValue(index)
  const pull = useSharedValue(0)
  const drag = useSharedValue<Drag>("undecided")
  const start = useSharedValue({ position: 0, x: 0, y: 0 })

  const settleOn = (page: number) => {
    "worklet"
    targetPage.value = page
    // The animation's callback also runs when the next swipe interrupts it.
    position.value = withTiming(page, TIMING, () => scheduleOnRN(onIndexChange, page))
  }

  const pan = Gesture.Pan()
    .maxPointers(1)
    .minDistance(8)
    .hitSlop({ bottom: -controlBarHeight })
    .onStart(event => {
      start.value = { position: position.value, x: event.translationX, y: event.translationY }
      drag.value = isZoomed() ? "movePicture" : "undecided"
    })
    .onChange(event => {
      const dx = event.translationX - start.value.x
      const dy = event.translationY - start.value.y
      // Decide the drag's direction on its first movement, because in onStart a browser still reports no translation.
      if (drag.value === "undecided" && Math.max(Math.abs(dx), Math.abs(dy)) > 2) {
        drag.value = Math.abs(dx) >= Math.abs(dy) ? "turnPage" : "pullDown"
        if (drag.value === "pullDown" && dy > 0) scheduleOnRN(onDismissStart)
      }
      if (drag.value === "movePicture") {
        moveBy(event.changeX, event.changeY)
      } else if (drag.value === "turnPage") {
        const isPastEnd = (targetPage.value === 0 && dx > 0) || (targetPage.value === count - 1 && dx < 0)
        position.value = start.value.position - (isPastEnd ? dx / 3 : dx) / width
      } else if (drag.value === "pullDown") {
        pull.value = Math.max(0, dy)
      }
    })
    .onEnd((event, completed) => {
      // A drag that a second finger or the system interrupts springs back.
      if (drag.value === "movePicture") {
        if (completed) fling(event.velocityX, event.velocityY)
      } else if (drag.value === "turnPage") {
        const step = completed ? pageStep((event.translationX - start.value.x) / width, event.velocityX) : 0
        settleOn(clamp(targetPage.value + step, 0, count - 1))
      } else if (drag.value === "pullDown") {
        const dismisses = completed && pull.value > DISMISS_DISTANCE
        pull.value = withTiming(dismisses ? height : 0, TIMING, () => {
          if (dismisses) scheduleOnRN(onDismiss)
        })
      }
    })
  const tap = Gesture.Tap().onEnd((_event, success) => {
    if (success) scheduleOnRN(onTap)
  })
  const longPress = Gesture.LongPress().onStart(() => scheduleOnRN(onLongPress))
  for (const gesture of [pinch, doubleTap, tap, longPress]) gesture.enabled(zoomable)
  // The long press runs alongside the other gestures, so a finger that has rested can still swipe.
  const gestures = Gesture.Simultaneous(
    longPress,
    Gesture.Race(Gesture.Simultaneous(pinch, pan), Gesture.Exclusive(doubleTap, tap))
  )

  const backdrop = useAnimatedStyle(() => ({ opacity: 1 - Math.min(1, pull.value / (height / 2)) }))
  const mounted = [index - 1, index, index + 1].filter(page => page >= 0 && page < count)
  return (
    <View className="flex-1 overflow-hidden select-none">
      <Animated.View className="absolute inset-0 bg-white dark:bg-black" style={backdrop} />
      <GestureDetector gesture={gestures} touchAction="none">
        {/* This view never moves, because touches only register within its bounds. */}
        <View className="flex-1" collapsable={false}>
          {mounted.map(page => (
            <PageFrame
              key={page}
              {...{ page, width, position, pull, transform }}
              isCurrent={page === index}
              hasControls={page === index && !zoomable}
            >
              {renderPage(page)}
            </PageFrame>
          ))}
        </View>
      </GestureDetector>
    </View>
  )
}

interface PageFrameProps {
  page: number
  isCurrent: boolean
  hasControls: boolean
  width: number
  position: SharedValue<number>
  pull: SharedValue<number>
  transform: ZoomTransform
  children: ReactNode
}

/** Each page is placed relative to the scroll position: offsets within one long strip would be too large to be exact. */
function PageFrame({ page, isCurrent, hasControls, width, position, pull, transform, children }: PageFrameProps) {
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: (page - position.value) * width }, { translateY: pull.value }]
  }))
  const zoom = useZoomStyle(transform, isCurrent)
  return (
    <Animated.View
      testID="gallery.page"
      aria-hidden={!isCurrent}
      // Unless a page has controls, fingers touch the view behind it: browsers report an error when a touched element is
      // removed, which happens during quick swipes. A mouse can still open the browser's menu for a picture.
      className={twMerge("absolute inset-0 overflow-hidden", !hasControls && "web:pointer-coarse:pointer-events-none")}
      style={place}
    >
      <Animated.View className="flex-1" style={zoom}>
        {children}
      </Animated.View>
    </Animated.View>
  )
}

/** Returns how many pages a swipe advances. `distance` is measured in pages and is negative towards the left. */
function pageStep(distance: number, velocity: number): number {
  "worklet"
  if (Math.abs(velocity) > FLING_VELOCITY) {
    // Flinging back towards the start cancels the swipe.
    return Math.sign(velocity) === Math.sign(distance) ? -Math.sign(velocity) : 0
  }
  return Math.abs(distance) > 1 / 3 ? -Math.sign(distance) : 0
}
