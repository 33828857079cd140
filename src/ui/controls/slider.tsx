/*
 * Wraps the native slider in the theme's colours, which are computed from the props and spread
 * after them, so the computed ones win.
 */
import { memo } from "react"
import NativeSlider, { type SliderProps } from "@react-native-community/slider"
import { useColorScheme } from "../useColorScheme"
import { sliderColors } from "./sliderColors"

export type { SliderProps }

export const Slider = memo(function Slider(props: SliderProps) {
  const { colors } = useColorScheme()
  return <NativeSlider {...props} {...sliderColors(props, colors.primary)} />
})
