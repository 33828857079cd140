import { getSDK, isAuthed } from "@/core/sdk/sdk"
import { thumbnails } from "@/core/services/thumbnails"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { hideTransfer } from "@/core/worker/useTransfersStore"
import { files } from "@/device/files"
import type { DriveFile, DriveItem, UploadFileParams } from "@/worker/records"
import { markDirectorySizesStale } from "./queries/directorySize"

interface BackgroundUploadParams extends Omit<UploadFileParams, "id" | "name" | "size"> {
  /** The name of the uploaded file. It defaults to the name of the local file. */
  name?: string
  abortSignal?: AbortSignal
}

/**
 * Uploads local files and folders to the drive. `foreground` runs in the worker and shows in the transfers list, while
 * `background` uses the SDK directly. The source is kept unless `deleteAfterUpload` is set and the upload succeeds.
 */
export const upload = {
  isAuthed,

  file: {
    async foreground(params: UploadFileParams): Promise<DriveItem> {
      await requireSource(params)
      if (params.dontEmitProgress) hideTransfer(params.id)
      // The worker must keep the source, because the thumbnail is generated from it afterwards.
      const item = await nodeWorker.proxy("uploadFile", { ...params, deleteAfterUpload: false })
      await finish(item, params)
      return item
    },

    async background({ abortSignal, ...params }: BackgroundUploadParams): Promise<DriveItem> {
      await requireSource(params)
      const { uuid, parent, localPath, name = nameOf(localPath), isShared } = params
      const { creation, lastModified, onlyIfNameIsFree } = params
      const source = files.stream(localPath)
      try {
        const file = await (
          await getSDK()
        )
          .cloud()
          .uploadLocalFileStream({ source, uuid, parent, name, creation, lastModified, onlyIfNameIsFree, abortSignal })
        const item: DriveFile = { ...file, ...(isShared && sharesOf(params)), isShared, selected: false }
        await finish(item, params)
        return item
      } finally {
        await source.cancel().catch(() => {})
      }
    }
  },

  directory: {
    async foreground(params: UploadFileParams): Promise<void> {
      await requireSource(params)
      if (params.dontEmitProgress) hideTransfer(params.id)
      await nodeWorker.proxy("uploadDirectory", params)
    }
  }
}
export default upload

type Source = Pick<UploadFileParams, "localPath" | "deleteAfterUpload" | "disableThumbnailGeneration">

async function requireSource({ localPath }: Source): Promise<void> {
  if (!isAuthed()) throw new Error("You must be authenticated to upload files.")
  if (!(await files.exists(localPath))) throw new Error(`Source ${localPath} does not exist.`)
}

/** Generates the thumbnail from the local source and then deletes that if requested. A thumbnail failure is ignored. */
async function finish(item: DriveItem, { localPath, deleteAfterUpload, disableThumbnailGeneration }: Source) {
  markDirectorySizesStale()
  if (!disableThumbnailGeneration) await thumbnails.generate({ item, originalFilePath: localPath }).catch(() => {})
  if (deleteAfterUpload) await files.remove(localPath)
}

const nameOf = (path: string): string => path.slice(path.lastIndexOf("/") + 1)

const sharesOf = ({ receiverEmail, receiverId, sharerEmail, sharerId, receivers }: Partial<UploadFileParams>) => ({
  receiverEmail,
  receiverId,
  sharerEmail,
  sharerId,
  receivers
})
