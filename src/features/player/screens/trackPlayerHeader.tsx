/*
 * Builds the header of both player screens, with a search bar and buttons that call the playlist
 * service. Whether a playlist is given decides the title, the buttons and which of two search
 * terms in the player store the bar writes to. The screens read their term from that store, so the
 * header does not have to hand it to them.
 */
import { useEffect } from "react"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { HeaderButton } from "@/ui/headers/headerButton"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import type { IconName } from "@/ui/icon"
import { useColorScheme } from "@/ui/useColorScheme"
import type { Playlist } from "../playlists/playlistSchema"
import { playlistsService } from "../playlists/playlistsService"
import { useTrackPlayerStore } from "../useTrackPlayerStore"

/** The header of one playlist or, without one, of the list of playlists. */
export function TrackPlayerHeader({ playlist }: { playlist?: Playlist }) {
  const { colors } = useColorScheme()
  // The two terms are separate, so searching within a playlist leaves the search of the list
  // behind it alone. If the setter changes, the effect below clears the term of the previous one.
  const setSearchTerm = useTrackPlayerStore(state =>
    playlist ? state.setPlaylistSearchTerm : state.setPlaylistsSearchTerm
  )
  // Clear the search term on unmount, or it would invisibly filter the next screen.
  useEffect(() => () => setSearchTerm(""), [setSearchTerm])

  // Gives all buttons the same error handling, because the actions return promises that nobody
  // awaits.
  const button = (icon: IconName, label: string, action: () => Promise<void>) => (
    <HeaderButton icon={icon} aria-label={label} onPress={() => void action().catch(showError)} />
  )
  // An empty playlist has no play button, but tracks can still be added to it.
  return (
    <LargeTitleHeader
      title={playlist?.name ?? translateMemoized("trackPlayer.header.title")}
      materialPreset="inline"
      backgroundColor={colors.card}
      searchBar={{ onChangeText: setSearchTerm, contentTransparent: true }}
      rightView={() =>
        playlist ? (
          <>
            {playlist.files.length > 0
              ? button("play-circle-outline", translateMemoized("trackPlayer.item.menu.play"), () =>
                  playlistsService.play(playlist)
                )
              : null}
            {button("plus", translateMemoized("trackPlayer.playlist.item.menu.addToPlaylist"), () =>
              playlistsService.addTracks(playlist)
            )}
          </>
        ) : (
          button("plus", translateMemoized("trackPlayer.prompts.createPlaylist.title"), () =>
            playlistsService.createPlaylist("trackPlayer")
          )
        )
      }
    />
  )
}
