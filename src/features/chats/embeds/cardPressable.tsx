import type { ReactNode } from "react"
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from "react-native"

/**
 * Delays the pressed state, so that scrolling across a message does not dim it. Phones and browsers use different prop
 * names.
 */
const PRESS_DELAY = { unstable_pressDelay: 100, delayPressIn: 100 }

const PRESSED = { opacity: 0.7 }

/** The pressable wrapper for messages and their link cards. It dims while pressed. */
export const CardPressable = ({
  style,
  ...props
}: Omit<PressableProps, "style" | "children"> & { style?: StyleProp<ViewStyle>; children?: ReactNode }) => (
  <Pressable {...PRESS_DELAY} {...props} style={({ pressed }) => [style, pressed && PRESSED]} />
)
