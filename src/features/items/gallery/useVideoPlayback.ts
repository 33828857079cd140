import { useEffect, useLayoutEffect, useState } from "react"
import { useEventListener } from "expo"
import { useVideoPlayer } from "expo-video"

const TIME_UPDATE_SECONDS = 1

/**
 * Creates a video player that starts immediately and loops. `address` must not change, so use it as the component's
 * key.
 */
export function useVideoPlayback(address: string) {
  const [status, setStatus] = useState<"loading" | "ready" | "failed">("loading")
  const [playing, setPlaying] = useState(false)
  const [currentTime, setCurrentTime] = useState(0)
  const [duration, setDuration] = useState(0)

  const player = useVideoPlayer(address, created => {
    created.loop = true
    created.showNowPlayingNotification = false
    created.keepScreenOnWhilePlaying = true
  })

  // A browser does not report "sourceLoad", and a video that has no length yet reports an infinite one.
  const onLoaded = (seconds: number) => {
    setDuration(Number.isFinite(seconds) ? seconds : 0)
    setStatus("ready")
  }
  useEventListener(player, "sourceLoad", event => onLoaded(event.duration))
  useEventListener(player, "statusChange", event => {
    if (event.status === "error") setStatus("failed")
    else if (event.status === "readyToPlay") onLoaded(player.duration)
  })
  useEventListener(player, "timeUpdate", event => setCurrentTime(event.currentTime))
  useEventListener(player, "playingChange", event => setPlaying(event.isPlaying))

  // Stop the time updates on unmount, because the browser's player never clears their timer. A layout effect is used
  // because it is cleaned up before the native player is released.
  useLayoutEffect(() => {
    player.timeUpdateEventInterval = TIME_UPDATE_SECONDS
    return () => void (player.timeUpdateEventInterval = 0)
  }, [player])
  // Start playing in an effect, because in a browser play() does nothing until the view has mounted.
  useEffect(() => player.play(), [player])

  const seek = (time: number) => {
    player.currentTime = time
    setCurrentTime(time)
  }
  const toggle = () => (playing ? player.pause() : player.play())

  return { player, status, playing, currentTime, duration, seek, toggle }
}
