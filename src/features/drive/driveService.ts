import { itemInfo } from "./info/useItemInfo"
import { selectDriveItems } from "./picker/pickerService"
import * as creation from "./service/creation"
import * as deviceCopies from "./service/deviceCopies"
import * as itemActions from "./service/itemActions"
import * as removal from "./service/removal"

/**
 * Every action on one drive item. Each asks the user for what its caller leaves out, blocks the screen while it works and
 * patches the lists afterwards. A failure is for the caller to show; whatever the user cancels or stops ends quietly.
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
