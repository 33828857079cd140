import { afterAll, beforeEach, expect, onTestFinished, test, vi } from "vitest"
import { countRequests } from "../../../tests/control"
import { flac, mp3, wav } from "../../../tests/player/audioFiles"
import { signedIn, storedFile } from "../../../tests/sdk/accounts"
import { control, platform } from "../../../tests/sdk/platform"
import { createAudioEngine } from "../../../tests/standIns/audioEngine"
import { eventBus } from "@/core/eventBus"
import { reinitSDK } from "@/core/sdk/sdk"
import { assets } from "@/core/services/assets"
import { clearAccountData } from "@/core/storage/accountData"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { paths } from "@/core/storage/paths"
import { files } from "@/device/files"
import { kv } from "@/device/kv"
import { playlistFileToTrack } from "./playback/playlistFileToTrack"
import {
  readPlayingTrack,
  type RepeatMode,
  TRACK_PLAYER_PLAYING_TRACK_KEY,
  TRACK_PLAYER_QUEUE_KEY,
  type TrackPlayerTrack
} from "./playback/storedState"
import { getTrackMetadataKeyFromUUID } from "./playback/trackMetadata"
import { TrackPlayer } from "./trackPlayer"

// Mock the app's host module, so that the SDK keeps the Node host that the test platform has set.
vi.mock("@/core/sdk/host", () => ({}))
// The tag reader imports this module by its relative path, which the alias for stand-ins does not cover.
vi.mock("../../device/files", () => import("../../../tests/standIns/files"))
afterAll(() => platform.close())

const CHUNK = "file/download/chunk"
const sdk = await signedIn()
reinitSDK(sdk.config)
await assets.initialize()

const engine = createAudioEngine<TrackPlayerTrack>()
const player = new TrackPlayer(engine)
/**
 * The spy still calls the real method, so the engine plays while the calls are recorded.
 */
const started = vi.spyOn(engine, "play")
/** The titles that were handed to the engine, in order. */
const heard = () => started.mock.calls.map(([track]) => track.title).join("")

const notices: string[] = []
eventBus.subscribe("notice", ({ text }) => void notices.push(text))

async function stored(name: string, content: Uint8Array = wav({ seconds: 1 })): Promise<TrackPlayerTrack> {
  const { uuid, mime, size, bucket, key, version, chunks, region } = await storedFile(sdk, name, content)
  return playlistFileToTrack({ uuid, name, mime, size, bucket, key, version, chunks, region, playlist: "p" }, "p")
}

/** The files of the tracks "x" and "y" have been deleted from the drive. */
const tracks = new Map<string, TrackPlayerTrack>()
// All files are uploaded before "x" and "y" are deleted, so those two are complete tracks that
// fail only when they are downloaded.
for (const name of "ABCDEFGHIJKLMxy") tracks.set(name, await stored(name))
/**
 * One letter stands for one track, and "ABAC" contains the same track twice.
 */
const queueOf = (names: string) => [...names].map(name => tracks.get(name)!)
for (const { id } of queueOf("xy")) await sdk.cloud().deleteFile({ uuid: id })

/** Resolves when the controls that were started before it have finished. */
const settled = () => player.setVolume(1)
/**
 * Counts audio copies and extracted covers together.
 */
const localFiles = async () => [
  ...(await files.list(paths.trackPlayer())),
  ...(await files.list(paths.trackPlayerPictures()))
]
const chunkRequests = () => countRequests(control, CHUNK)

/**
 * Starts an action and returns while its download cannot reach the platform. The track must not be the next one, which may
 * be on the device already.
 */
async function whileLoading(action: () => Promise<void>): Promise<{ done: Promise<void> }> {
  await control("POST", "faults", { path: CHUNK, times: 0, do: { drop: true } })
  // Counted before the action starts, so that the poll below ends only when a request of this
  // action has gone out.
  const before = await chunkRequests()
  // Wrapped in an object, because an async function that returned the promise itself would wait
  // for it, and the download cannot finish before `reconnect`.
  const done = action()
  await expect.poll(chunkRequests).toBeGreaterThan(before)
  return { done }
}
const reconnect = () => control("DELETE", "faults")

// The connection comes back first, since a fault from the previous test would otherwise still be
// in place. The records are cleared last, so nothing from the clean-up counts.
beforeEach(async () => {
  await reconnect()
  await player.clearStateAndFiles()
  started.mockClear()
  notices.length = 0
})

