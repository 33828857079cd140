import { alerts, showError } from "@/core/prompts/alerts"
import { errorText } from "@/core/prompts/errorText"
import { assets } from "@/core/services/assets"
import { clearOnSignOut } from "@/core/storage/accountData"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { paths } from "@/core/storage/paths"
import { translateMemoized } from "@/core/text/i18n"
import { shuffleArray } from "@/core/utils/lists"
import { type AudioEngine, createAudioEngine } from "@/device/audioEngine"
import { files } from "@/device/files"
import { Semaphore } from "@/sdk/semaphore"
import { clearActiveStorage, ensureLocalCopy, isUnavailable } from "./playback/localCopies"
import { NextTrack } from "./playback/nextTrack"
import {
  indexInQueue,
  readQueue,
  type RepeatMode,
  TRACK_PLAYER_MMKV_PREFIX,
  TRACK_PLAYER_PLAYBACK_SPEED_KEY,
  TRACK_PLAYER_PLAYING_TRACK_KEY,
  TRACK_PLAYER_REPEAT_MODE_KEY,
  TRACK_PLAYER_TIMINGS_KEY,
  TRACK_PLAYER_VOLUME_KEY,
  type TrackPlayerTrack,
  writeQueue
} from "./playback/storedState"
import { findCover, parseAudioMetadata } from "./playback/trackMetadata"
import { useTrackPlayerStore } from "./useTrackPlayerStore"

export interface SetQueueOptions {
  queue: TrackPlayerTrack[]
  startingTrackIndex?: number
  /** Starts the track at `startingTrackIndex`, unless that is 0: the first track is started by `play`. */
  autoPlay?: boolean
  startingTrackStartTimeMs?: number
}

/**
 * Plays audio files of the drive from a queue that is kept in the key-value store.
 *
 * Nothing between the end of one track and the start of the next may wait for a timer: Android stops the app's timers
 * while the screen is off.
 */
export class TrackPlayer {
  /** Runs the controls one at a time, so each sees the outcome of the one before. It is not re-entrant. */
  private readonly controlsMutex = new Semaphore()
  private readonly loadFileForTrackMutex = new Semaphore()
  /** Aborting this controller cancels the running player command and all queued ones. */
  private pending = new AbortController()
  /**
   * The number of queued `stop` commands. While there are any, a loaded track must not start, because a phone's player
   * may process the stop before the start.
   */
  private queuedStops = 0
  /** Whether the user has paused the music, or another sound has. */
  private isSilenced = false
  /** What `play` starts with, because these tracks should be playing but could not be loaded. */
  private missed: TrackPlayerTrack[] = []
  /** The tracks that could not be decoded since the last one that played to its end. */
  private readonly damaged = new Set<string>()
  private readonly nextTrack = new NextTrack((track, signal) => this.fetchFile(track, signal, { maxRetries: 0 }))

  constructor(readonly engine: AudioEngine<TrackPlayerTrack>) {
    const handlers = {
      next: () => this.skipToNext(),
      previous: () => this.skipToPrevious(),
      ended: () => this.onTrackEnded(),
      failed: () => this.onTrackFailed()
    }
    engine.listen(event => void handlers[event]().catch(showError))
    engine.subscribe(() => this.nextTrack.retry(engine.status().position))
    clearOnSignOut(() => this.clearState())
  }

  getQueue(): TrackPlayerTrack[] {
    return readQueue()
  }

  getRepeatMode(): RepeatMode {
    const mode = mmkvInstance.getString(TRACK_PLAYER_REPEAT_MODE_KEY)
    return mode === "track" || mode === "queue" ? mode : "off"
  }

  /** The last entry counts as current while the engine plays a track that is no longer queued. */
  getCurrentTrackInQueue(): TrackPlayerTrack | null {
    return this.queueFromCurrent(0)[0] ?? null
  }

  play(): Promise<void> {
    return this.control(signal => this.startOrResume(signal))
  }

  pause(): Promise<void> {
    return this.control(() => this.silence())
  }

  togglePlay(): Promise<void> {
    return this.control(signal => (this.isPlaying() ? this.silence() : this.startOrResume(signal)))
  }

  /**
   * Silences the current track at once, for a video or another sound, and keeps its position. A track that is still
   * loading does not start.
   */
  stop(): Promise<void> {
    this.silence()
    this.queuedStops++
    return this.control(() => {
      this.queuedStops--
      this.silence()
    })
  }

  seek(seconds: number): Promise<void> {
    return this.control(() => this.isPlaying() && this.engine.seek(Math.round(seconds * 1000)))
  }

  /** Plays the next track. Does nothing at the end of the queue. */
  skipToNext(): Promise<void> {
    return this.control(signal => this.playFirstAvailable(this.queueFromCurrent(1), signal))
  }

  /** Plays the previous track, wrapping around from the first entry to the last. */
  skipToPrevious(): Promise<void> {
    return this.control(signal => this.playFirstAvailable(this.queueFromCurrent(0, { wrap: true }).reverse(), signal))
  }

  setRepeatMode(mode: RepeatMode): Promise<void> {
    return this.control(() => mmkvInstance.set(TRACK_PLAYER_REPEAT_MODE_KEY, mode))
  }

