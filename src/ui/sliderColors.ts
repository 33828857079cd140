import type { SliderProps } from "@react-native-community/slider"
import { COLORS } from "./colors"

/** A given thumb colour only says "not the primary one", and any track keeps the primary colour unless it is told to do without. */
export const sliderColors = (
  { thumbTintColor, minimumTrackTintColor, maximumTrackTintColor }: SliderProps,
  primary: string
) => ({
  thumbTintColor: thumbTintColor ? COLORS.white : primary,
  minimumTrackTintColor: minimumTrackTintColor ?? primary,
  maximumTrackTintColor: maximumTrackTintColor === "" ? undefined : primary
})
