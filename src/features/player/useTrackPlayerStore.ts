/*
 * Holds the player state that is not in the engine or the stored queue: two search texts and the
 * track being loaded. The setters resolve their argument against the current value inside `set`.
 */
import { createAccountStore } from "@/core/storage/accountData"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { TrackPlayerTrack } from "./playback/storedState"

interface TrackPlayerStore {
  /**
   * Independent of `playlistSearchTerm`, though one letter apart. Both are strings, so the
   * compiler does not notice a mix-up.
   */
  playlistsSearchTerm: string
  playlistSearchTerm: string
  /** The track that is being downloaded and whose tags are being read before it plays. */
  loadingTrack: TrackPlayerTrack | null
  setPlaylistsSearchTerm: (update: Update<string>) => void
  setPlaylistSearchTerm: (update: Update<string>) => void
  setLoadingTrack: (update: Update<TrackPlayerTrack | null>) => void
}

export const useTrackPlayerStore = createAccountStore<TrackPlayerStore>(set => ({
  playlistsSearchTerm: "",
  playlistSearchTerm: "",
  loadingTrack: null,
  setPlaylistsSearchTerm: update =>
    set(state => ({ playlistsSearchTerm: applyUpdate(update, state.playlistsSearchTerm) })),
  setPlaylistSearchTerm: update =>
    set(state => ({ playlistSearchTerm: applyUpdate(update, state.playlistSearchTerm) })),
  // `TrackPlayer` sets the track before a load and null in a `finally`, so a failed or cancelled
  // load also ends the loading display.
  setLoadingTrack: update => set(state => ({ loadingTrack: applyUpdate(update, state.loadingTrack) }))
}))
