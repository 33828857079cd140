/*
 * Parses an audio file as a stream with music-metadata, leaving out the duration and the search
 * for further headers after the audio, and maps the common tags to `Tags`.
 */
import { parseWebStream } from "music-metadata"
import { files } from "./files"

export interface Tags {
  title?: string
  artist?: string
  albumArtist?: string
  album?: string
  year?: number
  track?: number
  artwork?: Uint8Array
}

/** Reads the metadata tags of a local audio file. */
export async function readTags(path: string): Promise<Tags> {
  const size = (await files.size(path)) ?? undefined
  const { common } = await parseWebStream(
    files.stream(path),
    { path, size },
    { duration: false, skipPostHeaders: true }
  )
  // Only the first picture is used. Without pictures, `artwork` is undefined.
  const [cover] = common.picture ?? []
  return {
    title: common.title,
    artist: common.artist,
    albumArtist: common.albumartist,
    album: common.album,
    year: common.year,
    track: common.track.no ?? undefined,
    artwork: cover?.data
  }
}
