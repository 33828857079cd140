import { useCallback, useReducer, useRef, useState } from "react"
import { useFocusEffect, useNavigation } from "expo-router"

/**
 * Tracks the focus of the current screen and calls `onReturn` when it regains it. Components outside any screen, such
 * as the root layout, always count as focused.
 */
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
        // Re-render now, because updates that arrived while the screen was hidden did not trigger a render.
        showChanges()
        latestOnReturn.current()
      }
      opened.current = true
    }, [])
  )
  return { hasBeenFocused, isFocused: () => navigation.isFocused() }
}
