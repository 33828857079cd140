import { View } from "react-native"
import Animated from "react-native-reanimated"
import { Checkbox } from "@/ui/checkbox"
import type { DriveItem } from "@/worker/records"
import { ItemThumbnail } from "./itemThumbnail"
import type { ListedItemState } from "./useListedItem"

const THUMBNAIL_SIZE = 42
/** The box and its distance to the picture. */
const BOX_WIDTH = 34

/** The left end of an item's row: its picture, and before that a box while things are being selected. */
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
  return (
    <View className="flex-row items-center px-4">
      {highlight ? <View className="absolute inset-y-0 left-0 w-1 bg-primary/80" /> : null}
      <Animated.View style={{ width: selecting ? BOX_WIDTH : 0, transitionProperty: "width", transitionDuration: 150 }}>
        {selecting ? <Checkbox checked={selected} onPress={toggle} aria-label={item.name} /> : null}
      </Animated.View>
      <ItemThumbnail item={item} size={THUMBNAIL_SIZE} offline={copy !== undefined} favorite={favorite} />
    </View>
  )
}
