/*
 * Shows the listing below the chosen camera upload folder as a grid, with a header menu for acting
 * on it. The folder from the camera upload state becomes query parameters, the query's items pass
 * through gridPhotos, and the resulting array goes to the grid, the menu and the selection update.
 * The selection itself lives in usePhotosStore, so this screen has to clear it on focus changes
 * and update it when the photos change.
 */
import { useEffect, useMemo } from "react"
import { useFocusEffect } from "expo-router"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { useDriveItemsQuery } from "@/features/drive/queries/driveItems"
import { usePhotosStore } from "@/features/drive/usePhotosStore"
import { Container } from "@/ui/container"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { OfflineListHeader } from "@/ui/lists/offlineListHeader"
import { useRefreshControl } from "@/ui/lists/useRefreshControl"
import type { DriveItem } from "@/worker/records"
import { foregroundCameraUpload } from "../cameraUploadService"
import { useCameraUpload } from "../cameraUploadState"
import { cameraUploadParentQueryRefetch } from "../queries/cameraUploadParent"
import { mediaPermissionQueryRefetch } from "../queries/mediaPermission"
import { photosListing } from "../queries/photos"
import { gridPhotos } from "./gridPhotos"
import { PhotoGrid } from "./photoGrid"
import { PhotosDropdown } from "./photosDropdown"
import { PhotosStatus } from "./photosStatus"
import { UploadRefusal } from "./uploadRefusal"

/** The photos tab: everything below the camera upload folder, and the state of camera upload. */
export function Photos() {
  const online = useHasInternet()
  const [{ remote }] = useCameraUpload()
  const folder = remote?.uuid ?? ""
  // The grid's open callback depends on the identity of these parameters. A new object on each
  // render would recreate it and re-render the cells.
  const queryParams = useMemo(() => photosListing(folder), [folder])
  // The query stays disabled until a folder is chosen. It then has no data, so photos is an empty
  // array.
  const query = useDriveItemsQuery(queryParams, folder ? {} : { enabled: false })
  const photos = useMemo(() => gridPhotos(query.data ?? []), [query.data])
  // The returned promise covers the three refetches but not the upload pass, which is only
  // scheduled here.
  const refreshControl = useRefreshControl(() => {
    foregroundCameraUpload.schedule(0)
    return Promise.all([query.refetch(), cameraUploadParentQueryRefetch(), mediaPermissionQueryRefetch()])
  })
  useEffect(() => keepSelectionCurrent(photos), [photos])
  // useFocusEffect runs again whenever its callback changes. An inline function would therefore
  // clear the selection on every render.
  useFocusEffect(handleFocusChange)

  // The list gets "success" when no folder is chosen, because a disabled query without data would
  // stay pending. Cached data counts as success too, even if a later refetch fails.
  return (
    <>
      <LargeTitleHeader
        title={translateMemoized("photos.title")}
        materialPreset="stack"
        backVisible={false}
        leftView={() => (online ? <PhotosStatus /> : null)}
        rightView={() => (online ? <PhotosDropdown photos={photos} queryParams={queryParams} /> : null)}
      />
      <Container>
        {online ? <UploadRefusal /> : null}
        <PhotoGrid
          photos={photos}
          queryParams={queryParams}
          refreshControl={refreshControl}
          ListHeaderComponent={online ? undefined : OfflineListHeader}
          ListEmptyComponent={
            <ListEmpty
              queryStatus={!folder || query.data ? "success" : query.status}
              itemCount={photos.length}
              texts={{ error: translateMemoized("photos.list.error"), empty: translateMemoized("photos.list.empty") }}
              icons={{ error: { name: "wifi-alert" }, empty: { name: "image-multiple-outline" } }}
            />
          }
        />
      </Container>
    </>
  )
}

/**
 * The same function runs on focus and, as the returned cleanup, on blur. A selection thus never
 * outlasts a visit to the tab.
 */
function handleFocusChange(): () => void {
  const onFocusChange = () => {
    usePhotosStore.getState().setSelectedItems([])
    foregroundCameraUpload.start()
  }
  onFocusChange()
  return onFocusChange
}

/**
 * Updates the selection from the current photos, because a selected one can be trashed or changed through its menu or
 * on another device.
 */
function keepSelectionCurrent(photos: DriveItem[]): void {
  const { selectedItems, setSelectedItems } = usePhotosStore.getState()
  // Leaving early avoids storing a new empty array, which would notify the store's subscribers for
  // nothing.
  if (selectedItems.length === 0) return
  const current = new Map(photos.map(photo => [photo.uuid, photo]))
  // Photos that are gone map to an empty array, which flatMap drops. With A and B selected and
  // only a renamed B listed, the selection becomes the renamed B.
  setSelectedItems(selectedItems.flatMap(({ uuid }) => current.get(uuid) ?? []))
}
