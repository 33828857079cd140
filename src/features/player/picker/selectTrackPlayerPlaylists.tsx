/*
 * Lets the user choose playlists on a screen and sends the choice over the event bus, marked with
 * the `id` from the route so that the waiting request can recognise it. The rows and the toolbar
 * meet in a shared store, which holds the selection while the screen is open. The buttons answer
 * first and then close, and unmounting answers once more with a cancellation, so one request can
 * get two responses and the first must count.
 */
import { useEffect, useState } from "react"
import { useLocalSearchParams } from "expo-router"
import { eventBus } from "@/core/eventBus"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { Container } from "@/ui/container"
import { Button } from "@/ui/controls/button"
import { Toolbar, ToolbarCTA, ToolbarIcon } from "@/ui/controls/toolbar"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { RequireInternet } from "@/ui/requireInternet"
import { Text } from "@/ui/text"
import { useClosePicker } from "@/ui/useClosePicker"
import { useColorScheme } from "@/ui/useColorScheme"
import type { CachedPlaylist } from "../playlists/playlistSchema"
import { playlistsService } from "../playlists/playlistsService"
import { PlaylistsList } from "../screens/playlistsList"
import { useSelectTrackPlayerPlaylistsStore } from "./useSelectTrackPlayerPlaylistsStore"

/** The picker in which the user chooses one or more playlists. */
export function SelectTrackPlayerPlaylists() {
  const { colors } = useColorScheme()
  const { id, max: maxText = "" } = useLocalSearchParams<{ id?: string; max?: string }>()
  // Route parameters are text: "3" gives 3, while a missing value, "abc" or "0" gives 1, because
  // NaN and 0 are both falsy.
  const max = parseInt(maxText) || 1
  const [searchTerm, setSearchTerm] = useState("")
  const { selectedPlaylists, setSelectedPlaylists } = useSelectTrackPlayerPlaylistsStore()
  const { hasCaller, close } = useClosePicker()

  // Report a cancellation on unmount, so that the caller never waits forever. It is ignored after an earlier response.
  useEffect(
    () => () => {
      // The store outlives this screen, so without this line the next picker would open with the
      // old selection. The cleanup also runs when `id` changes, and then cancels the former
      // request, whose `id` it still holds.
      setSelectedPlaylists([])
      answer(id)
    },
    [id, setSelectedPlaylists]
  )
  // The answer has to go out before `close`, because the unmount that follows sends a
  // cancellation, which would otherwise arrive first. Called without playlists, this is itself a
  // cancellation. An empty array would count as a choice, which `canSubmit` prevents.
  const finish = (playlists?: CachedPlaylist[]) => {
    answer(id, playlists)
    close()
  }
  return (
    <RequireInternet leave={close}>
      <LargeTitleHeader
        title={translateMemoized(
          `selectTrackPlayerPlaylists.header.${max === 1 ? "selectPlaylist" : "selectPlaylists"}`
        )}
        materialPreset="inline"
        backVisible={false}
        backgroundColor={colors.card}
        searchBar={{ onChangeText: setSearchTerm, contentTransparent: true }}
        rightView={() => (
          <Button variant="plain" size="small" className="-mx-4 -my-1" onPress={() => finish()}>
            <Text>{translateMemoized("selectTrackPlayerPlaylists.header.cancel")}</Text>
          </Button>
        )}
      />
      <Container>
        <PlaylistsList searchTerm={searchTerm} fromSelect={{ max }} />
      </Container>
      <SelectTrackPlayerPlaylistsToolbar
        canSubmit={hasCaller && id !== undefined && selectedPlaylists.length > 0}
        onSubmit={() => finish(selectedPlaylists)}
      />
    </RequireInternet>
  )
}

const SelectTrackPlayerPlaylistsToolbar = ({ canSubmit, onSubmit }: { canSubmit: boolean; onSubmit: () => void }) => (
  <Toolbar
    leftView={
      <ToolbarIcon
        icon={{ name: "plus" }}
        aria-label={translateMemoized("selectTrackPlayerPlaylists.prompts.createPlaylist.title")}
        onPress={() => void playlistsService.createPlaylist("selectTrackPlayerPlaylists").catch(showError)}
      />
    }
    rightView={
      <ToolbarCTA
        icon={{ name: "check" }}
        aria-label={translateMemoized("selectTrackPlayerPlaylists.header.done")}
        disabled={!canSubmit}
        onPress={onSubmit}
      />
    }
  />
)

/**
 * "none" replaces the `id` that a route may lack. Only cancellations carry it, since submitting
 * stays disabled without an `id`.
 */
const answer = (id = "none", playlists?: CachedPlaylist[]): void =>
  eventBus.emit("selectTrackPlayerPlaylists", {
    type: "response",
    data: playlists ? { id, cancelled: false, playlists } : { id, cancelled: true }
  })
