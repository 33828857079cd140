import { useCallback } from "react"
import { useFocusEffect } from "expo-router"
import { OrientationLock } from "expo-screen-orientation"
import { orientation } from "@/device/orientation"

/** Locks the screen orientation, to portrait by default, while the calling screen is focused. */
export function useLockOrientation(position = OrientationLock.PORTRAIT_UP): void {
  useFocusEffect(
    useCallback(() => {
      orientation.lock(position)
      return orientation.unlock
    }, [position])
  )
}
