import { useEffect } from "react"
import { useAudioPlayer, useAudioPlayerStatus } from "expo-audio"
import { showError } from "@/core/prompts/alerts"
import { setPlayback } from "@/device/worker/sleep"
import { useSetAudioMode } from "@/ui/useSetAudioMode"

interface AudioPreviewOptions {
  /** Within this many seconds of the end, play starts again from the beginning. */
  restartWithin: number
}

/**
 * Creates an audio player that lives as long as its component. `address` must not change, so use it as the component's
 * key.
 */
export function useAudioPreview(address: string, { restartWithin }: AudioPreviewOptions) {
  useSetAudioMode()
  const player = useAudioPlayer(address, { updateInterval: 100, crossOrigin: "anonymous" })
  const { currentTime, duration, error } = useAudioPlayerStatus(player)
  // Read `isLoaded` and `playing` from the player, because in a browser the status reports "loaded" from the start and
  // "paused" during a seek.
  const { isLoaded, playing } = player
  // The sound goes on when the screen is switched off.
  useEffect(() => {
    setPlayback(player, playing ? "playing" : null)
    return () => setPlayback(player, null)
  }, [player, playing])

  const seek = (time: number, { play }: { play: boolean }) =>
    void player
      .seekTo(time)
      .then(() => play && player.play())
      .catch(showError)

  const toggle = () => {
    if (!isLoaded) return
    if (playing) player.pause()
    else if (duration > 0 && currentTime >= duration - restartWithin) seek(0, { play: true })
    else player.play()
  }

  return { isLoaded, failed: Boolean(error), playing, currentTime, duration, toggle, seek }
}
