import * as v from "valibot"
import { CannotOpenError } from "@/sdk/crypto/cannotOpenError"

/** A track of a playlist: everything that is needed to download its drive file. */
export const PlaylistFileSchema = v.looseObject({
  uuid: v.string(),
  name: v.string(),
  mime: v.string(),
  size: v.number(),
  bucket: v.string(),
  key: v.string(),
  version: v.number(),
  chunks: v.number(),
  region: v.string(),
  /** The uuid of the playlist that holds this entry. */
  playlist: v.string()
})

/** The content of a playlist file. Unknown keys are kept, so that saving does not drop what another client has added. */
export const PlaylistSchema = v.looseObject({
  name: v.string(),
  uuid: v.string(),
  created: v.number(),
  updated: v.number(),
  files: v.array(PlaylistFileSchema)
})

export type PlaylistFile = v.InferOutput<typeof PlaylistFileSchema>
export type Playlist = v.InferOutput<typeof PlaylistSchema>

export interface CachedPlaylist extends Playlist {
  /** The uuid of the drive file that holds the playlist. It changes with every save. */
  fileUUID: string
}

const StoredPlaylistSchema = v.pipe(v.string(), v.parseJson(), PlaylistSchema)

export function parsePlaylist(text: string): Playlist {
  const result = v.safeParse(StoredPlaylistSchema, text)
  if (!result.success) throw new CannotOpenError()
  return result.output
}
