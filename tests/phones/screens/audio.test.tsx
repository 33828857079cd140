/*
 * Runs the real audio engine on a fake native module and plays the system's part by emitting its
 * events. An IDLE event without a track must leave the engine paused at the last reported
 * progress, from which resuming starts a new native player.
 */
import { expect, jest, test } from "@jest/globals"
import { DeviceEventEmitter, NativeModules } from "react-native"
import type * as AudioEngineModule from "@/device/audioEngine"

const native = { play: jest.fn(), resume: jest.fn(), addListener() {}, removeListeners() {} }
NativeModules.AudioPro = native
/**
 * Loaded after the fake is in place, so the engine finds it even if it looks while loading.
 */
const { createAudioEngine } = jest.requireActual<typeof AudioEngineModule>("@/device/audioEngine")

test("a track goes on where it was after the system has ended the player but not the app", () => {
  const track = { id: "1", url: "file:///song.mp3", title: "Song", artwork: "file:///cover.png" }
  const report = (type: string, payload: object, playing: object | null = track) =>
    DeviceEventEmitter.emit("AudioProEvent", { type, track: playing, payload })
  const engine = createAudioEngine()
  engine.play(track, { autoPlay: true })
  report("STATE_CHANGED", { state: "PLAYING", position: 0, duration: 90_000 })
  report("PROGRESS", { position: 42_000, duration: 90_000 })
  report("STATE_CHANGED", { state: "IDLE", position: 0, duration: 0 }, null)
  expect(engine.status()).toMatchObject({ state: "paused", position: 42_000, duration: 90_000 })

  engine.resume()
  // The native player has lost its track, so a mere native resume would not do.
  expect(native.play).toHaveBeenLastCalledWith(track, expect.objectContaining({ autoPlay: true, startTimeMs: 42_000 }))
  expect(engine.status().state).toBe("loading")
})
