import { Stack } from "expo-router"
import { Platform } from "react-native"

export { Stack }

export const BASE_SCREEN = { headerShown: false, freezeOnBlur: true } as const

export const MODAL_SCREEN = {
  headerShown: false,
  freezeOnBlur: true,
  animation: "slide_from_bottom",
  // A real modal is a window of its own on iPhones, and lies above all our layers: menus, lock and prompts.
  presentation: Platform.OS === "ios" ? "card" : "modal"
} as const
