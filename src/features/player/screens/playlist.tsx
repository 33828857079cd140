/*
 * Shows one playlist as a searchable list whose rows can be dragged into a new order. The uuid in
 * the route picks the playlist from the shared query data, an unsaved order takes precedence over
 * its stored files, and the search term then filters what is shown. A drop sets the unsaved order
 * first and then lets the service save the move. When the save ends, the unsaved order is dropped
 * and the cached list shows through again.
 */
import { useCallback, useMemo, useState } from "react"
import { useLocalSearchParams } from "expo-router"
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { Container } from "@/ui/container"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ReorderableList, type ReorderableRowInfo } from "@/ui/lists/reorderableList"
import { RequireInternet } from "@/ui/requireInternet"
import { useDimensions } from "@/ui/useDimensions"
import { useToolbarHeight } from "../nowPlaying/useToolbarHeight"
import { getCachedMetadata } from "../playback/trackMetadata"
import { filterByName } from "../playlists/filterByName"
import type { CachedPlaylist, PlaylistFile } from "../playlists/playlistSchema"
import { playlistsService, withTrackMoved } from "../playlists/playlistsService"
import { usePlaylistsQuery } from "../queries/playlists"
import { useTrackPlayerStore } from "../useTrackPlayerStore"
import { PlaylistTrackItem } from "./playlistTrackItem"
import { usePlayerRowHeight } from "./rowParts"
import { TrackPlayerHeader } from "./trackPlayerHeader"

/** The tags that the rows show. */
function tagsOf({ uuid }: PlaylistFile) {
  // A track without cached metadata yields two undefined tags, which leaves its file name to
  // search by.
  const metadata = getCachedMetadata(uuid)
  return [metadata?.title, metadata?.artist]
}

/** The tracks of one playlist, which come from the cached list of all playlists. */
export function Playlist() {
  const { playlist: uuid } = useLocalSearchParams<{ playlist: string }>()
  const { data, status } = usePlaylistsQuery({ enabled: false })
  // Undefined until the list has loaded and after the playlist has been deleted. Both cases show
  // the empty view instead of the list.
  const playlist = data?.find(candidate => candidate.uuid === uuid)
  const searchTerm = useTrackPlayerStore(state => state.playlistSearchTerm)
  const { toolbarHeight, footerHeight } = useToolbarHeight()
  const { insets } = useDimensions()
  const rowHeight = usePlayerRowHeight()

  // Keeps a dropped row in its new place while the playlist is being saved.
  const [unsavedOrder, setUnsavedOrder] = useState<PlaylistFile[]>()
  const files = unsavedOrder ?? playlist?.files
  const rows = useMemo(() => filterByName(files ?? [], searchTerm, tagsOf), [files, searchTerm])

  // The callback changes with the playlist, so that rows act on its current state. The null branch
  // only satisfies the type, because the list is rendered only when there is a playlist.
  const renderItem = useCallback(
    ({ item, dragHandlers }: ReorderableRowInfo<PlaylistFile>) =>
      playlist ? <PlaylistTrackItem playlist={playlist} file={item} dragHandlers={dragHandlers} /> : null,
    [playlist]
  )
  const reorder = (current: CachedPlaylist, dragged: PlaylistFile, target: PlaylistFile) => {
    // Works on all files and not on the filtered rows. If a search shows only A and C of A, B, C,
    // D, dropping A on C gives B, C, A, D.
    setUnsavedOrder(withTrackMoved(current.files, dragged, target))
    // The service repeats the move on the playlist as it is stored by then, and updates the cached
    // list before its promise resolves, so the row does not jump back in between. After a failure
    // the row returns to its stored place.
    void playlistsService
      .moveTrack(current, dragged, target)
      .catch(showError)
      .finally(() => setUnsavedOrder(undefined))
  }
  // Once there is data, the empty view gets "success" as its status, so a later failed fetch does
  // not replace the empty text with the error text.
  return (
    <RequireInternet>
      <TrackPlayerHeader playlist={playlist} />
      <Container>
        {playlist && rows.length > 0 ? (
          <ReorderableList
            testID="trackPlayer.tracks"
            data={rows}
            rowHeight={rowHeight}
            keyExtractor={file => file.uuid}
            renderItem={renderItem}
            onReorder={(dragged, target) => reorder(playlist, dragged, target)}
            bottomInset={toolbarHeight + insets.bottom}
            footerHeight={footerHeight}
          />
        ) : (
          <View className="flex-1" style={{ paddingBottom: toolbarHeight }}>
            <ListEmpty
              queryStatus={data ? "success" : status}
              texts={{
                error: translateMemoized("trackPlayer.playlist.list.error"),
                empty: translateMemoized("trackPlayer.playlist.list.empty")
              }}
              icons={{ error: { name: "wifi-alert" }, empty: { name: "music-note" } }}
            />
          </View>
        )}
      </Container>
    </RequireInternet>
  )
}
