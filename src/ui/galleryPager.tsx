/*
 * Shows a row of pages that can be swiped, zoomed and pulled down to dismiss. Gestures write to
 * shared values on the UI thread, and animated styles turn these into the position of the strip,
 * the zoom of the current page and the opacity of the backdrop. React state holds just the index,
 * which decides what is mounted and follows once a page turn's animation has ended. A drag gets
 * one role and keeps it until the finger lifts. Callbacks to the app go through scheduleOnRN,
 * because they run on the JavaScript thread.
 */
import { useState, type ReactNode } from "react"
import { View, useWindowDimensions } from "react-native"
import { Gesture, GestureDetector } from "react-native-gesture-handler"
import Animated, {
  clamp,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withTiming
} from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"

const MAX_SCALE = 3
const DISMISS_DISTANCE = 150
const FLING = 500 // points per second
const TIMING = { duration: 220 }

// What a one-finger drag does, decided by its first movement.
const UNDECIDED = 0
const TURN_PAGE = 1
/**
 * An upward drag gets this role too, but moves nothing, because the pull is kept at 0 or above.
 */
const PULL_DOWN = 2
const MOVE_ZOOMED = 3

/** The gallery's gesture viewer. Mounted are the current page and its two neighbours. */
export function GalleryPager({
  count,
  initialIndex,
  zoomable,
  renderPage,
  onIndexChange,
  onZoomedChange,
  onTap,
  onDismissStart,
  onDismiss
}: {
  count: number
  initialIndex: number
  zoomable: boolean
  renderPage: (index: number) => ReactNode
  /**
   * Called when the animation of a page turn ends, not when the finger lifts.
   */
  onIndexChange: (index: number) => void
  onZoomedChange: (zoomed: boolean) => void
  onTap: () => void
  /**
   * Announces a pull, not its outcome: if the finger lets go too early, the page returns and
   * onDismiss is not called.
   */
  onDismissStart: () => void
  onDismiss: () => void
}) {
  const { width, height } = useWindowDimensions()

  // Pages lie side by side at fixed places and the strip moves, so nothing has to be put back after a swipe.
  const [index, setIndex] = useState(initialIndex)
  const strip = useSharedValue(initialIndex) // in pages, which survives a rotation
  const page = useSharedValue(initialIndex) // where the strip is or is going
  const pull = useSharedValue(0)
  const pageTurned = (to: number) => {
    setIndex(to)
    onIndexChange(to)
  }

  // One set of zoom values serves all pages and is applied to the current one. x and y are screen
  // points from the centred position.
  const scale = useSharedValue(1)
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  // Pinch and pan can run together and share this record. Each spreads the old value when it
  // starts, or it would erase the fields that the other one is using.
  const start = useSharedValue({ scale: 1, x: 0, y: 0, strip: 0, focalX: 0, focalY: 0, dragX: 0, dragY: 0 })
  const drag = useSharedValue(UNDECIDED)

  // Scaling around the centre makes the page stick out by half of its growth on each side. With a
  // width of 400 and a scale of 2 that is 200 points. Below a scale of 1 the limit is 0.
  const limitX = () => {
    "worklet"
    return Math.max(0, (width * (scale.value - 1)) / 2)
  }
  const limitY = () => {
    "worklet"
    return Math.max(0, (height * (scale.value - 1)) / 2)
  }
  const zoomTo = (toScale: number, toX: number, toY: number) => {
    "worklet"
    scale.value = withTiming(toScale, TIMING)
    x.value = withTiming(toX, TIMING)
    y.value = withTiming(toY, TIMING)
  }
  useAnimatedReaction(
    () => scale.value > 1.01,
    (zoomed, before) => {
      // `before` is null on the first run, so the initial state is not reported.
      if (before !== null && zoomed !== before) scheduleOnRN(onZoomedChange, zoomed)
    }
  )

  const pinch = Gesture.Pinch()
    .enabled(zoomable)
    .onStart(event => {
      start.value = {
        ...start.value,
        scale: scale.value,
        x: x.value,
        y: y.value,
        focalX: event.focalX - width / 2,
        focalY: event.focalY - height / 2
      }
    })
    .onUpdate(event => {
      const from = start.value
      // The scale may drop to 0.7 while the fingers are down, and the end of the pinch brings it
      // back to 1.
      const next = clamp(from.scale * event.scale, 0.7, MAX_SCALE)
      // With the fingers 100 points right of the centre, x at 0 and the scale going from 1 to 2, x
      // becomes 100 - 100 * 2 = -100.
      const growth = next / from.scale
      scale.value = next
      // The point between the fingers stays where it is.
      x.value = from.focalX - (from.focalX - from.x) * growth
      y.value = from.focalY - (from.focalY - from.y) * growth
    })
    .onEnd(() => {
      if (scale.value < 1) zoomTo(1, 0, 0)
      else zoomTo(scale.value, clamp(x.value, -limitX(), limitX()), clamp(y.value, -limitY(), limitY()))
    })

  const pan = Gesture.Pan()
    .maxPointers(1)
    .minDistance(8)
    .onStart(event => {
      // The drag may already have covered some distance when it is recognized. Subtracting that
      // translation later keeps the content from jumping.
      start.value = {
        ...start.value,
        x: x.value,
        y: y.value,
        strip: strip.value,
        dragX: event.translationX,
        dragY: event.translationY
      }
      drag.value = scale.value > 1.01 ? MOVE_ZOOMED : UNDECIDED
    })
    .onUpdate(event => {
      const dx = event.translationX - start.value.dragX
      const dy = event.translationY - start.value.dragY
      // Not in onStart: in the browser the translation is still 0 there.
      if (drag.value === UNDECIDED && Math.max(Math.abs(dx), Math.abs(dy)) > 2) {
        drag.value = Math.abs(dx) >= Math.abs(dy) ? TURN_PAGE : PULL_DOWN
        if (drag.value === PULL_DOWN && dy > 0) scheduleOnRN(onDismissStart)
      }
      if (drag.value === MOVE_ZOOMED) {
        x.value = clamp(start.value.x + dx, -limitX(), limitX())
        y.value = clamp(start.value.y + dy, -limitY(), limitY())
      } else if (drag.value === TURN_PAGE) {
        // Beyond the first or last page the strip follows at a third of the finger's speed.
        const beyondTheEnd = (page.value === 0 && dx > 0) || (page.value === count - 1 && dx < 0)
        strip.value = start.value.strip - (beyondTheEnd ? dx / 3 : dx) / width
      } else if (drag.value === PULL_DOWN) {
        pull.value = Math.max(0, dy)
      }
    })
    .onEnd(event => {
      if (drag.value === MOVE_ZOOMED) {
        x.value = withDecay({ velocity: event.velocityX, clamp: [-limitX(), limitX()] })
        y.value = withDecay({ velocity: event.velocityY, clamp: [-limitY(), limitY()] })
      } else if (drag.value === TURN_PAGE) {
        const dx = event.translationX - start.value.dragX
        // A third of the width or a fast fling turns the page. With a width of 390, a drag by -140
        // gives 1, and so does one by -50 at -600 points per second.
        const step =
          dx < -width / 3 || event.velocityX < -FLING ? 1 : dx > width / 3 || event.velocityX > FLING ? -1 : 0
        // Counts from `page` and not from `index`, which lags behind until the animation ends, so
        // quick swipes in a row add up.
        const target = clamp(page.value + step, 0, count - 1)
        const turned = target !== page.value
        page.value = target
        // The callback also comes when the next swipe interrupts this one.
        strip.value = withTiming(target, TIMING, () => {
          if (turned) scheduleOnRN(pageTurned, target)
        })
      } else if (drag.value === PULL_DOWN) {
        if (pull.value > DISMISS_DISTANCE || event.velocityY > 2 * FLING) {
          pull.value = withTiming(height, TIMING, () => scheduleOnRN(onDismiss))
        } else {
          pull.value = withTiming(0, TIMING)
        }
      }
    })

  const doubleTap = Gesture.Tap()
    .enabled(zoomable)
    .numberOfTaps(2)
    .onEnd((event, success) => {
      if (!success) return
      if (scale.value > 1.01) return zoomTo(1, 0, 0)
      const grown = MAX_SCALE - 1
      // limitX and limitY would not do here, as they use the current scale, while these limits are
      // for the scale after the zoom.
      const sideX = (width * grown) / 2
      const sideY = (height * grown) / 2
      zoomTo(
        MAX_SCALE,
        clamp((width / 2 - event.x) * grown, -sideX, sideX),
        clamp((height / 2 - event.y) * grown, -sideY, sideY)
      )
    })
  const tap = Gesture.Tap().onEnd((_event, success) => {
    if (success) scheduleOnRN(onTap)
  })
  // A single tap waits until a second one can no longer follow, so a double tap does not also
  // trigger onTap.
  const gestures = Gesture.Race(Gesture.Simultaneous(pinch, pan), Gesture.Exclusive(doubleTap, tap))

  // The backdrop is gone after half the height: with a height of 800, a pull of 200 leaves an
  // opacity of 0.5.
  const backdrop = useAnimatedStyle(() => ({ opacity: 1 - Math.min(1, pull.value / (height / 2)) }))
  const stripStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: -strip.value * width }, { translateY: pull.value }]
  }))
  const zoomStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }]
  }))

  // A swipe moves by one page at most, so its target is already mounted. The keys let pages that
  // stay in this range keep their state.
  const mounted = [index - 1, index, index + 1].filter(i => i >= 0 && i < count)
  return (
    <View className="flex-1 overflow-hidden">
      <Animated.View className="absolute inset-0 bg-white dark:bg-black" style={backdrop} />
      <GestureDetector gesture={gestures} touchAction="none">
        {/* This one stands still: touches count only within its own edges, and the strip moves out of them. */}
        <View className="flex-1" collapsable={false}>
          <Animated.View className="flex-1" style={stripStyle}>
            {mounted.map(i => (
              <View key={i} className="absolute top-0 overflow-hidden" style={{ left: i * width, width, height }}>
                <Animated.View className="flex-1" style={i === index ? zoomStyle : undefined}>
                  {renderPage(i)}
                </Animated.View>
              </View>
            ))}
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  )
}
