/*
 * Wraps the native slider in theme colours, which are spread after the caller's props so that the
 * computed tints win.
 */
import { memo } from "react"
import NativeSlider, { type SliderProps } from "@react-native-community/slider"
import { sliderColors } from "./sliderColors"
import { useColorScheme } from "./useColorScheme"

export type { SliderProps }

export const Slider = memo(function Slider(props: SliderProps) {
  const { colors } = useColorScheme()
  return <NativeSlider {...props} {...sliderColors(props, colors.primary)} />
})
