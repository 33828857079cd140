import { showError } from "@/core/prompts/alerts"
import { translateMemoized, type TextKey } from "@/core/text/i18n"
import { postponeLock } from "@/shell/appLock/useBiometricAuth"
import { showActionSheet } from "@/ui/actionSheet"
import { Button } from "@/ui/button"
import { Icon } from "@/ui/icon"
import { useColorScheme } from "@/ui/useColorScheme"
import { driveService } from "../driveService"
import type { DriveItemsQueryParams } from "../queries/driveItems"

interface Way {
  text: TextKey
  /** The system's own screens cover the app meanwhile. */
  leavesApp?: boolean
  start: (folder: { parent: string; queryParams: DriveItemsQueryParams }) => Promise<unknown>
}

// Uploads show among the transfers, so they need no loader.
const WAYS: Way[] = [
  {
    text: "drive.header.rightView.actionSheet.upload.files",
    leavesApp: true,
    start: folder => driveService.uploadFiles({ ...folder, disableLoader: true })
  },
  {
    text: "drive.header.rightView.actionSheet.upload.media",
    leavesApp: true,
    start: folder => driveService.uploadMedia({ ...folder, disableLoader: true })
  },
  {
    text: "drive.header.rightView.actionSheet.upload.directory",
    leavesApp: true,
    start: folder => driveService.uploadDirectory({ ...folder, disableLoader: true })
  },
  { text: "drive.header.rightView.actionSheet.create.textFile", start: folder => driveService.createTextFile(folder) },
  {
    text: "drive.header.rightView.actionSheet.create.directory",
    start: folder => driveService.createDirectory(folder)
  },
  {
    text: "drive.header.rightView.actionSheet.create.photo",
    leavesApp: true,
    start: folder => driveService.createPhotos({ ...folder, disableLoader: true })
  }
]

/** Puts something new into the folder. */
export function UploadButton({ queryParams }: { queryParams: DriveItemsQueryParams }) {
  const { colors } = useColorScheme()

  const chooseWay = async () => {
    const texts = WAYS.map(({ text }) => translateMemoized(text))
    const way =
      WAYS[
        await showActionSheet({
          options: [...texts, translateMemoized("drive.header.rightView.actionSheet.cancel")],
          cancelIndex: WAYS.length,
          destructiveIndex: WAYS.length
        })
      ]
    if (way?.leavesApp) postponeLock()
    // Straight after the press: a browser opens its file pickers at no other time.
    await way?.start({ parent: queryParams.parent, queryParams })
  }

  return (
    <Button
      testID="drive.header.rightView.plus"
      aria-label={translateMemoized("drive.header.rightView.actionSheet.upload.files")}
      variant="plain"
      size="icon"
      onPress={() => void chooseWay().catch(showError)}
    >
      <Icon name="plus" color={colors.primary} />
    </Button>
  )
}
