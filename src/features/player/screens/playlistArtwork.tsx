/*
 * Draws a playlist's square tile from covers whose metadata is already cached, either as a grid of
 * two by two or as a single placeholder if none is known. The id of the playing track, as long as
 * it plays from this playlist, both makes the tile look for covers again and turns on the
 * highlight.
 */
import { useMemo } from "react"
import { View } from "react-native"
import { Cover } from "../cover"
import { findCover, getCachedMetadata } from "../playback/trackMetadata"
import type { Playlist, PlaylistFile } from "../playlists/playlistSchema"
import { useTrackPlayerState } from "../useTrackPlayerState"

export const IMAGE_SIZE = 42
/**
 * The grid always has four cells. With two covers, cells 2 and 3 get an undefined `uri`.
 */
const CELLS = [0, 1, 2, 3]

/** A tile of the first four known covers of a playlist. */
export function PlaylistArtwork({ playlist, canHighlight }: { playlist: Playlist; canHighlight: boolean }) {
  const playing = useTrackPlayerState(({ playingTrack }) =>
    playingTrack?.playlist === playlist.uuid ? playingTrack.id : undefined
  )
  // eslint-disable-next-line react-hooks/exhaustive-deps -- Playing a track can reveal another cover.
  const covers = useMemo(() => firstCovers(playlist.files), [playlist.files, playing])
  return (
    <View className="flex-row flex-wrap overflow-hidden rounded-md" style={{ width: IMAGE_SIZE, height: IMAGE_SIZE }}>
      {covers.length === 0 ? (
        <Cover size={IMAGE_SIZE} iconSize={IMAGE_SIZE / 2} />
      ) : (
        CELLS.map(cell => (
          <Cover key={cell} uri={covers[cell]} size={IMAGE_SIZE / 2} iconSize={12} className="rounded-none" />
        ))
      )}
      {canHighlight && playing ? <View className="absolute inset-0 rounded-md border border-primary" /> : null}
    </View>
  )
}

/**
 * Collects covers in playlist order and skips tracks without one. It stops at the fourth, so a
 * long playlist is not searched to its end.
 */
function firstCovers(files: PlaylistFile[]): string[] {
  const covers: string[] = []
  for (const { uuid } of files) {
    const cover = findCover(getCachedMetadata(uuid)?.picture)
    if (cover) covers.push(cover.uri)
    if (covers.length === CELLS.length) break
  }
  return covers
}
