/*
 * Puts up to two badges over the thumbnail of a file or folder. It is memoised on the item's
 * identity and three plain values, so toggling the selection alone does not draw the image again.
 */
import { memo } from "react"
import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { COLORS } from "@/ui/colors"
import { Icon, type IconName } from "@/ui/icon"
import { Thumbnail } from "@/ui/thumbnail"
import { useColorScheme } from "@/ui/useColorScheme"
import type { DriveItem } from "@/worker/records"

/** An item's thumbnail with its offline and favourite badges. */
export const ItemThumbnail = memo(function ItemThumbnail({
  item,
  size,
  offline,
  favorite
}: {
  item: DriveItem
  size: number
  /**
   * Callers turn the path of the offline copy into a boolean, so a change of path alone causes no
   * new render.
   */
  offline: boolean
  favorite: boolean
}) {
  const { colors } = useColorScheme()
  return (
    <View className="items-center justify-center" style={{ width: size, height: size }}>
      <Thumbnail
        item={item}
        size={size}
        imageStyle={{ width: size, height: size, borderRadius: 6, backgroundColor: colors.background }}
      />
      {offline ? <Badge testID="offline" icon="arrow-down" className="-left-0.5 bg-green-600" /> : null}
      {favorite ? <Badge testID="favorite" icon="heart" className="-right-0.5 bg-alert" /> : null}
    </View>
  )
})

/**
 * The caller's classes choose the side and the colour. Offline sits at the left and favourite at
 * the right, so both fit at once.
 */
const Badge = ({ icon, className, testID }: { icon: IconName; className: string; testID: string }) => (
  <View
    testID={testID}
    className={twMerge(
      "absolute -bottom-0.5 h-4 w-4 items-center justify-center rounded-full border border-white",
      className
    )}
  >
    <Icon name={icon} size={10} color={COLORS.white} />
  </View>
)
