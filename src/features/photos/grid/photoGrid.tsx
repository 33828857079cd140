import { useCallback, useMemo, useRef, useState } from "react"
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native"
import { getPreviewType } from "@/core/utils/previewType"
import type { DriveItemsQueryParams } from "@/features/drive/queries/driveItems"
import { type GalleryItem, useGalleryStore } from "@/features/drive/useGalleryStore"
import { RecyclingList, type RecyclingListProps } from "@/ui/lists/recyclingList"
import { useViewLayout } from "@/ui/useViewLayout"
import type { DriveItem } from "@/worker/records"
import { Photo } from "./photo"

const COLUMNS = 4
const SPACING = 2

interface PhotoGridProps extends Pick<
  RecyclingListProps<DriveItem>,
  "refreshControl" | "ListHeaderComponent" | "ListEmptyComponent"
> {
  photos: DriveItem[]
  queryParams: DriveItemsQueryParams
}

export function PhotoGrid({ photos, queryParams, ...listProps }: PhotoGridProps) {
  const view = useRef<View>(null)
  const { layout, onLayout } = useViewLayout(view)
  const size = (layout.width - (COLUMNS - 1) * SPACING) / COLUMNS
  const open = useOpenGallery(photos, queryParams)
  const steadyPosition = useSteadyPosition(photos, size + SPACING)
  return (
    <View ref={view} testID="photos.grid" onLayout={onLayout} className="flex-1 overflow-hidden">
      {size > 0 ? (
        <RecyclingList
          {...listProps}
          {...steadyPosition}
          extraData={size}
          numColumns={COLUMNS}
          keyExtractor={photo => photo.uuid}
          getFixedItemSize={() => size + SPACING}
          // Every cell has spacing on its right. The negative margin moves that of the last column off the screen.
          style={{ marginRight: -SPACING }}
          renderItem={({ item }) => (
            <Photo item={item} queryParams={queryParams} size={size} spacing={SPACING} onOpen={open} />
          )}
        />
      ) : null}
    </View>
  )
}

/**
 * Keeps the visible photos in place when new ones arrive while the grid is scrolled down. The list can only compensate
 * for whole rows, so up to three new photos are held back until they fill a row or the user returns to the top.
 */
function useSteadyPosition(photos: DriveItem[], rowHeight: number) {
  const [isScrolled, setIsScrolled] = useState(false)
  const firstInView = useRef<string>(undefined)
  const data = useMemo(() => {
    const index = isScrolled ? photos.findIndex(({ uuid }) => uuid === firstInView.current) : -1
    return index > 0 && index % COLUMNS > 0 ? photos.slice(index % COLUMNS) : photos
  }, [photos, isScrolled])

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const row = Math.floor(nativeEvent.contentOffset.y / rowHeight)
    firstInView.current = data[row * COLUMNS]?.uuid
    setIsScrolled(row > 0)
  }

  return { data, onScroll, maintainVisibleContentPosition: isScrolled }
}

/**
 * Returns a callback that opens a photo in the gallery. Its identity is stable while photos arrive, so cells do not
 * re-render.
 */
function useOpenGallery(photos: DriveItem[], queryParams: DriveItemsQueryParams): (photo: DriveItem) => void {
  const latestPhotos = useRef(photos)
  latestPhotos.current = photos
  return useCallback(
    ({ uuid }) => {
      const items = latestPhotos.current.map((item): GalleryItem => ({
        itemType: "cloudItem",
        previewType: getPreviewType(item.name),
        data: { item, queryParams }
      }))
      useGalleryStore.getState().open({ items, initialUUIDOrURI: uuid })
    },
    [queryParams]
  )
}
