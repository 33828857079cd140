/*
 * Renders a playlist as a row, either for browsing or for the picker. When browsing, a tap opens
 * the playlist, while a long press or the ellipsis button opens a sheet whose actions call the
 * playlist service. In the picker, a tap, a long press and the checkbox all toggle the playlist in
 * the shared selection store, up to a maximum.
 */
import { router } from "expo-router"
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { hideSearchBarWithDelay } from "@/core/utils/hideSearchBarWithDelay"
import { isSelected, toggled } from "@/core/utils/selection"
import { Checkbox } from "@/ui/controls/checkbox"
import type { RowInfo } from "@/ui/lists/list"
import { ListItem } from "@/ui/lists/listItem"
import { ignoreClickAfterLongPress } from "@/ui/menus/menu"
import { useSelectTrackPlayerPlaylistsStore } from "../picker/useSelectTrackPlayerPlaylistsStore"
import type { CachedPlaylist } from "../playlists/playlistSchema"
import { playlistsService } from "../playlists/playlistsService"
import { PlaylistArtwork } from "./playlistArtwork"
import { ActionsButton, ROW_LAYOUT, showActions } from "./rowParts"

/**
 * The texts are computed by the list beforehand. The playlist itself travels along for the
 * artwork, the actions and the selection.
 */
export interface PlaylistRow {
  id: string
  title: string
  subTitle: string
  playlist: CachedPlaylist
}

/** The row of a playlist. In the picker it has a checkbox instead of its actions. */
export function PlaylistItem({ info, fromSelect }: { info: RowInfo<PlaylistRow>; fromSelect?: { max: number } }) {
  // The picker row is a component of its own, so that ordinary rows do not subscribe to the
  // selection store.
  if (fromSelect) return <SelectableItem info={info} max={fromSelect.max} />

  const { playlist } = info.item
  const showMenu = () => void showPlaylistActions(playlist).catch(showError)
  return (
    <ListItem
      {...info}
      {...ROW_LAYOUT}
      testID={`trackPlayer.playlist.${playlist.name}`}
      onPress={() => void open(playlist)}
      onLongPress={() => {
        ignoreClickAfterLongPress()
        showMenu()
      }}
      leftView={
        <View className="justify-center px-4">
          <PlaylistArtwork playlist={playlist} canHighlight />
        </View>
      }
      rightView={<ActionsButton name={playlist.name} onPress={showMenu} />}
    />
  )
}

function SelectableItem({ info, max }: { info: RowInfo<PlaylistRow>; max: number }) {
  const { playlist } = info.item
  const { selectedPlaylists, setSelectedPlaylists } = useSelectTrackPlayerPlaylistsStore()
  const checked = isSelected(selectedPlaylists, playlist)
  // A checked row stays enabled at the limit, or it could not be deselected. With a `max` of 1 and
  // one playlist selected, all other rows are disabled.
  const disabled = !checked && selectedPlaylists.length >= max
  // The updater receives the store's selection at the time of the press, not the one that this
  // render saw.
  const toggle = () => setSelectedPlaylists(selected => toggled(selected, playlist))
  return (
    <ListItem
      {...info}
      {...ROW_LAYOUT}
      disabled={disabled}
      onPress={toggle}
      onLongPress={toggle}
      leftView={
        <View className="flex-row items-center gap-4 px-4">
          <Checkbox checked={checked} disabled={disabled} onPress={toggle} aria-label={playlist.name} />
          <PlaylistArtwork playlist={playlist} canHighlight={false} />
        </View>
      }
    />
  )
}

async function open({ uuid }: CachedPlaylist): Promise<void> {
  await hideSearchBarWithDelay(true)
  // Unlike `push`, `navigate` opens the playlist only once after a double tap.
  router.navigate({ pathname: "/trackPlayer/[playlist]", params: { playlist: uuid } })
}

/**
 * Each `run` returns the service's promise, so a failure travels through `showActions` to the
 * caller, which shows it.
 */
const showPlaylistActions = (playlist: CachedPlaylist) =>
  showActions(playlist.name, translateMemoized("trackPlayer.item.menu.cancel"), [
    {
      title: translateMemoized("trackPlayer.item.menu.play"),
      icon: "play",
      // Without a track, the service finds no index and falls back to 0, the start of the
      // playlist.
      run: () => playlistsService.play(playlist)
    },
    {
      title: translateMemoized("trackPlayer.item.menu.addToQueue"),
      icon: "playlist-play",
      run: () => playlistsService.addToQueue(playlist)
    },
    {
      title: translateMemoized("trackPlayer.item.menu.delete"),
      icon: "trash-can-outline",
      destructive: true,
      // The service asks for confirmation itself, so the menu does not have to.
      run: () => playlistsService.deletePlaylist(playlist)
    }
  ])
