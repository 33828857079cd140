import { useCallback } from "react"
import { useFocusEffect } from "expo-router"
import { OrientationLock } from "expo-screen-orientation"
import { orientation } from "@/device/orientation"

/** Keeps the screen upright, or in another position, as long as the calling screen is in front. */
export function useLockOrientation(position = OrientationLock.PORTRAIT_UP): void {
  useFocusEffect(
    useCallback(() => {
      orientation.lock(position)
      return orientation.unlock
    }, [position])
  )
}
