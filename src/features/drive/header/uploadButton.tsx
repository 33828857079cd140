/*
 * Shows an action sheet with the ways to add something to the open folder and starts the chosen
 * one through the drive service. One table supplies both the rows of the sheet and the actions
 * behind them, matched by index, so rows must keep the table's order and anything extra has to
 * come after them. Errors from the sheet or from the started action end up in the same alert.
 */
import { showError } from "@/core/prompts/alerts"
import { type TextKey, translateMemoized } from "@/core/text/i18n"
import { postponeLock } from "@/features/account/useBiometricAuth"
import { HeaderButton } from "@/ui/headers/headerButton"
import type { IconName } from "@/ui/icon"
import { type ActionSheetOption, showActionSheet } from "@/ui/menus/actionSheet"
import { driveService } from "../driveService"
import type { DriveItemsQueryParams } from "../queries/driveItems"
import { takeShots } from "../takeShots"

interface AddOption {
  text: TextKey
  icon: IconName
  /** Whether the action opens a system screen over the app. */
  leavesApp?: boolean
  /**
   * The result is ignored, but the promise should settle only when the work is done, because a
   * rejection is how an error reaches the user.
   */
  start: (folder: { parent: string; queryParams: DriveItemsQueryParams }) => Promise<unknown>
}

// Uploads show their progress in the transfers list, so they need no loader.
const ADD_OPTIONS: AddOption[] = [
  {
    text: "drive.header.rightView.actionSheet.upload.files",
    icon: "file-upload-outline",
    leavesApp: true,
    start: folder => driveService.uploadFiles({ ...folder, disableLoader: true })
  },
  {
    text: "drive.header.rightView.actionSheet.upload.media",
    icon: "image-multiple-outline",
    leavesApp: true,
    start: folder => driveService.uploadMedia({ ...folder, disableLoader: true })
  },
  {
    text: "drive.header.rightView.actionSheet.upload.directory",
    icon: "folder-upload-outline",
    leavesApp: true,
    start: folder => driveService.uploadDirectory({ ...folder, disableLoader: true })
  },
  {
    text: "drive.header.rightView.actionSheet.create.textFile",
    icon: "file-document-edit-outline",
    // Runs with the service's loader, unlike the uploads, since disableLoader is not passed.
    start: folder => driveService.createTextFile(folder)
  },
  {
    text: "drive.header.rightView.actionSheet.create.directory",
    icon: "folder-plus-outline",
    start: folder => driveService.createDirectory(folder)
  },
  {
    text: "drive.header.rightView.actionSheet.create.photo",
    icon: "camera-outline",
    leavesApp: true,
    start: async folder => {
      // The shots are taken before the upload begins, so an error here means that nothing is
      // uploaded. The folder is passed along as the destination the shots are meant for.
      const imagePickerAssets = await takeShots({ type: "folder", uuid: folder.parent })
      await driveService.createPhotos({ ...folder, imagePickerAssets, disableLoader: true })
    }
  }
]

/** The button that offers to upload or create items in the current folder. */
export function UploadButton({ queryParams }: { queryParams: DriveItemsQueryParams }) {
  // Awaits the started action instead of letting it run loose, so that the catch in onPress sees
  // its rejection too.
  const chooseOption = async () => {
    // Cancel has to stay last. The table has 6 options at indexes 0 to 5, so cancel gets index 6,
    // which is also the cancelIndex below.
    const options: ActionSheetOption[] = [
      ...ADD_OPTIONS.map(({ text, icon }) => ({ title: translateMemoized(text), icon })),
      { title: translateMemoized("drive.header.rightView.actionSheet.cancel"), icon: "close", destructive: true }
    ]
    // Cancelling looks up index 6, finds undefined, and the optional chaining then skips both
    // steps. The lock is postponed before the action starts, so that this has happened by the time
    // a system screen covers the app.
    const option = ADD_OPTIONS[await showActionSheet({ options, cancelIndex: ADD_OPTIONS.length })]
    if (option?.leavesApp) postponeLock()
    // Start the action right after the press, because browsers only open a file picker during a user gesture.
    await option?.start({ parent: queryParams.parent, queryParams })
  }

  return (
    <HeaderButton
      icon="plus"
      testID="drive.header.rightView.plus"
      aria-label={translateMemoized("drive.header.rightView.actionSheet.upload.files")}
      onPress={() => void chooseOption().catch(showError)}
    />
  )
}
