import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { CachedPlaylist } from "../playlists/playlistSchema"

interface SelectTrackPlayerPlaylistsState {
  /** The selected playlists, in the order in which they were selected. */
  selectedPlaylists: CachedPlaylist[]
  setSelectedPlaylists: (update: Update<CachedPlaylist[]>) => void
}

/** The selection that the picker's rows and its toolbar share. */
export const useSelectTrackPlayerPlaylistsStore = createAccountStore<SelectTrackPlayerPlaylistsState>(set => ({
  selectedPlaylists: [],
  setSelectedPlaylists: update =>
    set(({ selectedPlaylists }) => ({ selectedPlaylists: applyUpdate(update, selectedPlaylists) }))
}))
