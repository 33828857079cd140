import { useEffect, useRef } from "react"
import type { View } from "react-native"
import type { useStopMediaOnUnmount as Phone } from "./useStopMediaOnUnmount"

/** A browser keeps downloading for removed media elements until they are garbage collected. */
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
