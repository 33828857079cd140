/*
 * Shows the list of all playlists under a header with a search bar. The header writes the search
 * term to the player store and this screen passes it on to the list, together with the toolbar's
 * height, so that the toolbar does not cover the end of the list.
 */
import { Container } from "@/ui/container"
import { RequireInternet } from "@/ui/requireInternet"
import { useToolbarHeight } from "../nowPlaying/useToolbarHeight"
import { useTrackPlayerStore } from "../useTrackPlayerStore"
import { PlaylistsList } from "./playlistsList"
import { TrackPlayerHeader } from "./trackPlayerHeader"

/** All playlists of the account. */
export function TrackPlayerScreen() {
  const searchTerm = useTrackPlayerStore(state => state.playlistsSearchTerm)
  const { toolbarHeight, footerHeight } = useToolbarHeight()
  return (
    <RequireInternet>
      <TrackPlayerHeader />
      <Container>
        <PlaylistsList searchTerm={searchTerm} bottomInset={toolbarHeight} footerHeight={footerHeight} />
      </Container>
    </RequireInternet>
  )
}
