import { Stack } from "expo-router"
import { Platform } from "react-native"

export { Stack }

export const BASE_SCREEN = { headerShown: false, freezeOnBlur: true } as const

export const MODAL_SCREEN = {
  headerShown: false,
  freezeOnBlur: true,
  animation: "slide_from_bottom",
  // Avoid native modals on iOS. They have their own window, which would cover the app's menus, lock screen and prompts.
  presentation: Platform.OS === "ios" ? "card" : "modal"
} as const
