/*
 * Gives components the shared player's commands as one module-level object, with rejections passed
 * to `showError`. The hook only hands that object out, so calling it subscribes to nothing and
 * causes no render.
 */
import { showError } from "@/core/prompts/alerts"
import type { RepeatMode, TrackPlayerTrack } from "./playback/storedState"
import { type SetQueueOptions, trackPlayer } from "./trackPlayer"

const controls = {
  // Takes seconds, while the engine's status counts in milliseconds: 12.5 reaches the engine as
  // 12500. It does nothing unless a track is playing.
  seek: (seconds: number) => trackPlayer.seek(seconds).catch(showError),
  skipToPrevious: () => trackPlayer.skipToPrevious().catch(showError),
  skipToNext: () => trackPlayer.skipToNext().catch(showError),
  play: () => trackPlayer.play().catch(showError),
  pause: () => trackPlayer.pause().catch(showError),
  // Silences the player before its command is queued, whereas `pause` waits for the commands ahead
  // of it.
  stop: () => trackPlayer.stop().catch(showError),
  setVolume: (volume: number) => trackPlayer.setVolume(volume).catch(showError),
  togglePlay: () => trackPlayer.togglePlay().catch(showError),
  shuffle: () => trackPlayer.shuffle().catch(showError),
  setPlaybackSpeed: (speed: number) => trackPlayer.setPlaybackSpeed(speed).catch(showError),
  clear: () => trackPlayer.clear().catch(showError),
  setQueue: (options: SetQueueOptions) => trackPlayer.setQueue(options).catch(showError),
  // Reads the stored queue synchronously, so there is no promise to catch on.
  getQueue: (): TrackPlayerTrack[] => trackPlayer.getQueue(),
  setRepeatMode: (mode: RepeatMode) => trackPlayer.setRepeatMode(mode).catch(showError)
}

/**
 * Returns the player commands for screens. They keep their identity and never reject, because failures are shown as
 * notices.
 */
export const useTrackPlayerControls = (): typeof controls => controls
