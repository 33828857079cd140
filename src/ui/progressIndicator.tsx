import { memo, type Ref } from "react"
import { View, type ViewProps } from "react-native"
import Animated, { useAnimatedStyle, withSpring } from "react-native-reanimated"
import { twMerge } from "tailwind-merge"

export const DEFAULT_MAX = 100

export const defaultGetValueLabel = (value: number, max: number): string => `${Math.round((value / max) * 100)}%`

export const isValidValueNumber = (value: unknown, max: number): value is number =>
  typeof value === "number" && value >= 0 && value <= max

interface ProgressIndicatorProps extends ViewProps {
  ref?: Ref<View>
  /** A value outside the range counts as 0. */
  value?: number
  max?: number
  /** Returns the text that screen readers announce. */
  getValueLabel?: (value: number, max: number) => string
  progressClassName?: string
  trackClassName?: string
}

/** A horizontal progress bar that animates to its value. */
export const ProgressIndicator = memo(function ProgressIndicator({
  value,
  max = DEFAULT_MAX,
  getValueLabel = defaultGetValueLabel,
  className,
  progressClassName,
  trackClassName,
  ...props
}: ProgressIndicatorProps) {
  const now = isValidValueNumber(value, max) ? value : 0
  // The bar is at least 1% wide, so that it stays visible at a value of 0.
  const percent = 1 + (99 * now) / max
  const width = useAnimatedStyle(() => ({ width: withSpring(`${percent}%`, { overshootClamping: true }) }), [percent])
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={now}
      aria-valuetext={getValueLabel(now, max)}
      className={twMerge("h-1 w-full overflow-hidden rounded-full", className)}
      {...props}
    >
      <View className={twMerge("absolute inset-0 bg-muted/20", trackClassName)} />
      <Animated.View className={twMerge("h-full bg-primary", progressClassName)} style={width} />
    </View>
  )
})
