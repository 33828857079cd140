import { useEffect } from "react"
import { Gesture, type GestureTouchEvent } from "react-native-gesture-handler"
import {
  clamp,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
  withTiming
} from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { usePreviewMetrics } from "./usePreviewMetrics"

const MAX_SCALE = 3
/** A pinch can shrink the picture this far, and it springs back on release. */
const MIN_PINCH_SCALE = 0.7
const ZOOMED_SCALE = 1.01
const TIMING = { duration: 220 }

interface ZoomOptions {
  width: number
  height: number
  /** The index of the current page. The zoom is reset when it changes. */
  page: number
  onZoomedChange: (zoomed: boolean) => void
}

/** Pinch and double-tap zoom for a picture fitted into a page. Offsets are measured from the centre of the page. */
export function useZoom({ width, height, page, onZoomedChange }: ZoomOptions) {
  const aspectRatio = usePreviewMetrics(metrics => metrics.aspectRatio) ?? width / height
  const pictureWidth = Math.min(width, height * aspectRatio)
  const pictureHeight = pictureWidth / aspectRatio

  const scale = useSharedValue(1)
  const x = useSharedValue(0)
  const y = useSharedValue(0)
  // The point between the fingers. The pinch event's own focal point is relative to the window in a browser.
  const focus = useSharedValue({ x: 0, y: 0 })
  // The scale when the pinch began, and the point of the unzoomed picture that lay between the fingers.
  const pinched = useSharedValue({ scale: 1, x: 0, y: 0 })

  useEffect(() => {
    scale.value = 1
    x.value = 0
    y.value = 0
  }, [page, width, height, scale, x, y])

  useAnimatedReaction(
    () => scale.value > ZOOMED_SCALE,
    (zoomed, before) => {
      if (before !== null && zoomed !== before) scheduleOnRN(onZoomedChange, zoomed)
    }
  )

  const isZoomed = () => {
    "worklet"
    return scale.value > ZOOMED_SCALE
  }
  const limitsAt = (atScale: number) => {
    "worklet"
    return {
      x: Math.max(0, (pictureWidth * atScale - width) / 2),
      y: Math.max(0, (pictureHeight * atScale - height) / 2)
    }
  }
  const animateTo = (toScale: number, toX: number, toY: number) => {
    "worklet"
    const limit = limitsAt(toScale)
    scale.value = withTiming(toScale, TIMING)
    x.value = withTiming(clamp(toX, -limit.x, limit.x), TIMING)
    y.value = withTiming(clamp(toY, -limit.y, limit.y), TIMING)
  }
  const moveBy = (dx: number, dy: number) => {
    "worklet"
    const limit = limitsAt(scale.value)
    x.value = clamp(x.value + dx, -limit.x, limit.x)
    y.value = clamp(y.value + dy, -limit.y, limit.y)
  }
  const fling = (velocityX: number, velocityY: number) => {
    "worklet"
    const limit = limitsAt(scale.value)
    x.value = withDecay({ velocity: velocityX, clamp: [-limit.x, limit.x] })
    y.value = withDecay({ velocity: velocityY, clamp: [-limit.y, limit.y] })
  }

  const trackFocus = ({ allTouches: [first, second] }: GestureTouchEvent) => {
    "worklet"
    if (first && second) focus.value = { x: (first.x + second.x - width) / 2, y: (first.y + second.y - height) / 2 }
  }

  const pinch = Gesture.Pinch()
    .onTouchesDown(trackFocus)
    .onTouchesMove(trackFocus)
    .onStart(event => {
      pinched.value = {
        scale: scale.value / event.scale,
        x: (focus.value.x - x.value) / scale.value,
        y: (focus.value.y - y.value) / scale.value
      }
    })
    .onUpdate(event => {
      scale.value = clamp(pinched.value.scale * event.scale, MIN_PINCH_SCALE, MAX_SCALE)
      x.value = focus.value.x - pinched.value.x * scale.value
      y.value = focus.value.y - pinched.value.y * scale.value
    })
    .onEnd(() => animateTo(Math.max(1, scale.value), x.value, y.value))

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd((event, success) => {
      if (!success) return
      if (isZoomed()) animateTo(1, 0, 0)
      else animateTo(MAX_SCALE, (width / 2 - event.x) * (MAX_SCALE - 1), (height / 2 - event.y) * (MAX_SCALE - 1))
    })

  return { pinch, doubleTap, isZoomed, moveBy, fling, transform: { scale, x, y } }
}

export type ZoomTransform = ReturnType<typeof useZoom>["transform"]

/** Every mounted page has its own style, and only the current one follows the zoom. */
export const useZoomStyle = ({ scale, x, y }: ZoomTransform, isCurrent: boolean) =>
  useAnimatedStyle(() => ({
    transform: [
      { translateX: isCurrent ? x.value : 0 },
      { translateY: isCurrent ? y.value : 0 },
      { scale: isCurrent ? scale.value : 1 }
    ]
  }))
