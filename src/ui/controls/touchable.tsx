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
 * The pressable that every row, button and menu entry is built on. A row that contains a button must not have the role
 * "button", because HTML buttons cannot be nested. The pressed state does not use an "active:" class, because in a
 * browser that would also highlight the ancestors of a pressed button.
 */
export function Touchable({ className, children, pressDelay = 0, ...props }: TouchableProps) {
  // React Native and react-native-web use different prop names for the press delay.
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
