import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { t } from "@/core/text/i18n"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { refreshDirectorySizes } from "@/features/drive/queries/directorySize"
import { refreshOfflineCopies } from "@/features/drive/service/refreshOfflineCopies"
import type { DriveFile } from "@/worker/records"
import { fetchData as fetchFileVersions, type FileVersion, fileVersionsQueryRefetch } from "./fileVersions"

/** Makes an older version the file's content. Returns false if the user cancelled. */
export const restoreVersion = (file: DriveFile, version: FileVersion): Promise<boolean> =>
  changeVersions("restore", file, async () => {
    await nodeWorker.proxy("restoreFileVersion", { uuid: version.uuid, currentUUID: file.uuid })
    void refreshOfflineCopies(file.parent)
  })

/** Deletes an older version for good. Returns false if the user cancelled. */
export const deleteVersion = (file: DriveFile, version: FileVersion): Promise<boolean> =>
  changeVersions("delete", file, async () => {
    await nodeWorker.proxy("deleteFile", { uuid: version.uuid })
    await fileVersionsQueryRefetch({ uuid: file.uuid })
  })

async function changeVersions(action: "restore" | "delete", file: DriveFile, change: () => Promise<void>) {
  const title = t(`fileVersionHistory.alerts.${action}.title`)
  if (!(await confirm({ title, message: t(`fileVersionHistory.alerts.${action}.message`) }))) return false

  await withLoader(false, async () => {
    // Check first that the file is still current. If it was saved or restored elsewhere, the chosen version may be the
    // live file by now.
    await fetchFileVersions({ uuid: file.uuid })
    await change()
    refreshDirectorySizes()
  })
  return true
}
