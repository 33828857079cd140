import { useCallback, useReducer, useRef, useState } from "react"
import { useFocusEffect, useNavigation } from "expo-router"

/** Outside all screens, as in the root layout, everything counts as in focus. */
export function useScreenFocus(onReturn: () => void): { hasBeenFocused: boolean; isFocused: () => boolean } {
  const navigation = useNavigation()
  const [hasBeenFocused, setHasBeenFocused] = useState(() => navigation.isFocused())
  const [, showChanges] = useReducer((returns: number) => returns + 1, 0)
  const latestOnReturn = useRef(onReturn)
  latestOnReturn.current = onReturn
  const opened = useRef(false)

  useFocusEffect(
    useCallback(() => {
      setHasBeenFocused(true)
      if (opened.current) {
        // What came in while the screen was hidden did not draw it.
        showChanges()
        latestOnReturn.current()
      }
      opened.current = true
    }, [])
  )
  return { hasBeenFocused, isFocused: () => navigation.isFocused() }
}
