import { create } from "zustand"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { kv } from "@/device/kv"
import {
  indexInQueue,
  readPlayingTrack,
  readQueue,
  TRACK_PLAYER_PLAYING_TRACK_KEY,
  TRACK_PLAYER_QUEUE_KEY,
  TRACK_PLAYER_REPEAT_MODE_KEY,
  type TrackPlayerTrack
} from "./playback/storedState"
import { trackPlayer } from "./trackPlayer"
import { useTrackPlayerStore } from "./useTrackPlayerStore"

export type TrackPlayerState = ReturnType<typeof engineFields> &
  ReturnType<typeof queueFields> &
  ReturnType<typeof repeatFields>

/**
 * Everything that screens show of the player. It changes once a second during playback, so pass a selector unless the
 * component shows the position. The stored queue can be large and is parsed only when it is written.
 */
export const useTrackPlayerState = create<TrackPlayerState>(() => ({
  ...engineFields(),
  ...queueFields(readQueue(), readPlayingTrack()),
  ...repeatFields()
}))

const { getState, setState } = useTrackPlayerState

trackPlayer.engine.subscribe(() => setState(engineFields()))
useTrackPlayerStore.subscribe((now, before) => now.loadingTrack !== before.loadingTrack && setState(engineFields()))
kv.subscribe(key => {
  if (key === TRACK_PLAYER_QUEUE_KEY) setState(queueFields(readQueue(), getState().playingTrack))
  else if (key === TRACK_PLAYER_PLAYING_TRACK_KEY) setState(queueFields(getState().queue, readPlayingTrack()))
  else if (key === TRACK_PLAYER_REPEAT_MODE_KEY) setState(repeatFields())
})

/** Selects the track that the bars show as long as there is a queue: the one that loads, or the last one played. */
export const selectShownTrack = ({ loadingTrack, playingTrack, queue }: TrackPlayerState): TrackPlayerTrack | null =>
  queue.length > 0 ? (loadingTrack ?? playingTrack) : null

function engineFields() {
  const { state, error, volume, speed, duration, position } = trackPlayer.engine.status()
  const { loadingTrack } = useTrackPlayerStore.getState()
  const isLoading = state === "loading" || loadingTrack !== null
  const hasProgress = !isLoading && duration > 0 && position > 0
  return {
    isError: error !== null || state === "error",
    isIdle: state === "idle",
    isPaused: state === "paused",
    isStopped: state === "stopped",
    isPlaying: state === "playing",
    isLoading,
    loadingTrack,
    /** The playback progress as an integer from 0 to 100. */
    progressNormalized: hasProgress ? Math.min(100, Math.round((position / duration) * 100)) : 0,
    volume,
    playbackSpeed: speed,
    duration,
    position,
    durationSeconds: duration / 1000,
    positionSeconds: position / 1000
  }
}

/** The playing track is the stored one and not the engine's, so it is still shown after a restart. */
function queueFields(queue: TrackPlayerTrack[], playingTrack: TrackPlayerTrack | null) {
  return { queue, playingTrack, playingTrackIndex: indexInQueue(queue, playingTrack) }
}

function repeatFields() {
  return { repeatMode: mmkvInstance.getString(TRACK_PLAYER_REPEAT_MODE_KEY) || "off" }
}