  setPlaybackSpeed(speed: number): Promise<void> {
    return this.control(() => this.engine.setSpeed(speed))
  }

  setVolume(volume: number): Promise<void> {
    return this.control(() => this.engine.setVolume(volume))
  }

  shuffle(): Promise<void> {
    return this.control(() => writeQueue(shuffleArray(readQueue())))
  }

  /** Replaces the queue and leaves the playing track alone, unless `autoPlay` starts another one. */
  setQueue({ queue, startingTrackIndex = 0, autoPlay, startingTrackStartTimeMs }: SetQueueOptions): Promise<void> {
    return this.control(async signal => {
      this.missed = []
      writeQueue(withPlaceholders(queue))
      if (!autoPlay || startingTrackIndex <= 0) return
      await this.playFirstAvailable(queue.slice(startingTrackIndex), signal, startingTrackStartTimeMs)
    })
  }

  addToQueue(tracks: TrackPlayerTrack[]): Promise<void> {
    return this.control(() => writeQueue([...readQueue(), ...withPlaceholders(tracks)]))
  }

  /** Clears the player, sets the queue and plays, all as one control. The last call decides what is heard. */
  playQueue(queue: TrackPlayerTrack[], startingTrackIndex: number): Promise<void> {
    this.cancelPending()
    return this.control(signal => {
      this.forgetPlayingTrack()
      writeQueue(withPlaceholders(queue))
      return this.playFirstAvailable(queue.slice(startingTrackIndex), signal)
    })
  }

  /** Ends playback, including a running load, and empties the queue. */
  clear(): Promise<void> {
    this.cancelPending()
    return this.control(() => {
      writeQueue([])
      this.forgetPlayingTrack()
    })
  }

  /** Like `clear`, but takes effect at once and also forgets the repeat mode and all cached tags. */
  clearState(): void {
    this.cancelPending()
    for (const key of mmkvInstance.getAllKeys()) {
      if (key.startsWith(TRACK_PLAYER_MMKV_PREFIX)) mmkvInstance.delete(key)
    }
    this.engine.clear()
  }

  /** Removes everything that the player keeps on this device. The playlists are in the drive and stay. */
  clearStateAndFiles(): Promise<void> {
    this.clearState()
    return this.loadFileForTrackMutex.hold(() => paths.clearTrackPlayer())
  }

  /** Stores a snapshot of the engine. It is not restored at the next start. */
  saveState(): void {
    const track = this.engine.playingTrack()
    const { position, duration, speed, volume } = this.engine.status()
    if (track) mmkvInstance.set(TRACK_PLAYER_PLAYING_TRACK_KEY, JSON.stringify(track))
    mmkvInstance.set(TRACK_PLAYER_PLAYBACK_SPEED_KEY, speed)
    mmkvInstance.set(TRACK_PLAYER_VOLUME_KEY, volume)
    mmkvInstance.set(TRACK_PLAYER_TIMINGS_KEY, JSON.stringify({ position, duration }))
  }

  private onTrackEnded(): Promise<void> {
    const ended = this.engine.playingTrack()
    return this.control(async signal => {
      // Do not advance if the track ended while one chosen by the user was loading, because that would skip their
      // choice.
      if (this.engine.playingTrack() !== ended) return
      this.damaged.clear()
      const isRepeated = this.getRepeatMode() === "track"
      await this.playFirstAvailable(isRepeated ? this.queueFromCurrent(0) : this.followingTracks(), signal)
    })
  }

  /** Skips a track that cannot be decoded. A queue of nothing but such tracks comes to an end, even if it repeats. */
  private onTrackFailed(): Promise<void> {
    const failed = this.engine.playingTrack()
    return this.control(async signal => {
      if (!failed || this.engine.playingTrack() !== failed) return
      this.damaged.add(failed.file.uuid)
      alerts.error(`${failed.file.name}: ${translateMemoized("errors.trackCannotBePlayed")}`)
      const others = this.followingTracks().filter(({ file }) => !this.damaged.has(file.uuid))
      if (this.isSilenced) this.missed = others
      else await this.playFirstAvailable(others, signal)
    })
  }

  /** Returns what the queue plays after the current track, unless that is repeated. */
  private followingTracks(): TrackPlayerTrack[] {
    return this.queueFromCurrent(1, { wrap: this.getRepeatMode() === "queue" })
  }

  /**
   * Queues a player command and runs it in order. A command that is cancelled, before or while it runs, resolves
   * without an error.
   */
  private control(action: (signal: AbortSignal) => unknown): Promise<void> {
    const { signal } = this.pending
    return this.controlsMutex.hold(async () => {
      try {
        if (signal.aborted) return
        await action(signal)
        this.nextTrack.fetch(this.getRepeatMode() === "track" ? [] : this.followingTracks())
      } catch (error) {
        if (!signal.aborted) throw error
      }
    })
  }

  private cancelPending(): void {
    this.pending.abort()
    this.pending = new AbortController()
    this.nextTrack.cancel()
    this.missed = []
    this.queuedStops = 0
  }

