import { router, useNavigation } from "expo-router"

/** The navigator id of the root stack. */
const ROOT = ""

/**
 * Returns a function that closes a picker with its whole stack and returns to the screen that opened it. After a page
 * reload there is no such screen, and `isAsked` is false.
 */
export function useClosePicker(): { isAsked: boolean; close: () => void } {
  const stack = useNavigation().getParent(ROOT)
  const isAsked = stack?.canGoBack() ?? false
  return { isAsked, close: () => (isAsked ? stack?.goBack() : router.replace("/")) }
}