type Event = Parameters<typeof engine.emit>[0]
/**
 * "previous" wraps around at the first track even without repeat, while "next" stops at the last
 * one even when the queue repeats. A missing track is skipped in the direction of travel with one
 * notice, so "AxB" from 2 goes back to A. In "xAy" the end of A passes y and x before A plays
 * again, which makes three notices with the one at the start. "xy" ends after trying each track
 * once. After two failures in a row "AB" stops, but a track that played to its end in between lets
 * it go on.
 */
const sequences: [queue: string, start: number, mode: RepeatMode, events: Event[], heard: string, notices: number][] = [
  ["ABC", 1, "off", ["next", "next"], "BC", 0],
  ["ABC", 0, "off", ["previous", "previous"], "ACB", 0],
  ["ABC", 2, "queue", ["next"], "C", 0],
  ["AB", 0, "off", ["ended", "ended"], "AB", 0],
  ["AB", 0, "queue", ["ended", "ended"], "ABA", 0],
  ["AB", 0, "track", ["ended", "next"], "AAB", 0],
  ["A", 0, "queue", ["ended", "previous"], "AAA", 0],
  ["ABAC", 0, "off", ["next", "next", "next"], "ABAB", 0],
  ["AxBC", 0, "off", ["ended", "ended"], "ABC", 1],
  ["AxB", 2, "off", ["previous"], "BA", 1],
  ["xAy", 0, "queue", ["ended"], "AA", 3],
  ["Ax", 0, "off", ["ended"], "A", 1],
  ["xy", 0, "queue", [], "", 2],
  ["ABC", 0, "track", ["failed"], "AB", 1],
  ["AB", 0, "queue", ["failed", "ended", "failed"], "ABAB", 2],
  ["AB", 0, "queue", ["failed", "failed"], "AB", 2]
]
test.each(sequences)("queue %s from %i with repeat %s and %j plays %j", async (...sequence) => {
  const [queue, start, mode, events, expected, noticeCount] = sequence
  await player.setRepeatMode(mode)
  await player.playQueue(queueOf(queue), start)
  // Waiting after each event makes the next one apply to the track that the previous one led to.
  for (const event of events) {
    engine.emit(event)
    await settled()
  }
  expect([heard(), notices.length]).toEqual([expected, noticeCount])
})

test("play begins again with the first track that can be played after the last one was damaged", async () => {
  await player.playQueue(queueOf("AB"), 0)
  for (const event of ["ended", "failed"] as const) {
    engine.emit(event)
    await settled()
  }
  // B was the last track and failed, so playback starts over at A.
  await player.play()
  expect(heard()).toBe("ABA")
})

test("setQueue starts playback at a later track, but waits for play() at the first one", async () => {
  await player.setQueue({ queue: queueOf("ABC"), autoPlay: true, startingTrackIndex: 0 })
  expect(heard()).toBe("")
  await player.play()
  await player.setQueue({ queue: queueOf("ABC"), autoPlay: true, startingTrackIndex: 2 })
  // C is already playing, so this call hands nothing more to the engine and the result is not
  // "ACC".
  await player.play()
  expect(heard()).toBe("AC")
})

test("a track that ends while the next one loads does not skip that one", async () => {
  await player.playQueue(queueOf("ABC"), 0)
  // Going back from A wraps around to C. B would not do, because as the next track it may have
  // been fetched already.
  await whileLoading(() => player.skipToPrevious())
  // This event belongs to A, which the player is already leaving, so it must not move the queue on
  // again.
  engine.emit("ended")
  await reconnect()
  await settled()
  expect(heard()).toBe("AC")
})

test("the last of several pressed tracks plays without waiting for the earlier ones", async () => {
  await player.playQueue(queueOf("C"), 0)
  const { done } = await whileLoading(() => player.playQueue(queueOf("AB"), 0))
  // The platform is still out of reach, so these promises can resolve only if the loads for the
  // earlier presses are given up. C plays because its copy is on the device since the first call.
  // Giving up a load causes no notice.
  await Promise.all([done, player.playQueue(queueOf("AB"), 1), player.playQueue(queueOf("DC"), 1)])
  expect([heard(), player.getQueue().map(({ title }) => title), notices]).toEqual(["CC", ["D", "C"], []])
})

