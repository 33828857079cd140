declare module "@/core/eventBus" {
  interface AppEvents {
    selectTrackPlayerPlaylists:
      | { type: "request"; data: SelectTrackPlayerPlaylistsRequest }
      | { type: "response"; data: { id: string; cancelled: boolean } }
  }
}

export interface SelectTrackPlayerPlaylistsRequest {
  id: string
  /** 1, unless it says otherwise. */
  max?: number
  /** Where the user came from. */
  dismissHref?: string
}
