import type { SliderProps } from "@react-native-community/slider"
import { COLORS } from "../colors"

/**
 * Any thumb colour only says "not the primary one". The track beyond the thumb is the primary colour too, but faint, or
 * nobody could see where the slider stands; an empty text leaves it to the platform.
 */
export const sliderColors = (
  { thumbTintColor, minimumTrackTintColor, maximumTrackTintColor }: SliderProps,
  primary: string
) => ({
  thumbTintColor: thumbTintColor ? COLORS.white : primary,
  minimumTrackTintColor: minimumTrackTintColor ?? primary,
  maximumTrackTintColor: maximumTrackTintColor === "" ? undefined : primary.replace(/^rgb\((.*)\)$/, "rgba($1, 0.3)")
})
