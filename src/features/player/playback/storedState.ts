import { mmkvInstance } from "@/core/storage/mmkvInstance"
import type { PlaylistFile } from "../playlists/playlistSchema"

export const TRACK_PLAYER_MMKV_PREFIX = "trackPlayerState:v2:"
export const TRACK_PLAYER_QUEUE_KEY = `${TRACK_PLAYER_MMKV_PREFIX}Queue`
export const TRACK_PLAYER_PLAYING_TRACK_KEY = `${TRACK_PLAYER_MMKV_PREFIX}PlayingTrack`
export const TRACK_PLAYER_TIMINGS_KEY = `${TRACK_PLAYER_MMKV_PREFIX}Timings`
export const TRACK_PLAYER_REPEAT_MODE_KEY = `${TRACK_PLAYER_MMKV_PREFIX}RepeatMode`
export const TRACK_PLAYER_PLAYBACK_SPEED_KEY = `${TRACK_PLAYER_MMKV_PREFIX}PlaybackSpeed`
export const TRACK_PLAYER_VOLUME_KEY = `${TRACK_PLAYER_MMKV_PREFIX}Volume`

export type RepeatMode = "off" | "track" | "queue"

/** One entry of the queue. Its `url` and `artwork` are placeholders until the track has been loaded. */
export interface TrackPlayerTrack {
  /** The uuid of the drive file. */
  id: string
  url: string
  title: string
  artist?: string
  album?: string
  artwork: string
  file: PlaylistFile
  /** The uuid of the playlist that the entry was taken from. */
  playlist: string
}

export function readQueue(): TrackPlayerTrack[] {
  const queue = mmkvInstance.getRecord<TrackPlayerTrack[]>(TRACK_PLAYER_QUEUE_KEY)
  return Array.isArray(queue) ? queue : []
}

export const writeQueue = (queue: TrackPlayerTrack[]): void =>
  mmkvInstance.set(TRACK_PLAYER_QUEUE_KEY, JSON.stringify(queue))

export const readPlayingTrack = (): TrackPlayerTrack | null =>
  mmkvInstance.getRecord<TrackPlayerTrack>(TRACK_PLAYER_PLAYING_TRACK_KEY) ?? null

/** Returns -1 without a track or when it is not queued. A file that is queued twice counts at its first position. */
export const indexInQueue = (queue: TrackPlayerTrack[], track: TrackPlayerTrack | null): number =>
  queue.findIndex(({ file }) => file.uuid === track?.file.uuid)
