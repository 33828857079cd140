import { useEffect, useRef, useState } from "react"
import type { VideoView } from "expo-video"
import { useAppStateStore } from "@/core/useAppStateStore"
import { appState } from "@/device/appState"
import { useBackKey } from "@/device/backKey"
import { postponeLock } from "@/features/account/useBiometricAuth"

/** The system's full-screen player. Switching to it and back does not lock the app, but it never stays above the lock. */
export function useFullScreen() {
  const ref = useRef<VideoView>(null)
  const [isFullScreen, setIsFullScreen] = useState(false)
  const isLocked = useAppStateStore(state => state.biometricVisible)

  // Errors are ignored: if the system refuses to enter or leave full screen, the video simply stays as it is.
  const exit = () => void ref.current?.exitFullscreen().catch(() => {})
  const enter = () => {
    postponeLockIfInUse()
    void ref.current?.enterFullscreen().catch(() => {})
  }
  const onSwitched = (entered: boolean) => {
    postponeLockIfInUse()
    setIsFullScreen(entered)
  }

  useBackKey(isFullScreen, exit)
  useEffect(() => {
    if (isLocked && isFullScreen) exit()
  }, [isLocked, isFullScreen])

  return {
    enter,
    viewProps: {
      ref,
      nativeControls: isFullScreen,
      fullscreenOptions: { enable: true },
      onFullscreenEnter: () => onSwitched(true),
      onFullscreenExit: () => onSwitched(false)
    }
  }
}

/**
 * Postpones the app lock, but only while the app is unlocked and in front. Postponing resets the count of wrong PINs,
 * which must not happen behind the lock screen. Android treats its full-screen player as background, so postponing
 * there would let the user return after any length of time.
 */
export function postponeLockIfInUse(): void {
  if (appState.current() !== "background" && !useAppStateStore.getState().biometricVisible) postponeLock()
}
