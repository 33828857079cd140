import type { SliderProps } from "@react-native-community/slider"
import { COLORS } from "../colors"

/**
 * Returns the slider's colours. Any `thumbTintColor` makes the thumb white. The remaining track is a faint primary
 * colour, so that the position is visible, unless an empty string selects the platform's default.
 */
export const sliderColors = (
  { thumbTintColor, minimumTrackTintColor, maximumTrackTintColor }: SliderProps,
  primary: string
) => ({
  thumbTintColor: thumbTintColor ? COLORS.white : primary,
  minimumTrackTintColor: minimumTrackTintColor ?? primary,
  maximumTrackTintColor: maximumTrackTintColor === "" ? undefined : primary.replace(/^rgb\((.*)\)$/, "rgba($1, 0.3)")
})
