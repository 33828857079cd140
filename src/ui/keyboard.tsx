import type { ReactNode } from "react"
import { type ScrollViewProps, type TextInputProps, View } from "react-native"
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardController,
  KeyboardStickyView,
  useKeyboardState
} from "react-native-keyboard-controller"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { withUniwind } from "uniwind"

export { KeyboardAvoidingView, KeyboardProvider } from "react-native-keyboard-controller"

const BAR = "min-h-16 flex-row flex-wrap items-center justify-between gap-2 bg-background px-4 py-2"

/** A bar at the bottom of a screen that moves up with the keyboard. */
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

/** A scroll view that keeps the focused field visible above the keyboard and a KeyboardBar. */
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

/** Props that keep a press from blurring the focused field. They are only needed in a browser. */
export const keepsFocus: object = {}

/** Fills the rest of a screen and ends above the keyboard. */
export const KeyboardAvoidingArea = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
    {children}
  </KeyboardAvoidingView>
)

export const useKeyboardVisible = (): boolean => useKeyboardState(state => state.isVisible)

/** Returns how much of the screen the keyboard covers, or 0 unless `enabled`. */
export const useKeyboardHeight = (enabled = true): number =>
  useKeyboardState(({ isVisible, height }) => (enabled && isVisible ? height : 0))

/** Returns the props of a `TextInput` that starts one line high, grows with its text and reports presses. */
export const growingFieldProps = (onPress: () => void): TextInputProps => ({ multiline: true, onPress })
