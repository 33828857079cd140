/*
 * Lets the user pull a list down in a browser to refresh it. Touch listeners on the wrapper turn
 * finger travel into the shared value `pull`, which moves the list and fades in the spinner
 * without rendering again. Releasing far enough calls `onRefresh`, and the control's `refreshing`
 * prop then decides whether the list is held down or slides back. Without a control, no listeners
 * are attached.
 */
import { type ReactElement, useEffect, useEffectEvent, useRef } from "react"
import { ActivityIndicator, type RefreshControlProps, View } from "react-native"
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated"

const TRIGGER_DISTANCE = 70
const MAX_PULL_DISTANCE = 110
const TIMING = { duration: 180 }

type Props = { control?: ReactElement<RefreshControlProps>; children: ReactElement }

/** Implements pull-to-refresh with touch events, because react-native-web's RefreshControl does nothing. */
export function PullToRefresh({ control, children }: Props) {
  const root = useRef<View>(null)
  const pull = useSharedValue(0)
  const enabled = control !== undefined
  const refreshing = control?.props.refreshing ?? false
  // An effect event sees the latest `control`, so the listeners need not be attached again when it
  // changes.
  const onRefresh = useEffectEvent(() => control?.props.onRefresh?.())

  useEffect(() => {
    pull.value = withTiming(refreshing ? TRIGGER_DISTANCE : 0, TIMING)
  }, [refreshing, pull])

  useEffect(() => {
    if (!enabled) return
    const element = root.current as unknown as HTMLElement
    let startX = 0
    // Null while no pull is being followed, which makes `move` and `end` ignore the touch.
    let startY: number | null = null
    let distance = 0

    const start = (event: TouchEvent) => {
      const [touch] = event.touches
      startX = touch!.clientX
      // A second finger sets this to null and so ends the pull.
      startY = event.touches.length === 1 && isAtTop(event.target, element) ? touch!.clientY : null
      distance = 0
    }
    const move = (event: TouchEvent) => {
      if (startY === null) return
      const { clientX, clientY } = event.touches[0]!
      // The direction is judged only until the finger has moved vertically, so later sideways
      // drift does not cancel a pull. A first move of 8 across and 3 down counts as sideways.
      const isSideways = distance === 0 && Math.abs(clientX - startX) > Math.abs(clientY - startY)
      distance = clientY - startY
      if (distance < -5 || isSideways) {
        startY = null // An upward or sideways movement is a normal scroll, not a pull.
        pull.value = 0
      } else if (distance > 0) {
        // Stops the browser from scrolling too, which works only because this listener is
        // registered with `passive: false`.
        if (event.cancelable) event.preventDefault()
        element.dispatchEvent(new Event("scroll")) // The scroll event cancels the press on the touched row.
        // The list follows at half the finger's speed: 100 pixels of travel move it by 50, and it
        // stops at 110 after 220.
        pull.value = Math.min(MAX_PULL_DISTANCE, distance / 2)
      }
    }
    const end = () => {
      if (startY === null) return
      startY = null
      // Takes 140 pixels of finger travel, as half of that is 70.
      if (distance / 2 >= TRIGGER_DISTANCE) onRefresh()
      else pull.value = withTiming(0, TIMING)
    }
    const listening = new AbortController()
    const { signal } = listening
    element.addEventListener("touchstart", start, { passive: true, signal })
    element.addEventListener("touchmove", move, { passive: false, signal })
    element.addEventListener("touchend", end, { signal })
    element.addEventListener("touchcancel", end, { signal })
    return () => listening.abort()
  }, [enabled, pull])

  const spinnerStyle = useAnimatedStyle(() => ({ opacity: Math.min(1, pull.value / TRIGGER_DISTANCE) }))
  const listStyle = useAnimatedStyle(() => ({ transform: [{ translateY: pull.value }] }))
  return (
    <View ref={root} className="flex-1 overflow-hidden">
      {enabled ? (
        <Animated.View className="absolute inset-x-0 top-6" style={spinnerStyle} aria-hidden={!refreshing}>
          <ActivityIndicator colorClassName="accent-primary" animating={refreshing} hidesWhenStopped={false} />
        </Animated.View>
      ) : null}
      <Animated.View className="flex-1" style={listStyle}>
        {children}
      </Animated.View>
    </View>
  )
}

/**
 * Walks up from the touched element to `root`, so a scrolled list nested at any depth blocks the
 * pull. The extra pixel keeps rounded heights from counting as overflow.
 */
function isAtTop(target: EventTarget | null, root: HTMLElement) {
  for (let element = target as HTMLElement | null; element && element !== root; element = element.parentElement) {
    const scrolls =
      element.scrollHeight > element.clientHeight + 1 && /auto|scroll/.test(getComputedStyle(element).overflowY)
    if (scrolls && element.scrollTop > 0) return false
  }
  return true
}
