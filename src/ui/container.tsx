import { View, type ViewProps } from "react-native"
import { type Edge, useSafeAreaInsets } from "react-native-safe-area-context"
import { twMerge } from "tailwind-merge"

interface ContainerProps extends Pick<ViewProps, "children"> {
  className?: string
  /** The edges on which the content is padded by the safe area insets. */
  edges?: readonly Edge[]
  viewProps?: ViewProps
}

/** The body of a screen below its header. */
export function Container({ children, className, edges = ["left", "right"], viewProps }: ContainerProps) {
  const insets = useSafeAreaInsets()
  const padding = {
    paddingTop: edges.includes("top") ? insets.top : 0,
    paddingBottom: edges.includes("bottom") ? insets.bottom : 0,
    paddingLeft: edges.includes("left") ? insets.left : 0,
    paddingRight: edges.includes("right") ? insets.right : 0
  }
  return (
    <View {...viewProps} className={twMerge("flex-1", className)} style={[padding, viewProps?.style]}>
      {children}
    </View>
  )
}
