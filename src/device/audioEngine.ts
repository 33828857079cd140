import { AudioPro, AudioProContentType, AudioProEventType, AudioProState } from "react-native-audio-pro"

/** Local files use URLs from `files.url`. The engine preserves any additional fields. */
export interface Track {
  id: string
  url: string
  title: string
  artwork: string
  album?: string
  artist?: string
}

/** The audio engine's current playback state. Times are in milliseconds. */
export interface AudioStatus {
  state: "idle" | "stopped" | "loading" | "playing" | "paused" | "error"
  error: string | null
  position: number
  duration: number
  /** The playback speed, from 0.25 to 2. */
  speed: number
  /** The volume, from 0 to 1. */
  volume: number
}

/** Plays one track at a time, also while the app is in the background, with buttons on the lock screen. */
export interface AudioEngine<T extends Track> {
  /** Ignores a track without id, URL, title or artwork, and keeps playing the previous one. */
  play(track: T, options: { autoPlay: boolean; startTimeMs?: number }): void
  pause(): void
  /** Like `pause` and `seek`, this does nothing without a track or after an error. */
  resume(): void
  /** Stops playback and unloads the track. */
  clear(): void
  seek(position: number): void
  setSpeed(speed: number): void
  setVolume(volume: number): void
  playingTrack(): T | null
  /** Returns the same object until something changes. The position updates once a second. */
  status(): AudioStatus
  subscribe(changed: () => void): () => void
  /** Subscribes to the end of a track, to tracks that cannot be decoded, and to the lock screen's buttons. */
  listen(listener: (event: EngineEvent) => void): () => void
}

export type EngineEvent = "ended" | "failed" | "next" | "previous"

const EVENTS: Partial<Record<AudioProEventType, EngineEvent>> = {
  [AudioProEventType.TRACK_ENDED]: "ended",
  [AudioProEventType.REMOTE_NEXT]: "next",
  [AudioProEventType.REMOTE_PREV]: "previous"
}

/** Call this only once, because the system has a single player. */
export function createAudioEngine<T extends Track>(): AudioEngine<T> {
  AudioPro.configure({
    contentType: AudioProContentType.MUSIC,
    progressIntervalMs: 1000,
    showNextPrevControls: true,
    showSkipControls: false
  })
  let playing: T | null = null
  // True from `play` until the native player's first event for the new track. Until then, the audio package still
  // reports the previous track's state.
  let isStarting = false
  let status = readStatus()
  // Android's player ends when the user swipes the app away. The app may go on, and then shows the track as paused.
  const hasEnded = () => playing !== null && !isStarting && AudioPro.getState() === AudioProState.IDLE
  const subscribers = new Set<() => void>()
  const update = () => {
    const now: AudioStatus = {
      ...readStatus(),
      ...(isStarting && { state: "loading" }),
      ...(hasEnded() && { state: "paused", position: status.position, duration: status.duration })
    }
    if (JSON.stringify(now) === JSON.stringify(status)) return
    status = now
    for (const changed of [...subscribers]) changed()
  }
  AudioPro.addEventListener(() => {
    isStarting = false
    update()
  })
  const engine: AudioEngine<T> = {
    play(track, options) {
      const { id, url, title, artwork, album, artist } = track
      AudioPro.play({ id, url, title, artwork, album, artist }, options)
      isStarting = AudioPro.getPlayingTrack()?.id === track.id
      if (isStarting) playing = track
      update()
    },
    pause: () => AudioPro.pause(),
    resume() {
      if (playing && hasEnded()) engine.play(playing, { autoPlay: true, startTimeMs: status.position })
      else AudioPro.resume()
    },
    clear() {
      AudioPro.clear()
      playing = null
      isStarting = false
      update()
    },
    seek: position => AudioPro.seekTo(position),
    setSpeed(speed) {
      AudioPro.setPlaybackSpeed(speed)
      update()
    },
    setVolume(volume) {
      AudioPro.setVolume(volume)
      update()
    },
    playingTrack: () => playing,
    status: () => status,
    subscribe(changed) {
      subscribers.add(changed)
      return () => void subscribers.delete(changed)
    },
    listen(listener) {
      const subscription = AudioPro.addEventListener(({ type, payload }) => {
        // An error event alone can also report a failure that does not end the track.
        const hasFailed = type === AudioProEventType.STATE_CHANGED && payload?.state === AudioProState.ERROR
        const event = hasFailed ? "failed" : EVENTS[type]
        if (event) listener(event)
      })
      return () => subscription.remove()
    }
  }
  return engine
}

function readStatus(): AudioStatus {
  const { position, duration } = AudioPro.getTimings()
  return {
    state: AudioPro.getState().toLowerCase() as AudioStatus["state"],
    error: AudioPro.getError()?.error ?? null,
    position,
    duration,
    speed: AudioPro.getPlaybackSpeed(),
    volume: AudioPro.getVolume()
  }
}
