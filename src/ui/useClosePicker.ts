import { router, useNavigation } from "expo-router"

/** The root stack. */
const ROOT = ""

/**
 * Takes away a picker with all the screens that lie in its own stack, so that whoever asked is in view as they were. After a
 * reload there is nobody beneath, and `isAsked` is false.
 */
export function useClosePicker(): { isAsked: boolean; close: () => void } {
  const stack = useNavigation().getParent(ROOT)
  const isAsked = stack?.canGoBack() ?? false
  return { isAsked, close: () => (isAsked ? stack?.goBack() : router.replace("/")) }
}
