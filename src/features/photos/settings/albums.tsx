/*
 * Lists the device's albums with a toggle each, and stores the chosen ones in the camera upload
 * state. The album query and that state are merged into rows, so a toggle updates the list without
 * a new query. Each change schedules an upload pass, and focusing the screen starts one after a
 * delay.
 */
import { useMemo } from "react"
import { useFocusEffect } from "expo-router"
import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { t, translateMemoized } from "@/core/text/i18n"
import { Container } from "@/ui/container"
import { Toggle } from "@/ui/controls/toggle"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { List, type RowInfo } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { ListItem, TWO_LINE_ROW } from "@/ui/lists/listItem"
import { RequireInternet } from "@/ui/requireInternet"
import { foregroundCameraUpload, START_DELAY_MS } from "../cameraUploadService"
import { type CameraUploadState, useCameraUpload } from "../cameraUploadState"
import { type LocalAlbum, useLocalAlbumsQuery } from "../queries/localAlbums"

type AlbumRow = LocalAlbum & { subTitle: string }

/** Lets the user choose the albums that camera upload mirrors. */
export function Albums() {
  const query = useLocalAlbumsQuery()
  const [{ albums: chosen }] = useCameraUpload()
  // The choice is a dependency because a missing album stays listed only while it is chosen:
  // switching it off removes its row at once. Of a missing album and two listed ones with 40 and
  // 120 photos, the missing one comes first, then 120, then 40.
  const rows = useMemo(() => toRows(query.data ?? [], chosen), [query.data, chosen])
  // The callback is defined outside the component, so its identity is stable and re-renders do not
  // restart the timer.
  useFocusEffect(startPassSoon)
  return (
    <RequireInternet>
      <LargeTitleHeader title={translateMemoized("photos.settings.albums.title")} />
      <Container>
        <List
          variant="insets"
          sectionHeaderAsGap
          data={rows}
          keyExtractor={row => row.id}
          renderItem={info => <AlbumItem info={info} />}
          ListEmptyComponent={
            <ListEmpty
              queryStatus={query.status}
              itemCount={rows.length}
              texts={{
                error: translateMemoized("photos.settings.albums.list.error"),
                empty: translateMemoized("photos.settings.albums.list.empty")
              }}
              icons={{ error: { name: "wifi-alert" }, empty: { name: "image-multiple-outline" } }}
            />
          }
        />
      </Container>
    </RequireInternet>
  )
}

function AlbumItem({ info }: { info: RowInfo<AlbumRow> }) {
  const { id, title } = info.item
  const [{ albums }, setState] = useCameraUpload()

  // Works on the state passed to the updater rather than the rendered one, so quick changes to
  // several rows do not overwrite each other.
  function choose(chosen: boolean) {
    setState(state => {
      // Removing the album first keeps each id unique, even if it is switched on twice. The title
      // is stored along with the id, which leaves a name to show once the device no longer lists
      // the album.
      const others = state.albums.filter(album => album.id !== id)
      return { ...state, albums: chosen ? [...others, { id, title }] : others }
    })
    foregroundCameraUpload.schedule()
  }

  return (
    <ListItem
      {...info}
      {...TWO_LINE_ROW}
      // The rows form one card, like a group of the settings.
      className={twMerge(
        "mx-4 border-x border-t border-border/40 bg-card",
        info.index === 0 && "rounded-t-2xl",
        info.isLastInSection && "rounded-b-2xl border-b"
      )}
      rightView={
        <View testID={`photos.settings.albums.toggle.${title}`} className="px-4">
          <Toggle aria-label={title} value={albums.some(album => album.id === id)} onValueChange={choose} />
        </View>
      }
    />
  )
}

/** Returns the missing albums first, and then those with the most photos. A missing one can only be switched off. */
const toRows = (albums: LocalAlbum[], chosen: CameraUploadState["albums"]): AlbumRow[] =>
  albums
    .filter(({ id, isMissing }) => !isMissing || chosen.some(album => album.id === id))
    .map(album => ({
      ...album,
      subTitle: album.isMissing
        ? translateMemoized("photos.settings.albums.item.missing")
        : t("photos.settings.albums.item.subTitle", { count: album.assetCount })
    }))
    .sort((a, b) => Number(b.isMissing ?? false) - Number(a.isMissing ?? false) || b.assetCount - a.assetCount)

/**
 * Leaving the screen before START_DELAY_MS has passed cancels the start. A pass that has already
 * started is not affected by this cleanup.
 */
function startPassSoon(): () => void {
  const timer = setTimeout(() => foregroundCameraUpload.start(), START_DELAY_MS)
  return () => clearTimeout(timer)
}
