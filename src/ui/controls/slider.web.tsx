/*
 * Draws the track, its filled part and the thumb from plain views, and places them by a percentage
 * of the range. Input events store a position in `moved`, which takes precedence over the `value`
 * prop during a move. Releasing keeps that position, notes the prop's value at that moment and
 * reports the result to the caller.
 */
import { memo, useState } from "react"
import type { SliderProps } from "@react-native-community/slider"
import { View } from "react-native"
import { useColorScheme } from "../useColorScheme"
import { sliderColors } from "./sliderColors"

export type { SliderProps }

/**
 * The track is inset by half of this on both sides, so at 0 and 100 percent the thumb ends flush
 * with the slider's edge.
 */
const THUMB = 20
const TRACK = 4

/** A slider that looks like the native one. An invisible range input on top of it handles the interaction. */
export const Slider = memo(function Slider(props: SliderProps) {
  const { value = 0, minimumValue = 0, maximumValue = 1, step, disabled, style, testID } = props
  const { colors } = useColorScheme()
  const {
    thumbTintColor,
    minimumTrackTintColor,
    maximumTrackTintColor = colors.grey4
  } = sliderColors(props, colors.primary)
  // The thumb follows the pointer, and after release stays there until the `value` prop changes.
  const [moved, setMoved] = useState<{ to: number; leftAt?: number }>()

  // During a move `leftAt` is undefined, so the stored position counts. Afterwards it counts only
  // while `value` equals `leftAt`: released at 0.7 with `value` still 0.5, the thumb stays at 0.7
  // until the prop changes, for example to 0.6.
  const isMoved = moved !== undefined && (moved.leftAt === undefined || moved.leftAt === value)
  const shown = Math.min(maximumValue, Math.max(minimumValue, isMoved ? moved.to : value))
  // With a range of 10 to 20 and 15 shown, this is (15 - 10) / 10 * 100 = 50. An empty range gives
  // 0 instead of a division by zero.
  const percent = maximumValue > minimumValue ? ((shown - minimumValue) / (maximumValue - minimumValue)) * 100 : 0
  const release = () => {
    // A key-up that changed nothing, such as Tab moving focus here, or a second event after a
    // release must not report completion again.
    if (!moved || moved.leftAt !== undefined) return
    setMoved({ to: moved.to, leftAt: value })
    props.onSlidingComplete?.(moved.to)
  }
  return (
    <View style={[{ height: 44, justifyContent: "center", opacity: disabled ? 0.4 : 1 }, style]}>
      <View style={{ marginHorizontal: THUMB / 2, height: TRACK }}>
        <View className="absolute inset-0 rounded-full" style={{ backgroundColor: maximumTrackTintColor }} />
        <View
          className="absolute inset-y-0 left-0 rounded-full"
          style={{ width: `${percent}%`, backgroundColor: minimumTrackTintColor }}
        />
        <View
          className="absolute rounded-full shadow"
          style={{
            left: `${percent}%`,
            top: (TRACK - THUMB) / 2,
            width: THUMB,
            height: THUMB,
            marginLeft: -THUMB / 2,
            backgroundColor: thumbTintColor
          }}
        />
      </View>
      <input
        type="range"
        data-testid={testID}
        aria-label={props["aria-label"] ?? props.accessibilityLabel}
        disabled={disabled}
        min={minimumValue}
        max={maximumValue}
        step={step || "any"}
        value={shown}
        onPointerDown={() => {
          // Starting a move at the current position means that a press without movement still ends
          // in `onSlidingComplete`.
          setMoved({ to: shown })
          props.onSlidingStart?.(shown)
        }}
        onChange={event => {
          // Leaving out `leftAt` opens a new move, so arrow keys, which have no pointer-down, are
          // completed by key-up.
          setMoved({ to: event.target.valueAsNumber })
          props.onValueChange?.(event.target.valueAsNumber)
        }}
        onPointerUp={release}
        onPointerCancel={release}
        onKeyUp={release}
        style={{
          position: "absolute",
          inset: 0,
          width: "100%",
          height: "100%",
          margin: 0,
          opacity: 0,
          touchAction: "none"
        }}
      />
    </View>
  )
})
