import { useEffect, useRef, useState } from "react"
import { useEventListener } from "expo"
import type { VideoPlayer, VideoView } from "expo-video"
import { Platform } from "react-native"
import { useAppStateStore } from "@/core/useAppStateStore"
import { appState } from "@/device/appState"
import { useBackKey } from "@/device/backKey"
import { setPlayback } from "@/device/worker/sleep"
import { postponeLock } from "@/features/account/useBiometricAuth"

/**
 * The system's full-screen player. Switching to it and back does not lock the app, but it never stays above the lock, and
 * no video plays behind it.
 */
export function useFullScreen(player: VideoPlayer) {
  const ref = useRef<VideoView>(null)
  const [isFullScreen, setIsFullScreen] = useState(false)
  const isLocked = useAppStateStore(state => state.biometricVisible)

  // Errors are ignored: if the system refuses to enter or leave full screen, the video simply stays as it is.
  const exit = () => void ref.current?.exitFullscreen().catch(() => {})
  const enter = () => {
    postponeLockIfInUse()
    keepStreaming(player, player.playing)
    void ref.current?.enterFullscreen().catch(() => {})
  }
  const onSwitched = (entered: boolean) => {
    postponeLockIfInUse()
    keepStreaming(player, entered ? player.playing : null)
    setIsFullScreen(entered)
  }
  useEventListener(player, "playingChange", ({ isPlaying }) => isFullScreen && keepStreaming(player, isPlaying))
  useEffect(() => () => keepStreaming(player, null), [player])

  useBackKey(isFullScreen, exit)
  useEffect(() => {
    if (!isLocked) return
    // The video stays paused after unlocking, as it does after a return from the background.
    player.pause()
    if (isFullScreen) exit()
  }, [isLocked, isFullScreen, player])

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
 * Android shows full-screen video in front of the app, which it reports as being in the background. It does not report
 * when the user leaves the app from there, but then the video pauses.
 */
function keepStreaming(player: VideoPlayer, isPlaying: boolean | null): void {
  if (Platform.OS !== "android") return
  setPlayback(player, isPlaying === null ? null : isPlaying ? "playing" : "paused")
}

/**
 * Postpones the app lock, but only while the app is unlocked and in front. Postponing resets the count of wrong PINs,
 * which must not happen behind the lock screen. Android treats its full-screen player as background, so postponing
 * there would let the user return after any length of time.
 */
export function postponeLockIfInUse(): void {
  if (appState.current() !== "background" && !useAppStateStore.getState().biometricVisible) postponeLock()
}
