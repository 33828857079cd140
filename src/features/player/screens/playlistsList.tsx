/*
 * Lists the playlists for both the player's main screen and the playlist picker. The query's data
 * is filtered by the search term, sorted and turned into rows with finished texts, and each row is
 * then rendered as a playlist item. `fromSelect` switches the texts, the kind of row and the
 * footer with the count, while pulling the list down refetches the query.
 */
import { useMemo } from "react"
import { t, translateMemoized } from "@/core/text/i18n"
import { formatMessageDate } from "@/core/utils/times"
import { List } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListFooter } from "@/ui/lists/listFooter"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import { filterByName } from "../playlists/filterByName"
import { usePlaylistsQuery } from "../queries/playlists"
import { PlaylistItem, type PlaylistRow } from "./playlistItem"
import { usePlayerRowHeight } from "./rowParts"

interface PlaylistsListProps {
  searchTerm: string
  /** Set by the playlist picker, in which pressing a row selects it instead of opening it. */
  fromSelect?: { max: number }
  /** The height of a bar that covers the bottom of the list. */
  bottomInset?: number
  /** The space below the last row. */
  footerHeight?: number
}

/** The playlists that match the search, the most recently changed first. */
export function PlaylistsList({ searchTerm, fromSelect, bottomInset = 0, footerHeight = 0 }: PlaylistsListProps) {
  // The first part of the translation keys, as in `trackPlayer.list.empty`, which gives the picker
  // its own wording.
  const texts = fromSelect ? "selectTrackPlayerPlaylists" : "trackPlayer"
  const { data, status, refetch } = usePlaylistsQuery()
  // Given to the list as the fixed height of every row, so it has to match what a row really takes
  // up at the current text size.
  const rowHeight = usePlayerRowHeight()
  const refreshControl = useRefreshControl(refetch)
  // A playlist updated at 200 comes before one updated at 100, because the comparison gives a
  // negative number for it.
  const rows = useMemo(
    () =>
      filterByName(data ?? [], searchTerm)
        .sort((a, b) => b.updated - a.updated)
        .map((playlist): PlaylistRow => {
          const details = { count: playlist.files.length, date: formatMessageDate(playlist.updated) }
          return { id: playlist.uuid, title: playlist.name, subTitle: t(`${texts}.item.subTitle`, details), playlist }
        }),
    [data, searchTerm, texts]
  )
  // The bottom padding depends on the content. With rows it is the space after the last one, and
  // without rows it is the height of the covering bar, which keeps the empty message clear of it.
  // Data from an earlier fetch counts as success, so the error text appears only if nothing has
  // been loaded.
  return (
    <List
      data={rows}
      keyExtractor={row => row.id}
      getFixedItemSize={() => rowHeight}
      renderItem={info => <PlaylistItem info={info} fromSelect={fromSelect} />}
      keyboardShouldPersistTaps="handled"
      scrollIndicatorInsets={{ bottom: bottomInset }}
      contentContainerStyle={{ paddingBottom: rows.length > 0 ? footerHeight : bottomInset }}
      refreshControl={refreshControl}
      ListEmptyComponent={
        <ListEmpty
          queryStatus={data ? "success" : status}
          texts={{ error: translateMemoized(`${texts}.list.error`), empty: translateMemoized(`${texts}.list.empty`) }}
          icons={{ error: { name: "wifi-alert" }, empty: { name: "playlist-music" } }}
        />
      }
      ListFooterComponent={
        fromSelect && rows.length > 0 ? (
          <ListFooter text={t("selectTrackPlayerPlaylists.list.footer", { count: rows.length })} />
        ) : undefined
      }
    />
  )
}