  /**
   * Resumes playback. Starts with the first entry if the engine has no track, as after a restart, or cannot resume the one
   * it has, as after a queue whose last track is damaged.
   */
  private async startOrResume(signal: AbortSignal): Promise<void> {
    this.isSilenced = false
    const hasFailed = this.engine.status().state === "error"
    if (this.missed.length > 0) await this.playFirstAvailable(this.missed, signal)
    else if (hasFailed || !this.getCurrentTrackInQueue()) await this.playFirstAvailable(this.playableQueue(), signal)
    else if (!this.isPlaying()) this.engine.resume()
  }

  /** Returns the queue without damaged tracks. If there are no others, trying them again at least says why. */
  private playableQueue(): TrackPlayerTrack[] {
    const queue = readQueue()
    const playable = queue.filter(({ file }) => !this.damaged.has(file.uuid))
    return playable.length > 0 ? playable : queue
  }

  /**
   * Returns the entries from the current one plus `offset` to the end of the queue. With `wrap`, the entries before them
   * follow. Returns nothing while the engine has no track.
   */
  private queueFromCurrent(offset: 0 | 1, { wrap = false } = {}): TrackPlayerTrack[] {
    const playing = this.engine.playingTrack()
    if (!playing) return []
    const queue = readQueue()
    const start = indexInQueue(queue, playing) + offset
    return wrap ? [...queue.slice(start), ...queue.slice(0, start)] : queue.slice(start)
  }

  /** Skips tracks that can never be loaded, with a notice. Other failures, such as a lost connection, skip nothing. */
  private async playFirstAvailable(tracks: TrackPlayerTrack[], signal: AbortSignal, startTimeMs?: number) {
    for (const [index, track] of tracks.entries()) {
      try {
        return await this.playTrack(track, signal, index === 0 ? startTimeMs : undefined)
      } catch (error) {
        if (signal.aborted) throw error
        if (!isUnavailable(error)) {
          if (!this.isActive() && this.engine.status().state !== "paused") this.missed = tracks.slice(index)
          throw error
        }
        alerts.error(`${track.file.name}: ${errorText(error)}`)
      }
    }
  }

  private async playTrack(track: TrackPlayerTrack, signal: AbortSignal, startTimeMs?: number): Promise<void> {
    const loaded = await this.loadFileForTrack(track, signal)
    if (signal.aborted) return
    writeQueue(readQueue().map(entry => (entry.file.uuid === loaded.file.uuid ? loaded : entry)))
    mmkvInstance.set(TRACK_PLAYER_PLAYING_TRACK_KEY, JSON.stringify(loaded))
    this.missed = []
    this.isSilenced = this.queuedStops > 0
    this.engine.play(loaded, { autoPlay: !this.isSilenced, startTimeMs })
  }

  /** Returns the path and the tags of a track, from its local copy if there is one. */
  private fetchFile({ file }: TrackPlayerTrack, signal: AbortSignal, retries?: { maxRetries: number }) {
    return this.loadFileForTrackMutex.hold(async () => {
      const path = await ensureLocalCopy(file, signal, retries)
      return { path, metadata: await parseAudioMetadata({ path, uuid: file.uuid }, signal) }
    })
  }

  /** Returns the entry with its local copy, tags and cover. */
  private async loadFileForTrack(track: TrackPlayerTrack, signal: AbortSignal): Promise<TrackPlayerTrack> {
    const { setLoadingTrack } = useTrackPlayerStore.getState()
    setLoadingTrack(track)
    try {
      this.nextTrack.cancel({ except: track })
      const { path, metadata } = await this.fetchFile(track, signal)
      // A failed cleanup of local copies must not stop the music. The next load tries again.
      await clearActiveStorage(readQueue(), this.engine.playingTrack(), track).catch(() => {})

      const fallback = assets.uri.images.audio_fallback()
      if (!fallback) throw new Error("Fallback picture URI is not available")
      const cover = findCover(metadata?.picture)
      return {
        ...track,
        url: files.url(path, track.file.mime),
        title: metadata?.title ?? track.title,
        artist: metadata?.artist ?? track.artist,
        album: metadata?.album ?? track.album,
        artwork: cover && (await files.exists(cover.path)) ? cover.uri : fallback
      }
    } finally {
      setLoadingTrack(null)
    }
  }

  private forgetPlayingTrack(): void {
    mmkvInstance.delete(TRACK_PLAYER_PLAYING_TRACK_KEY)
    this.engine.clear()
  }

  private silence(): void {
    this.isSilenced = true
    if (this.isActive()) this.engine.pause()
  }

  private isPlaying(): boolean {
    return this.engine.status().state === "playing"
  }

  private isActive(): boolean {
    return this.isPlaying() || this.engine.status().state === "loading"
  }
}

export const trackPlayer = new TrackPlayer(createAudioEngine())
export default trackPlayer

function withPlaceholders(tracks: TrackPlayerTrack[]): TrackPlayerTrack[] {
  const placeholders = { url: assets.uri.audio.silent(), artwork: assets.uri.images.audio_fallback() }
  return tracks.map(track => ({ ...track, ...placeholders }))
}
