import { createQueryModule } from "@/core/query/createQueryModule"
import { readPlaylists } from "../playlists/playlistFiles"

export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: usePlaylistsQuery,
  update: playlistsQueryUpdate,
  refetch: playlistsQueryRefetch,
  get: playlistsQueryGet
} = createQueryModule({ name: "usePlaylistsQuery", fetch: () => readPlaylists(), empty: [] })
