/*
 * Lays out the left side of a row from state that the row has already read, so it subscribes to
 * nothing itself.
 */
import { View } from "react-native"
import Animated, { SlideInLeft } from "react-native-reanimated"
import { Checkbox } from "@/ui/controls/checkbox"
import type { DriveItem } from "@/worker/records"
import { ItemThumbnail } from "./itemThumbnail"
import type { ListedItemState } from "./useListedItem"

const THUMBNAIL_SIZE = 42

/** The left side of an item's row: its thumbnail, preceded by a checkbox in selection mode. */
export function ItemLeftView({
  item,
  state,
  highlight = false
}: {
  item: DriveItem
  state: ListedItemState
  highlight?: boolean
}) {
  const { selecting, selected, toggle, copy, favorite } = state
  // The highlight bar is positioned absolutely and takes no room. The checkbox is part of the row,
  // so it pushes the thumbnail to the right when selection starts, and it slides in because it is
  // mounted at that moment.
  return (
    <View className="flex-row items-center px-4">
      {highlight ? <View className="absolute inset-y-0 left-0 w-1 bg-primary/80" /> : null}
      {selecting ? (
        <Animated.View entering={SlideInLeft.duration(150)} className="mr-4">
          <Checkbox checked={selected} onPress={toggle} aria-label={item.name} />
        </Animated.View>
      ) : null}
      <ItemThumbnail item={item} size={THUMBNAIL_SIZE} offline={copy !== undefined} favorite={favorite} />
    </View>
  )
}
