/*
 * Renders one row of a home section and connects its press, context menu and button to the item.
 * The offline status query yields the path of a local copy, which is used both to open the file
 * and to mark the thumbnail. The section's kind decides whether a folder can be opened and whether
 * the favorite mark is shown.
 */
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { simpleDate } from "@/core/text/simpleDate"
import { formatBytes } from "@/core/utils/formatBytes"
import { ListItem, TWO_LINE_ROW } from "@/ui/lists/listItem"
import { Menu } from "@/ui/menus/menu"
import type { DriveItem } from "@/worker/records"
import { ItemMenuButton } from "../list/itemMenuButton"
import { ItemThumbnail } from "../list/itemThumbnail"
import { withFolderSize } from "../list/withFolderSize"
import { openFile, openFolder } from "../openItem"
import type { DriveItemsQueryParams } from "../queries/driveItems"
import { useFileOfflineStatusQuery } from "../queries/fileOfflineStatus"
import { useItemMenu } from "../useItemMenu"
import type { HomeListKind } from "./homeLists"

interface HomeItemProps {
  item: DriveItem
  kind: HomeListKind
  queryParams: DriveItemsQueryParams
  /** All items of the section, which the gallery can page through. */
  neighbours: DriveItem[]
  /**
   * Used only for directories. It falls back to 0 when absent, so the row always has a size to
   * format.
   */
  folderSize?: number
}

/** One item on the home screen. */
export const HomeItem = withFolderSize(function HomeItem({
  item,
  kind,
  queryParams,
  neighbours,
  folderSize = 0
}: HomeItemProps) {
  const { data: offlineStatus } = useFileOfflineStatusQuery(item)
  // Stays undefined while the status is loading or when no copy exists, so a defined value means
  // that there is a file to open locally.
  const copy = offlineStatus?.exists ? offlineStatus.path : undefined
  // One menu object serves both the context menu and the button on the right, so the two offer the
  // same entries.
  const menu = useItemMenu({ item, queryParams, place: "home" })
  const size = item.type === "directory" ? folderSize : item.size

  // A folder in the recents or the trash does not react to a press. Failures reject the promise,
  // and the press handler passes them to `showError`.
  const open = async () => {
    if (item.type === "file") await openFile({ item, copy, queryParams, neighbours: () => neighbours })
    else if (kind !== "recents" && kind !== "trash") await openFolder(item, kind)
  }
  return (
    <Menu type="context" {...menu}>
      <ListItem
        {...TWO_LINE_ROW}
        variant="full-width"
        testID={`home.item.${item.name}`}
        item={{ title: item.name, subTitle: formatBytes(size) }}
        // On a narrow screen the date is shortened, not the size.
        subTitlePrefix={simpleDate(item.lastModified)}
        className="bg-background"
        titleEllipsizeMode="middle"
        onPress={() => void open().catch(showError)}
        leftView={
          <View className="justify-center px-4">
            <ItemThumbnail
              item={item}
              size={THUMBNAIL_SIZE}
              offline={copy !== undefined}
              favorite={item.favorited === true && kind !== "favorites" && kind !== "trash"}
            />
          </View>
        }
        rightView={<ItemMenuButton name={item.name} menu={menu} testID={`home.item.dropdown.${item.name}`} />}
      />
    </Menu>
  )
})

const THUMBNAIL_SIZE = 44
