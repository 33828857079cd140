import { router, useNavigation } from "expo-router"

/** The navigator id of the root stack. */
const ROOT = ""

/**
 * Returns a function that closes a picker with its whole stack and returns to the screen that opened it. After a page
 * reload there is no such screen, and `hasCaller` is false.
 */
export function useClosePicker(): { hasCaller: boolean; close: () => void } {
  const stack = useNavigation().getParent(ROOT)
  const hasCaller = stack?.canGoBack() ?? false
  return { hasCaller, close: () => (hasCaller ? stack?.goBack() : router.replace("/")) }
}
