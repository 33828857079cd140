import { eventBus } from "@/core/eventBus"
import { askPicker, type PickerMessage } from "@/core/prompts/askPicker"
import type { CachedPlaylist } from "../playlists/playlistSchema"

declare module "@/core/eventBus" {
  interface AppEvents {
    selectTrackPlayerPlaylists: PickerMessage<SelectTrackPlayerPlaylistsRequest, SelectTrackPlayerPlaylistsResponse>
  }
}

export interface SelectTrackPlayerPlaylistsRequest {
  id: string
  /** The maximum number of playlists to select. Defaults to 1. */
  max?: number
}

export type SelectTrackPlayerPlaylistsResponse = { id: string } & (
  | { cancelled: true }
  /** The playlists are in the order in which they were selected. */
  | { cancelled: false; playlists: CachedPlaylist[] }
)

export class TrackPlayerService {
  /** Opens the playlist picker. Never rejects. */
  selectTrackPlayerPlaylists(
    request: Omit<SelectTrackPlayerPlaylistsRequest, "id">
  ): Promise<SelectTrackPlayerPlaylistsResponse> {
    return askPicker(
      listener => eventBus.subscribe("selectTrackPlayerPlaylists", listener),
      id => eventBus.emit("selectTrackPlayerPlaylists", { type: "request", data: { ...request, id } })
    )
  }
}

export const trackPlayerService = new TrackPlayerService()
export default trackPlayerService