test("stop silences the playing track at once, and keeps the loading one from starting", async () => {
  await player.playQueue(queueOf("ABC"), 0)
  await whileLoading(() => player.skipToPrevious())
  const stopped = player.stop()
  const states: string[] = []
  onTestFinished(engine.subscribe(() => states.push(engine.status().state)))
  // Checked before anything is awaited, because the sound has to stop in the same turn as the
  // call.
  expect(engine.status().state).toBe("paused")
  await reconnect()
  await stopped
  // C still reaches the engine once it has loaded, hence "AC", but the only state reported since
  // the stop is "paused".
  expect([heard(), states]).toEqual(["AC", ["paused"]])
  await player.play()
  expect(engine.status().state).toBe("playing")
})

test("the next track is fetched while the current one plays, and play tries a missing one again", async () => {
  await player.playQueue(queueOf("ABC"), 0)
  // Two files mean that B has arrived next to A, so the outage that follows cannot affect it.
  await expect.poll(localFiles).toHaveLength(2)
  await control("POST", "faults", { path: CHUNK, times: 0, do: { drop: true } })
  engine.emit("ended")
  await settled()
  expect([heard(), notices]).toEqual(["AB", []])

  // C could not be fetched ahead, so the end of B leads to a notice and no new track. Playing
  // again after the connection is back loads C.
  engine.emit("ended")
  await settled()
  expect([heard(), notices.length]).toEqual(["AB", 1])
  await reconnect()
  await player.play()
  expect(heard()).toBe("ABC")
})

test("a next track that could not be fetched is tried again while the music plays on", async () => {
  await player.playQueue(queueOf("C"), 0)
  // Only one request is dropped. The fault is set before D is queued, so it hits the first attempt
  // to fetch D ahead.
  await control("POST", "faults", { path: CHUNK, times: 1, do: { drop: true } })
  const before = await chunkRequests()
  await player.addToQueue(queueOf("D"))
  await expect.poll(chunkRequests).toBe(before + 1)
  await expect
    .poll(async () => {
      // Each poll moves the position on, as playing would, until a later attempt has stored D next
      // to C.
      engine.seek(engine.status().position + 10_000)
      return (await localFiles()).length
    })
    .toBe(2)
  expect([heard(), notices]).toEqual(["C", []])
})

test("a rejected API key fails the load and skips nothing", async () => {
  const refuse = { code: "api_key_not_found", message: "API key not found." }
  await control("POST", "faults", { path: CHUNK, times: 0, do: { refuse } })
  // A refused key would fail for every track alike. The call therefore rejects, whereas a track
  // missing from the drive is skipped with a notice.
  await expect(player.playQueue(queueOf("ABC"), 0)).rejects.toThrow(refuse.message)
  expect(notices).toEqual([])
})

/**
 * Both ways have to leave the same empty state, although signing out does not go through the
 * player.
 */
const endings = {
  "clearing the player": () => player.clearStateAndFiles(),
  "signing out": async () => {
    clearAccountData()
    await paths.clearTrackPlayer()
  }
}
test.each(Object.entries(endings))(
  "%s cancels a load and the commands queued behind it, and leaves nothing behind",
  async (_, end) => {
    await player.playQueue([await stored("tagged.mp3", mp3({ title: "T" })), ...queueOf("AB")], 0)
    // With three tracks queued, going back from the first leads to B, which has not been fetched
    // ahead.
    const { done } = await whileLoading(() => player.skipToPrevious())
    // Not awaited, because both commands are queued behind the load that is stuck.
    const waiting = [player.addToQueue(queueOf("C")), player.play()]
    await end()
    // Only now could the stuck download finish, so anything it still stored or played would show
    // up below. The promises must resolve too, since one rejection would fail the test.
    await reconnect()
    await Promise.all([done, ...waiting])
    expect([heard(), engine.playingTrack(), mmkvInstance.getAllKeys(), await localFiles()]).toEqual(["T", null, [], []])
  }
)

const jpeg = Buffer.from("ffd8ffe0", "hex")
const png = Buffer.from("89504e470d0a1a0a", "hex")
/**
 * A cover counts only if both its declared type and its bytes fit. "page.mp3" declares a PNG but
 * contains markup, and "script.mp3" declares an SVG, so neither gets one. A blank title, a wrong
 * extension or an empty file leads to the file name as the title.
 */
