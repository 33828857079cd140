import { type RefObject, useEffect, useLayoutEffect, useRef } from "react"
import { useNavigation } from "expo-router"
import type { View } from "react-native"
import { useViewLayout } from "../useViewLayout"
import { useHeaderStore } from "./useHeaderStore"

/** Screens render their own headers, so the navigator's header is hidden. */
export const HEADER_SCREEN_OPTIONS = { headerShown: false } as const

/** Applies the screen's options and publishes the header's height. Spread the result onto the header's outermost view. */
export function useHeaderFrame(screen: object | undefined): { ref: RefObject<View | null>; onLayout: () => void } {
  const navigation = useNavigation()
  const setHeight = useHeaderStore(state => state.setHeight)
  const ref = useRef<View>(null)
  const { layout, onLayout } = useViewLayout(ref)

  useLayoutEffect(() => navigation.setOptions({ ...screen, ...HEADER_SCREEN_OPTIONS }), [navigation, screen])
  useEffect(() => {
    if (layout.height !== 0) setHeight(layout.height)
  }, [layout.height, setHeight])
  return { ref, onLayout }
}
