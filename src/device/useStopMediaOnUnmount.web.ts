import { useEffect, useRef } from "react"
import type { View } from "react-native"
import type { useStopMediaOnUnmount as Phone } from "./useStopMediaOnUnmount"

/**
 * Stops the downloads of a view's media elements on unmount. A browser would continue them until the elements are
 * garbage collected.
 */
export const useStopMediaOnUnmount: typeof Phone = () => {
  const ref = useRef<View>(null)
  useEffect(() => {
    const view = ref.current
    if (!(view instanceof HTMLElement)) return
    return () => {
      for (const image of view.querySelectorAll("img")) {
        if (!image.complete) image.removeAttribute("src")
      }
      for (const video of view.querySelectorAll("video")) {
        video.removeAttribute("src")
        video.load()
      }
    }
  }, [])
  return ref
}
