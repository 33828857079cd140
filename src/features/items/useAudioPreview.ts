import { useAudioPlayer, useAudioPlayerStatus } from "expo-audio"
import { showError } from "@/core/prompts/alerts"
import { useSetAudioMode } from "@/ui/useSetAudioMode"

interface AudioPreviewOptions {
  /** Within this many seconds of the end, play starts again from the beginning. */
  restartWithin: number
}

/** A player for one sound that lives as long as its component. The address must not change: use it as the key. */
export function useAudioPreview(address: string, { restartWithin }: AudioPreviewOptions) {
  useSetAudioMode()
  const player = useAudioPlayer(address, { updateInterval: 100, crossOrigin: "anonymous" })
  const { currentTime, duration, error } = useAudioPlayerStatus(player)
  // These two are read from the player: in a browser the status says "loaded" from the start and "paused" during a seek.
  const { isLoaded, playing } = player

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
