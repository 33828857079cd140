import type { ReactNode } from "react"
import { ScrollView, type ScrollViewProps, View } from "react-native"
import { twMerge } from "tailwind-merge"

/** On a view whose buttons serve a field: a press on them would take the focus, and the keyboard with it, away from there. */
export const keepsFocus: object = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }

/** The page ends above the keyboard, so the bar only has to stay at its bottom. */
export function KeyboardBar({ children }: { children: ReactNode }) {
  return (
    <View className="bg-background pb-safe" {...keepsFocus}>
      <View className="min-h-16 flex-row flex-wrap items-center justify-between gap-2 px-4 py-2">{children}</View>
    </View>
  )
}

/** A finger that moves sideways belongs to the swipe back, not to the browser. */
export function KeyboardScrollView({ className, ...props }: ScrollViewProps & { className?: string }) {
  return <ScrollView keyboardShouldPersistTaps="handled" {...props} className={twMerge("touch-pan-y", className)} />
}

export function focusNextField() {
  const fields = [...document.querySelectorAll<HTMLElement>("input:not([type=checkbox]), textarea")].filter(field =>
    // Not those of covered screens.
    field.checkVisibility()
  )
  fields[fields.indexOf(document.activeElement as HTMLElement) + 1]?.focus()
}
