import { assets } from "@/core/services/assets"
import type { PlaylistFile } from "../playlists/playlistSchema"
import type { TrackPlayerTrack } from "./storedState"
import { getCachedMetadata } from "./trackMetadata"

/** Builds the queue entry for a track of a playlist, with the tags that are known from an earlier play. */
export function playlistFileToTrack(file: PlaylistFile, playlist: string): TrackPlayerTrack {
  const metadata = getCachedMetadata(file.uuid)
  return {
    id: file.uuid,
    url: assets.uri.audio.silent(),
    title: metadata?.title ?? file.name,
    artist: metadata?.artist,
    album: metadata?.album,
    artwork: metadata?.picture ?? assets.uri.images.audio_fallback(),
    file,
    playlist
  }
}
