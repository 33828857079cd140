import { memo } from "react"
import { View, type ViewProps } from "react-native"

/** The panel behind controls that float over content. It draws no blur, so callers give it a background colour. */
export const BlurView = memo(function BlurView(props: ViewProps) {
  return <View {...props} />
})
