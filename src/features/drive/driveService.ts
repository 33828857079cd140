import { currentItemOf } from "./currentVersion"
import { itemInfo } from "./info/useItemInfo"
import { selectDriveItems } from "./picker/pickerService"
import * as creation from "./service/creation"
import * as deviceCopies from "./service/deviceCopies"
import * as itemActions from "./service/itemActions"
import type { ItemAction } from "./service/options"
import * as removal from "./service/removal"

/** Runs an action on the file as it is now, although the list may show the version that was linked or shared. */
const onCurrentItem =
  <Options extends Pick<ItemAction, "item">>(act: (options: Options) => Promise<void>) =>
  async (options: Options & Pick<ItemAction, "queryParams">): Promise<void> => {
    const item = await currentItemOf(options.item, options.queryParams)
    await act(item === options.item ? options : { ...options, item, listed: options.item })
  }

const keepOffline = onCurrentItem(deviceCopies.toggleItemOffline)

/**
 * All actions on a single drive item. Each prompts for the arguments that its caller omits, shows the loader while it
 * runs and then patches the cached lists. Errors are thrown for the caller to show, and an action that the user cancels
 * or stops returns without one.
 */
export const driveService = {
  selectDriveItems,
  showItemInfo: itemInfo,
  copyItemPath: itemActions.copyItemPath,
  copyItemUUID: itemActions.copyItemUUID,
  renameItem: onCurrentItem(itemActions.renameItem),
  changeDirectoryColor: itemActions.changeDirectoryColor,
  toggleItemFavorite: onCurrentItem(itemActions.toggleItemFavorite),
  shareItem: onCurrentItem(itemActions.shareItem),
  moveItem: onCurrentItem(itemActions.moveItem),
  ...removal,
  trashItem: onCurrentItem(removal.trashItem),
  ...deviceCopies,
  exportItem: onCurrentItem(deviceCopies.exportItem),
  downloadItem: onCurrentItem(deviceCopies.downloadItem),
  saveItemToGallery: onCurrentItem(deviceCopies.saveItemToGallery),
  toggleItemOffline: (options: Parameters<typeof keepOffline>[0]) =>
    (options.offline === false ? deviceCopies.toggleItemOffline : keepOffline)(options),
  ...creation
}
export default driveService
