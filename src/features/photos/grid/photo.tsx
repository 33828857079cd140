/*
 * Draws a square thumbnail whose press either opens the item or changes the selection, depending
 * on whether anything is selected in the photos store. That selection is shared through the store,
 * so the first selected item switches the mounted squares to toggling, and clearing the last one
 * switches them back to opening. Badges and the checkbox are laid over the thumbnail, and a
 * context menu wraps the whole square.
 */
import { memo } from "react"
import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { getPreviewType } from "@/core/utils/previewType"
import { isSelected, toggled } from "@/core/utils/selection"
import type { DriveItemsQueryParams } from "@/features/drive/queries/driveItems"
import { useFileOfflineStatusQuery } from "@/features/drive/queries/fileOfflineStatus"
import { useItemMenu } from "@/features/drive/useItemMenu"
import { usePhotosStore } from "@/features/drive/usePhotosStore"
import { COLORS } from "@/ui/colors"
import { Checkbox } from "@/ui/controls/checkbox"
import { Touchable } from "@/ui/controls/touchable"
import { Icon, type IconName } from "@/ui/icon"
import { rowRole } from "@/ui/lists/rowRole"
import { Menu } from "@/ui/menus/menu"
import { Thumbnail } from "@/ui/thumbnail"
import type { DriveItem } from "@/worker/records"

interface PhotoProps {
  item: DriveItem
  queryParams: DriveItemsQueryParams
  size: number
  /**
   * Applied only as the bottom margin, so a square takes up `size + spacing` in height but just
   * `size` in width.
   */
  spacing: number
  /**
   * Keep this function's identity stable between renders, since `memo` compares props shallowly
   * and a new function would re-render the square.
   */
  onOpen: (item: DriveItem) => void
}

/** One square of the photo grid. */
export const Photo = memo(function Photo({ item, queryParams, size, spacing, onOpen }: PhotoProps) {
  // Both selectors return booleans, so going from one selected item to two re-renders only the
  // square whose own selection changed.
  const selecting = usePhotosStore(({ selectedItems }) => selectedItems.length > 0)
  const selected = usePhotosStore(({ selectedItems }) => isSelected(selectedItems, item))
  const { data: offlineStatus } = useFileOfflineStatusQuery(item)
  const menu = useItemMenu({ item, queryParams, place: "photos" })
  const toggle = () => usePhotosStore.getState().setSelectedItems(items => toggled(items, item))
  return (
    <Menu type="context" {...menu}>
      <Touchable
        testID={`photos.photo.${item.name}`}
        {...rowRole(true, item.name)}
        pressDelay={100}
        className="bg-card"
        style={{ width: size, height: size, marginBottom: spacing }}
        onPress={selecting ? toggle : () => onOpen(item)}
      >
        <Thumbnail item={item} size={size} type="photos" imageResizeMode="cover" />
        {offlineStatus?.exists ? <Badge icon="arrow-down" className="bottom-1 left-1 bg-green-600" /> : null}
        {item.favorited ? <Badge icon="heart" className="right-1 bottom-1 bg-alert" /> : null}
        {getPreviewType(item.name) === "video" ? (
          <Badge icon="play" color={COLORS.black} className="top-1 right-1 bg-white" />
        ) : null}
        {selecting ? (
          <View className="absolute top-1 left-1 rounded-[4px] bg-background">
            <Checkbox checked={selected} onPress={toggle} aria-label={item.name} />
          </View>
        ) : null}
      </Touchable>
    </Menu>
  )
})

/**
 * The caller supplies the corner and the background. Each badge and the checkbox has its own
 * corner, so all four can show at once.
 */
const Badge = ({ icon, color = COLORS.white, className }: { icon: IconName; color?: string; className: string }) => (
  <View
    testID={`photos.badge.${icon}`}
    className={twMerge("absolute h-4 w-4 items-center justify-center rounded-full", className)}
  >
    <Icon name={icon} size={10} color={color} />
  </View>
)
