import { type RefObject, useRef } from "react"
import type { View } from "react-native"

/**
 * Returns a ref for a view whose pictures and videos should stop downloading when it unmounts. The native views do that
 * by themselves.
 */
export const useStopMediaOnUnmount = (): RefObject<View | null> => useRef<View>(null)
