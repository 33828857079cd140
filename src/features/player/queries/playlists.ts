/*
 * Holds the list of all playlists in one query, which the screens read through a hook and the
 * playlist service reads, patches and refetches through plain functions.
 */
import { createQueryModule } from "@/core/query/createQueryModule"
import { readPlaylists } from "../playlists/playlistFiles"
import type { CachedPlaylist } from "../playlists/playlistSchema"

export const {
  BASE_QUERY_KEY,
  useData: usePlaylistsQuery,
  update: playlistsQueryUpdate,
  refetch: playlistsQueryRefetch,
  get: playlistsQueryGet
} = createQueryModule({
  name: "usePlaylistsQuery",
  // Referring to `playlistsQueryGet` inside its own declaration works because the arrow function
  // reads it only when a fetch runs.
  fetch: (): Promise<CachedPlaylist[]> => readPlaylists(playlistsQueryGet()),
  empty: []
})
