import type { ReactNode } from "react"
import { type ScrollViewProps, View } from "react-native"
import { KeyboardAwareScrollView, KeyboardController, KeyboardStickyView } from "react-native-keyboard-controller"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { withUniwind } from "uniwind"

const BAR = "min-h-16 flex-row flex-wrap items-center justify-between gap-2 bg-background px-4 py-2"

/** A bar at the bottom of a screen that rides up on the keyboard. */
export function KeyboardBar({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets()
  return (
    <KeyboardStickyView offset={{ opened: insets.bottom }}>
      <View className="bg-background pb-safe">
        <View className={BAR}>{children}</View>
      </View>
    </KeyboardStickyView>
  )
}

const Scroll = withUniwind(KeyboardAwareScrollView)

/** A scroll area that keeps the focused field in sight, clear of a KeyboardBar below it too. */
export function KeyboardScrollView(
  props: ScrollViewProps & { className?: string; contentContainerClassName?: string }
) {
  return (
    <Scroll
      bottomOffset={96}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      bounces={false}
      {...props}
    />
  )
}

export const focusNextField = () => KeyboardController.setFocusTo("next")

/** Only a browser moves the focus to whatever is pressed. */
export const keepsFocus: object = {}
