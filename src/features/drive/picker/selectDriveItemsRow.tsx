/*
 * Draws one item of the picker and turns presses into either navigation or a change of the shared
 * selection. Pressing a folder's row opens it as a new screen, while its checkbox selects it. For
 * a file, both the row and the checkbox toggle the selection. What may be toggled is decided by
 * `isSelectable` from the request's options.
 */
import { router, useLocalSearchParams } from "expo-router"
import { View } from "react-native"
import { isSelected, toggled } from "@/core/utils/selection"
import { Checkbox } from "@/ui/controls/checkbox"
import type { RowInfo } from "@/ui/lists/list"
import { ListItem, TWO_LINE_ROW } from "@/ui/lists/listItem"
import type { DriveItem } from "@/worker/records"
import { toDriveListRow } from "../driveListRow"
import { withSize } from "../list/driveListItem"
import { ItemThumbnail } from "../list/itemThumbnail"
import { withFolderSize } from "../list/withFolderSize"
import type { DriveItemsQueryParams } from "../queries/driveItems"
import { isSelectable } from "./isSelectable"
import type { PickedFolder } from "./usePickedFolder"
import { useSelectDriveItemsStore } from "./useSelectDriveItemsStore"

interface Props {
  info: RowInfo<DriveItem>
  item: DriveItem
  folder: PickedFolder
  queryParams: DriveItemsQueryParams
  folderSize?: number
}

/** A row in the picker. Pressing it opens a folder or selects a file. */
export const SelectDriveItemsRow = withFolderSize(function SelectDriveItemsRow({
  info,
  item,
  folder,
  folderSize
}: Props) {
  const { title, subTitle } = toDriveListRow(item)
  // These are the options of the request as the route carries them. Passing them on unchanged,
  // with only `parent` replaced, lets a deeper screen keep the same id, limits and filters.
  const params = useLocalSearchParams()
  // Both selectors yield a boolean, so a change of the selection renders only the rows whose own
  // answer changes.
  const selected = useSelectDriveItemsStore(({ selectedItems }) => isSelected(selectedItems, item))
  const selectable = useSelectDriveItemsStore(({ selectedItems }) => isSelectable(item, folder, selectedItems))
  const opens = item.type === "directory"

  const toggle = () => {
    if (selectable) useSelectDriveItemsStore.getState().setSelectedItems(items => toggled(items, item))
  }
  const open = () => {
    // Opening a folder that is being moved would offer its subfolders as targets, and so let it be
    // moved into itself.
    if (folder.toMove.includes(item.uuid)) return
    router.push({ pathname: "/selectDriveItems/[parent]", params: { ...params, parent: item.uuid } })
  }
  // When files are asked for, folders cannot be selected, but their rows stay enabled for opening.
  // When folders are asked for, a row that cannot be selected is disabled as a whole: with `max` 1
  // and one folder chosen, the others are locked until it is deselected.
  return (
    <ListItem
      {...info}
      {...TWO_LINE_ROW}
      testID={`selectDriveItems.item.${title}`}
      item={{ title, subTitle: withSize(subTitle, folderSize) }}
      titleEllipsizeMode="middle"
      disabled={!selectable && !(opens && folder.type === "file")}
      onPress={opens ? open : toggle}
      leftView={
        <View className="flex-row items-center gap-4 px-4">
          <Checkbox
            testID={`selectDriveItems.item.leftView.${title}`}
            aria-label={title}
            checked={selected}
            disabled={!selectable}
            onPress={toggle}
          />
          <ItemThumbnail item={item} size={THUMBNAIL_SIZE} offline={false} favorite={false} />
        </View>
      }
    />
  )
})

const THUMBNAIL_SIZE = 42
