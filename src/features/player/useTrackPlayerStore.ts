import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"

interface TrackPlayerStore {
  playlistsSearchTerm: string
  playlistSearchTerm: string
  /** True while a track is being downloaded and its tags are being read. */
  loadingTrack: boolean
  setPlaylistsSearchTerm: (update: Update<string>) => void
  setPlaylistSearchTerm: (update: Update<string>) => void
  setLoadingTrack: (update: Update<boolean>) => void
}

export const useTrackPlayerStore = createAccountStore<TrackPlayerStore>(set => ({
  playlistsSearchTerm: "",
  playlistSearchTerm: "",
  loadingTrack: false,
  setPlaylistsSearchTerm: update =>
    set(state => ({ playlistsSearchTerm: applyUpdate(update, state.playlistsSearchTerm) })),
  setPlaylistSearchTerm: update =>
    set(state => ({ playlistSearchTerm: applyUpdate(update, state.playlistSearchTerm) })),
  setLoadingTrack: update => set(state => ({ loadingTrack: applyUpdate(update, state.loadingTrack) }))
}))
