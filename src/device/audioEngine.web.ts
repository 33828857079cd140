/*
 * Plays tracks in the browser through one audio element and mirrors its state into `status`. The
 * engine's methods act on the element, whose events then report back through `update`, which
 * replaces `status` and notifies the subscribers. Ends, failures and the media session's next and
 * previous buttons go to a separate set of listeners. `playing` and `status.state` together decide
 * whether pause, resume and seek have any effect.
 */
import type { AudioEngine, AudioStatus, EngineEvent, Track } from "./audioEngine"

const IDLE = { state: "idle", error: null, position: 0, duration: 0 } as const
const SECOND = 1000

const clamp = (value: number, min: number, max: number): number => Math.min(max, Math.max(min, value))

export function createAudioEngine<T extends Track>(): AudioEngine<T> {
  const player = new Audio()
  let playing: T | null = null
  let status: AudioStatus = { ...IDLE, speed: 1, volume: 1 }
  const subscribers = new Set<() => void>()
  const listeners = new Set<(event: EngineEvent) => void>()

  // Replaces the object instead of changing it, so subscribers can compare by identity. The set is
  // copied because a callback may add or remove subscribers during the loop.
  const update = (change: Partial<AudioStatus>) => {
    status = { ...status, ...change }
    for (const changed of [...subscribers]) changed()
  }
  const emit = (event: EngineEvent) => [...listeners].forEach(listener => listener(event))
  // The element counts in seconds, so 1.5 becomes 1500. Its duration is NaN before the metadata
  // loads and infinite for endless streams, and both become 0.
  const times = () => ({
    position: Math.round(player.currentTime * 1000),
    duration: Number.isFinite(player.duration) ? Math.round(player.duration * 1000) : 0
  })
  // A stopped track still counts, so `resume` after the end plays it again from the start.
  const usable = () => playing !== null && status.state !== "idle" && status.state !== "error"
  // Starting can fail, because a browser refuses to play audio before the user has interacted with the page.
  const start = () =>
    void player
      .play()
      .catch((error: Error) => error.name === "NotAllowedError" && usable() && update({ state: "paused" }))
  // Check the current state before reporting a pause. The audio element's events arrive late, when the track may have
  // been stopped or replaced.
  const reportPause = () => {
    const wasActive = status.state === "playing" || status.state === "loading"
    if (wasActive && player.paused && !player.ended) update({ state: "paused", ...times() })
  }

  player.onplaying = () => player.paused || update({ state: "playing", ...times() })
  player.onwaiting = () => player.paused || update({ state: "loading" })
  player.onpause = reportPause
  player.onseeked = () => usable() && update(times())
  // With `autoPlay` off nothing starts playing, so this turns loading into paused. Otherwise the
  // element is not paused and `onplaying` reports the change.
  player.onloadeddata = () => (status.state === "loading" ? reportPause() : update(times()))
  player.ontimeupdate = () => {
    const now = times()
    // Subscribers hear of a new whole second only: 1900 to 2100 is reported, 2100 to 2400 is not.
    if (Math.floor(now.position / SECOND) !== Math.floor(status.position / SECOND)) update(now)
  }
  player.onended = () => {
    update({ state: "stopped", ...times() })
    emit("ended")
  }
  player.onerror = () => {
    if (!playing) return
    update({ state: "error", error: player.error?.message || "This track cannot be played." })
    emit("failed")
  }

  const engine: AudioEngine<T> = {
    play(track, { autoPlay, startTimeMs = 0 }) {
      if (![track.id, track.url, track.title, track.artwork].every(text => text.trim())) {
        // Only the error text changes, so the previous track and its state stay.
        return update({ error: "This track is not complete." })
      }
      playing = track
      update({ ...IDLE, state: "loading" })
      player.src = track.url
      // Loading a source resets the playback rate to the default rate, so set both.
      player.defaultPlaybackRate = player.playbackRate = status.speed
      // Before the metadata loads, this sets where playback will begin.
      player.currentTime = startTimeMs / 1000
      if (autoPlay) start()
      showOnLockScreen(track)
    },
    pause: () => usable() && player.pause(),
    resume: () => usable() && start(),
    clear() {
      playing = null
      player.removeAttribute("src")
      player.load()
      player.volume = 1
      update({ ...IDLE, volume: 1 })
      navigator.mediaSession.metadata = null
    },
    seek(position) {
      if (usable() && position >= 0) player.currentTime = position / 1000
    },
    setSpeed(speed) {
      player.defaultPlaybackRate = player.playbackRate = clamp(speed, 0.25, 2)
      update({ speed: player.playbackRate })
    },
    setVolume(volume) {
      player.volume = clamp(volume, 0, 1)
      update({ volume: player.volume })
    },
    playingTrack: () => playing,
    status: () => status,
    subscribe(changed) {
      subscribers.add(changed)
      return () => void subscribers.delete(changed)
    },
    listen(listener) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    }
  }
  navigator.mediaSession.setActionHandler("play", () => engine.resume())
  navigator.mediaSession.setActionHandler("pause", () => engine.pause())
  navigator.mediaSession.setActionHandler("nexttrack", () => emit("next"))
  navigator.mediaSession.setActionHandler("previoustrack", () => emit("previous"))
  return engine
}

function showOnLockScreen({ title, artist, album, artwork }: Track): void {
  navigator.mediaSession.metadata = new MediaMetadata({ title, artist, album, artwork: [{ src: artwork }] })
}
