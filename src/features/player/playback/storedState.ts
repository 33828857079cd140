import * as v from "valibot"
import { mmkvInstance } from "@/core/storage/mmkvInstance"
import { PlaylistFileSchema } from "../playlists/playlistSchema"

export const TRACK_PLAYER_MMKV_PREFIX = "trackPlayerState:v2:"
export const TRACK_PLAYER_QUEUE_KEY = `${TRACK_PLAYER_MMKV_PREFIX}Queue`
export const TRACK_PLAYER_PLAYING_TRACK_KEY = `${TRACK_PLAYER_MMKV_PREFIX}PlayingTrack`
export const TRACK_PLAYER_TIMINGS_KEY = `${TRACK_PLAYER_MMKV_PREFIX}Timings`
export const TRACK_PLAYER_REPEAT_MODE_KEY = `${TRACK_PLAYER_MMKV_PREFIX}RepeatMode`
export const TRACK_PLAYER_PLAYBACK_SPEED_KEY = `${TRACK_PLAYER_MMKV_PREFIX}PlaybackSpeed`
export const TRACK_PLAYER_VOLUME_KEY = `${TRACK_PLAYER_MMKV_PREFIX}Volume`

export type RepeatMode = "off" | "track" | "queue"

const TrackSchema = v.object({
  /** The uuid of the drive file. */
  id: v.string(),
  url: v.string(),
  title: v.string(),
  artist: v.optional(v.string()),
  album: v.optional(v.string()),
  artwork: v.string(),
  file: PlaylistFileSchema,
  /** The uuid of the playlist that the entry was taken from. */
  playlist: v.string()
})

/** One entry of the queue. Its `url` and `artwork` are placeholders until the track has been loaded. */
export type TrackPlayerTrack = v.InferOutput<typeof TrackSchema>

// Entries that another version of the app has stored in another form are dropped: every screen shows the player, so they
// would break the start.
const isTrack = (entry: unknown): entry is TrackPlayerTrack => v.is(TrackSchema, entry)

export function readQueue(): TrackPlayerTrack[] {
  const queue = mmkvInstance.getRecord(TRACK_PLAYER_QUEUE_KEY)
  return Array.isArray(queue) ? queue.filter(isTrack) : []
}

export const writeQueue = (queue: TrackPlayerTrack[]): void =>
  mmkvInstance.set(TRACK_PLAYER_QUEUE_KEY, JSON.stringify(queue))

export function readPlayingTrack(): TrackPlayerTrack | null {
  const track = mmkvInstance.getRecord(TRACK_PLAYER_PLAYING_TRACK_KEY)
  return isTrack(track) ? track : null
}

/** Returns -1 without a track or when it is not queued. A file that is queued twice counts at its first position. */
export const indexInQueue = (queue: TrackPlayerTrack[], track: TrackPlayerTrack | null): number =>
  queue.findIndex(({ file }) => file.uuid === track?.file.uuid)
