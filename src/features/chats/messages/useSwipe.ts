import { useCallback, useLayoutEffect, useMemo, useRef } from "react"
import { Gesture } from "react-native-gesture-handler"
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"

type SwipeDirection = "left" | "right"

/** The distance that triggers a swipe and the furthest that a row moves, as fractions of its width. */
const SWIPE_THRESHOLD = 0.1
const MAX_SWIPE_DISTANCE = 0.3
/** A swipe faster than this many points per second counts however short it is. */
const FLICK_SPEED = 500
/** A swipe that starts this close to the left edge goes back to the previous screen instead. */
const BACK_GESTURE_WIDTH = 50

const springConfig = { damping: 20, stiffness: 300, mass: 0.4, overshootClamping: false }

/** Lets a row be dragged sideways. It always springs back, and reports swipes that were long or fast enough. */
export function useSwipe(width: number, onSwipe: (direction: SwipeDirection) => void) {
  const offset = useSharedValue(0)
  const startOffset = useSharedValue(0)
  const latestOnSwipe = useRef(onSwipe)
  useLayoutEffect(() => {
    latestOnSwipe.current = onSwipe
  })
  const report = useCallback((direction: SwipeDirection) => latestOnSwipe.current(direction), [])

  const gesture = useMemo(() => {
    const limit = width * MAX_SWIPE_DISTANCE
    const threshold = width * SWIPE_THRESHOLD
    return Gesture.Pan()
      .activeOffsetX([-20, 20])
      .failOffsetY([-10, 10])
      .hitSlop({ left: -BACK_GESTURE_WIDTH })
      .onStart(() => startOffset.set(offset.get()))
      .onUpdate(({ translationX }) => offset.set(Math.max(-limit, Math.min(limit, startOffset.get() + translationX))))
      .onEnd(({ velocityX }, completed) => {
        const isFlick = Math.abs(velocityX) > FLICK_SPEED
        if (!completed || (!isFlick && Math.abs(offset.get()) <= threshold)) {
          offset.set(withSpring(0, springConfig))
          return
        }
        const toLeft = (isFlick ? velocityX : offset.get()) < 0
        offset.set(
          withSpring(toLeft ? -limit : limit, springConfig, finished => {
            if (!finished) return
            offset.set(withSpring(0, springConfig))
            scheduleOnRN(report, toLeft ? "left" : "right")
          })
        )
      })
  }, [width, offset, startOffset, report])

  const style = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }))
  return { gesture, style, isSwiping: () => Math.abs(offset.get()) >= 1 }
}
