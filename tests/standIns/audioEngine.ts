/*
 * Keeps a playback status in memory and lets a test drive it. Calls such as play, pause and seek
 * merge a partial change into the status and then notify the subscribers, while emit passes engine
 * events to a separate set of listeners. The status and both sets belong to one call, so each
 * engine is independent of the others.
 */
import type { AudioEngine, AudioStatus, EngineEvent, Track } from "@/device/audioEngine"

const IDLE: AudioStatus = { state: "idle", error: null, position: 0, duration: 0, speed: 1, volume: 1 }

/** An engine without sound: tracks start at once and end when a test calls `emit("ended")`. */
export function createAudioEngine<T extends Track>() {
  let playing: T | null = null
  let status = IDLE
  const subscribers = new Set<() => void>()
  const listeners = new Set<(event: EngineEvent) => void>()
  const update = (change: Partial<AudioStatus>) => {
    // A new object replaces the old one, so the shared IDLE constant stays unchanged.
    status = { ...status, ...change }
    for (const changed of subscribers) changed()
  }
  const engine: AudioEngine<T> = {
    play(track, { autoPlay, startTimeMs = 0 }) {
      playing = track
      update({ state: autoPlay ? "playing" : "paused", position: startTimeMs })
    },
    pause: () => update({ state: "paused" }),
    resume: () => update({ state: "playing" }),
    clear() {
      playing = null
      update(IDLE)
    },
    seek: position => update({ position }),
    setSpeed: speed => update({ speed }),
    setVolume: volume => update({ volume }),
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
  const emit = (event: EngineEvent) => {
    // The status changes first, so a listener that reads it on "ended" already finds "stopped".
    if (event === "ended") update({ state: "stopped" })
    if (event === "failed") update({ state: "error" })
    for (const listener of listeners) listener(event)
  }
  return { ...engine, emit }
}
