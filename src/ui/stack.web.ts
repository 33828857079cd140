import type { ComponentProps } from "react"
import { Stack } from "expo-router/js-stack"
import { TextInput } from "react-native"

/** Browsers use the JavaScript stack, because the native one has no transitions and no swipe back there. */
export { Stack }

// The swipe-back gesture dismisses the keyboard through this function, which react-native-web lacks.
Object.assign(TextInput.State, { currentlyFocusedInput: () => document.activeElement })

type ScreenOptions = Exclude<ComponentProps<typeof Stack>["screenOptions"], ((...args: never[]) => unknown) | undefined>
type Interpolator = NonNullable<ScreenOptions["cardStyleInterpolator"]>

// A slide-up transition without fading. The built-in "slide_from_bottom" fades, so the two screens show through each
// other.
const slideUp: Interpolator = ({ current, layouts }) => ({
  cardStyle: {
    transform: [
      { translateY: current.progress.interpolate({ inputRange: [0, 1], outputRange: [layouts.screen.height, 0] }) }
    ]
  },
  overlayStyle: { opacity: current.progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.3] }) }
})

export const BASE_SCREEN: ScreenOptions = {
  headerShown: false,
  freezeOnBlur: true,
  animation: "slide_from_right",
  gestureEnabled: true,
  cardStyle: { flex: 1 }
}

export const MODAL_SCREEN: ScreenOptions = {
  headerShown: false,
  freezeOnBlur: true,
  presentation: "modal",
  animation: "slide_from_bottom",
  cardStyleInterpolator: slideUp,
  // The swipe-to-dismiss gesture is off, because it would take drags away from the lists in the modal.
  gestureEnabled: false,
  cardStyle: { flex: 1 }
}
