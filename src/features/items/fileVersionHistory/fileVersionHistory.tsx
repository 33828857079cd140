/*
 * Lists the stored versions of the file named by the route, or redirects to the home screen if
 * there is none. The versions are queried by the file's UUID and turned into rows that carry both
 * the file and the version, because the buttons in a row need the two together.
 */
import { useMemo } from "react"
import { Redirect } from "expo-router"
import { translateMemoized } from "@/core/text/i18n"
import { simpleDate } from "@/core/text/simpleDate"
import { Container } from "@/ui/container"
import { List } from "@/ui/lists/list"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { RequireInternet } from "@/ui/requireInternet"
import type { DriveFile } from "@/worker/records"
import { ItemHeader } from "../itemHeader"
import { useDriveFileParam } from "../useItemParam"
import { FileVersionItem, type FileVersionRow } from "./fileVersionItem"
import { useFileVersionsQuery } from "./fileVersions"

/** The stored versions of one file, newest first. */
export function FileVersionHistory() {
  const item = useDriveFileParam()
  if (!item) return <Redirect href="/(app)/home" />
  return (
    <RequireInternet>
      <ItemHeader title={translateMemoized("fileVersionHistory.header.title")} />
      <FileVersionList item={item} />
    </RequireInternet>
  )
}

function FileVersionList({ item }: { item: DriveFile }) {
  // The query fails if this UUID is no longer the current version, for example after the file was
  // saved elsewhere. The list then shows its error text.
  const { data, status } = useFileVersionsQuery({ uuid: item.uuid })
  // Hide the cached versions after an error, because the one marked "Current" may no longer be current.
  const versions = status === "success" ? data.versions : undefined
  // `map` creates a new array, so sorting in place does not reorder the cached query data.
  // Timestamps 100, 300, 200 come out as 300, 200, 100.
  const rows = useMemo(
    () =>
      (versions ?? [])
        .map((version): FileVersionRow => ({ id: version.uuid, title: simpleDate(version.timestamp), item, version }))
        .sort((a, b) => b.version.timestamp - a.version.timestamp),
    [versions, item]
  )

  return (
    <Container className="bg-background">
      <List
        data={rows}
        rootClassName="pt-2"
        keyExtractor={row => row.id}
        renderItem={info => <FileVersionItem info={info} />}
        ListEmptyComponent={
          <ListEmpty
            queryStatus={status}
            itemCount={rows.length}
            texts={{
              error: translateMemoized("fileVersionHistory.list.error"),
              empty: translateMemoized("fileVersionHistory.list.empty")
            }}
            icons={{ error: { name: "wifi-alert" }, empty: { name: "clock-outline" } }}
          />
        }
      />
    </Container>
  )
}
