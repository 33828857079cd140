/*
 * Draws one drive item as a cell of fixed size: a thumbnail, then its name, date and size, all
 * inside a context menu. The grid passes in width and height, so the cell does not measure itself.
 * Selection and offline state decide whether a press toggles the item or opens it, and the wrapper
 * adds the size of a folder once that has loaded.
 */
import { cva } from "class-variance-authority"
import { View } from "react-native"
import { simpleDateNoTime } from "@/core/text/simpleDate"
import { formatBytes } from "@/core/utils/formatBytes"
import { Checkbox } from "@/ui/controls/checkbox"
import { Touchable } from "@/ui/controls/touchable"
import { rowRole } from "@/ui/lists/rowRole"
import { Menu } from "@/ui/menus/menu"
import { Text } from "@/ui/text"
import { useItemMenu } from "../useItemMenu"
import type { ListedItemProps } from "./driveListItem"
import { ItemThumbnail } from "./itemThumbnail"
import { useListedItem } from "./useListedItem"
import { withFolderSize } from "./withFolderSize"

/**
 * Both variants set a background and a text colour. For an item that is highlighted and selected,
 * cva puts the classes of `selected` last, in the order of declaration.
 */
const nameVariants = cva("mt-1 max-w-full rounded px-1 text-center", {
  variants: {
    highlight: { true: "bg-primary/80 text-primary-foreground" },
    selected: { true: "bg-card text-foreground" }
  }
})

/** One item of a drive list in grid mode. */
export const DriveGridCell = withFolderSize(function DriveGridCell({
  item,
  queryParams,
  highlight,
  open,
  folderSize = 0,
  width,
  height
}: ListedItemProps & { width: number; height: number }) {
  const title = item.name
  const { selecting, selected, toggle, copy, favorite } = useListedItem({ item, queryParams })
  const menu = useItemMenu({ item, queryParams })
  // One line per text keeps the cell at the three lines that the grid's height allows for. Cutting
  // names in the middle leaves the file extension readable.
  const small = { variant: "caption1", numberOfLines: 1, ellipsizeMode: "middle" } as const
  // A width of 120 gives a thumbnail of 53, since 120 / 2.25 is rounded down.
  return (
    <Menu type="context" {...menu}>
      <Touchable
        testID={`drive.list.listItem.${title}`}
        {...rowRole(true, title)}
        pressDelay={100}
        className="items-center justify-center px-1"
        style={{ width, height }}
        onPress={selecting ? toggle : () => open(item, copy)}
      >
        <View>
          <ItemThumbnail item={item} size={Math.floor(width / 2.25)} offline={copy !== undefined} favorite={favorite} />
          {selecting ? (
            <View className="absolute inset-0 items-center justify-center">
              <View className="rounded-full bg-background p-1.5">
                <Checkbox checked={selected} onPress={toggle} aria-label={title} />
              </View>
            </View>
          ) : null}
        </View>
        <Text {...small} className={nameVariants({ selected, highlight })}>
          {title}
        </Text>
        <Text {...small} className="text-center text-muted-foreground">
          {simpleDateNoTime(item.lastModified)}
        </Text>
        <Text {...small} className="text-center text-muted-foreground">
          {formatBytes(item.type === "directory" ? folderSize : item.size)}
        </Text>
      </Touchable>
    </Menu>
  )
})
