/*
 * Shows one drive item as a two-line row with a thumbnail on the left and a menu button on the
 * right. Selection and offline state are read once here and handed down, so the press handler and
 * the left view agree.
 */
import { formatBytes } from "@/core/utils/formatBytes"
import type { RowInfo } from "@/ui/lists/list"
import { ListItem, TWO_LINE_ROW } from "@/ui/lists/listItem"
import { Menu } from "@/ui/menus/menu"
import type { DriveItem } from "@/worker/records"
import { joinSubtitle, toDriveListRow } from "../driveListRow"
import type { DriveItemsQueryParams } from "../queries/driveItems"
import { useItemMenu } from "../useItemMenu"
import { ItemLeftView } from "./itemLeftView"
import { ItemMenuButton } from "./itemMenuButton"
import { useListedItem } from "./useListedItem"
import { withFolderSize } from "./withFolderSize"

export interface ListedItemProps {
  item: DriveItem
  queryParams: DriveItemsQueryParams
  /** Whether to highlight the item, because the list was opened to show it. */
  highlight: boolean
  open: (item: DriveItem, copy: string | undefined) => void
  /**
   * Undefined for files, and for folders until their size has loaded. The grid cell then counts a
   * folder as 0, while the row leaves the size out.
   */
  folderSize?: number
}

/** One item in a list of the drive. */
export const DriveListItem = withFolderSize(function DriveListItem({
  info,
  item,
  queryParams,
  highlight,
  open,
  folderSize
}: ListedItemProps & { info: RowInfo<DriveItem> }) {
  const { title, subTitle } = toDriveListRow(item)
  const state = useListedItem({ item, queryParams })
  // One menu object feeds both the context menu around the row and the button at its right, so
  // both offer the same entries.
  const menu = useItemMenu({ item, queryParams })
  return (
    <Menu type="context" {...menu}>
      <ListItem
        {...info}
        {...TWO_LINE_ROW}
        testID={`drive.list.listItem.${title}`}
        item={{ title, subTitle: withSize(subTitle, folderSize) }}
        titleEllipsizeMode="middle"
        onPress={state.selecting ? state.toggle : () => open(item, state.copy)}
        leftView={<ItemLeftView item={item} state={state} highlight={highlight} />}
        rightView={
          <ItemMenuButton name={title} menu={menu} testID={`drive.list.listItem.rightView.dropdown.${title}`} />
        }
      />
    </Menu>
  )
})

/**
 * Only undefined means that there is no size to show. A loaded size of 0 is still appended, so a
 * plain truthiness check would drop it for empty folders.
 */
export const withSize = (subTitle: string, folderSize: number | undefined): string =>
  folderSize === undefined ? subTitle : joinSubtitle(subTitle, formatBytes(folderSize))