const samples: [name: string, content: Uint8Array, title: string, cover?: string][] = [
  ["a.mp3", mp3({ title: "Söng", cover: { mime: "image/jpeg", bytes: jpeg } }), "Söng", "jpeg"],
  ["broken cover.mp3", mp3({ title: "B", cover: { mime: "image/png", bytes: Buffer.from("?") } }), "B"],
  ["a.flac", flac({ title: "Lossless" }), "Lossless"],
  ["blank title.mp3", mp3({ title: "  " }), "blank title.mp3"],
  ["script.mp3", mp3({ title: "S", cover: { mime: "image/svg+xml", bytes: Buffer.from("<svg/>") } }), "S"],
  ["page.mp3", mp3({ title: "P", cover: { mime: "image/png", bytes: Buffer.from("<html/>") } }), "P"],
  ["wrong extension.flac", wav(), "wrong extension.flac"],
  ["empty.mp3", new Uint8Array(), "empty.mp3"]
]
test.each(samples)("%s gets a title, and a cover only if that is a bitmap", async (name, content, title, cover) => {
  const track = await stored(name, content)
  await player.playQueue([track], 0)
  const artwork = cover
    ? `file://${paths.trackPlayerPictures()}/${track.id}.${cover}`
    : assets.uri.images.audio_fallback()
  expect(engine.playingTrack()).toMatchObject({ title, artwork })
  // One file is the audio copy, and a cover adds the second.
  expect(await localFiles()).toHaveLength(cover ? 2 : 1)
})

test("a cover is found after the app's folder has moved, and damaged cached tags are read again", async () => {
  const track = await stored("moved.mp3", mp3({ title: "M", cover: { mime: "image/png", bytes: png } }))
  const key = getTrackMetadataKeyFromUUID(track.id)
  // The record is not valid JSON, so the title "M" can only come from reading the file's tags
  // again.
  mmkvInstance.set(key, "{")
  await player.playQueue([playlistFileToTrack(track.file, "p")], 0)
  // The title differs from the one in the file, so hearing "N" proves that the stored record was
  // used. Its path points to an old folder, and the expected artwork has the same file name in the
  // current one.
  mmkvInstance.set(key, JSON.stringify({ title: "N", picture: `/old/folder/${track.id}.png?type=image%2Fpng` }))
  // In a queue of one track, going back plays that track again.
  await player.skipToPrevious()
  expect(heard()).toBe("MN")
  expect(engine.playingTrack()?.artwork).toBe(`file://${paths.trackPlayerPictures()}/${track.id}.png`)
})

test("each track is downloaded and stored once, and copies far from the playing track are deleted", async () => {
  const before = await chunkRequests()
  await player.playQueue(queueOf("ABCDEFGHIJKLM"), 0)
  let queueWrites = 0
  onTestFinished(kv.subscribe(key => key === TRACK_PLAYER_QUEUE_KEY && queueWrites++))
  for (let step = 0; step < 12; step++) await player.skipToNext()
  const kept = (await localFiles()).map(({ name }) => name)
  // A is twelve places behind M and has been deleted, while B at eleven places is kept. Both sides
  // are sorted because the order of the listed files does not matter.
  expect(kept.sort()).toEqual(
    queueOf("BCDEFGHIJKLM")
      .map(({ id }) => id)
      .sort()
  )

  await player.skipToPrevious()
  // Thirteen chunk requests for thirteen tracks show that going back to L downloaded nothing
  // again.
  expect([(await chunkRequests()) - before, queueWrites]).toEqual([13, 13])
})

test("stored tracks of an unknown form are dropped", () => {
  const [track] = queueOf("A")
  // The entries are null, one without a file, one whose file is null and a complete track. Only
  // the last survives, and the bad ones do not discard it.
  mmkvInstance.set(TRACK_PLAYER_QUEUE_KEY, JSON.stringify([null, { id: "old" }, { ...track, file: null }, track]))
  // Valid JSON, but a string instead of a track, so it is read as null.
  mmkvInstance.set(TRACK_PLAYER_PLAYING_TRACK_KEY, '"old"')
  expect([player.getQueue(), readPlayingTrack()]).toEqual([[track], null])
})
