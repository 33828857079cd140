import type { ReactNode, Ref } from "react"
import { Pressable, type PressableProps, View } from "react-native"
import { twMerge } from "tailwind-merge"

export type TouchableProps = Omit<PressableProps, "children"> & {
  ref?: Ref<View>
  className?: string
  children?: ReactNode
  /** Milliseconds before a press shows, so that scrolling over a row doesn't light it up. */
  pressDelay?: number
}

/**
 * The pressable under every row, button and menu entry. Rows with a button inside get no role "button": in a browser
 * that makes a real button of them, and those can't be nested.
 * The shade is not an "active:" class, because in a browser these also light up everything around a pressed button.
 */
export function Touchable({ className, children, pressDelay = 0, ...props }: TouchableProps) {
  // Phones and the browser call the same delay by different names.
  const delay = { unstable_pressDelay: pressDelay, delayPressIn: pressDelay }
  return (
    <Pressable {...delay} {...props} className={twMerge("overflow-hidden disabled:opacity-70", className)}>
      {({ pressed }) => (
        <>
          {pressed ? <View className="absolute inset-0 bg-foreground/10" style={{ pointerEvents: "none" }} /> : null}
          {children}
        </>
      )}
    </Pressable>
  )
}
