import { itemInfo } from "./info/useItemInfo"
import { selectDriveItems } from "./picker/pickerService"
import * as creation from "./service/creation"
import * as deviceCopies from "./service/deviceCopies"
import * as itemActions from "./service/itemActions"
import * as removal from "./service/removal"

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
  renameItem: itemActions.renameItem,
  changeDirectoryColor: itemActions.changeDirectoryColor,
  toggleItemFavorite: itemActions.toggleItemFavorite,
  shareItem: itemActions.shareItem,
  moveItem: itemActions.moveItem,
  ...removal,
  ...deviceCopies,
  ...creation
}
export default driveService
