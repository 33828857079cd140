import { alerts, showError } from "@/core/prompts/alerts"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { pickWithLoader } from "@/core/prompts/pickWithLoader"
import { authService } from "@/core/services/authService"
import { removeUploaded } from "@/core/storage/cameraShots"
import { translateMemoized } from "@/core/text/i18n"
import { isConnectionError } from "@/core/worker/connectionError"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { type PickedFile, pickers } from "@/device/pickers"
import { driveService } from "@/features/drive/driveService"
import { failToStart } from "@/features/drive/missingUploads"
import { fetchData as fetchLinkStatus } from "@/features/drive/queries/itemPublicLinkStatus"
import { requirePermission, tryToUpload } from "@/features/drive/service/creation"
import { createPublicLink, publicLinkURL } from "@/features/drive/service/publicLinks"
import type { DriveItem } from "@/worker/records"

// Attachments are drive items, which a message refers to by their public links.

export interface AttachmentLink {
  item: DriveItem
  link: string
}

interface Options {
  disableLoader?: boolean
}

type MediaOptions = Options & { imagePickerAssets?: PickedFile[] }

const UPLOADS_DIRECTORY_NAME = "Chat Uploads"
const MAX_PICKED_ITEMS = 9999
/** How long attaching files may block the screen. */
const MAX_LOADER_MS = 15_000
const RETRY_DELAY_MS = 3000

/** Returns the links in the order of the items. Rejects if any item ends up without a link. */
export const enablePublicLinksForAttachments = (items: DriveItem[]): Promise<AttachmentLink[]> =>
  Promise.all(items.map(async item => ({ item, link: await publicLinkOf(item) })))

/** Returns the UUID of the folder for chat uploads, creating it if needed. */
export const getChatUploadsDirectoryUuid = (): Promise<string> =>
  nodeWorker.proxy("createDirectory", {
    parent: authService.getSDKConfig().baseFolderUUID,
    name: UPLOADS_DIRECTORY_NAME
  })

export const uploadMediaForAttachment = async ({ imagePickerAssets, ...options }: MediaOptions) =>
  uploadAndLink(imagePickerAssets ?? requirePermission(await pickWithLoader(pickers.media)), options)

/** Attaches what was taken with the camera. */
export const createPhotosForAttachment = async ({
  imagePickerAssets,
  ...options
}: Options & { imagePickerAssets: PickedFile[] }) => uploadAndLink(imagePickerAssets, options)

export const uploadFilesForAttachment = async ({
  documentPickerAssets,
  ...options
}: Options & { documentPickerAssets?: PickedFile[] }) =>
  uploadAndLink(documentPickerAssets ?? (await pickWithLoader(pickers.documents)), options)

export async function selectDriveItemsForAttachment({
  items: given,
  disableLoader
}: Options & { items?: DriveItem[] }): Promise<AttachmentLink[]> {
  const items = given ?? (await pickDriveFiles())
  return items.length === 0 ? [] : withBriefLoader(disableLoader, () => enablePublicLinksForAttachments(items))
}

async function pickDriveFiles(): Promise<DriveItem[]> {
  const answer = await driveService.selectDriveItems({ type: "file", max: MAX_PICKED_ITEMS })
  return answer.cancelled ? [] : answer.items
}

/**
 * Uploads files that were already picked and links them. If some cannot be uploaded, that is shown and the others are
 * still attached. Callers open the picker first, because a browser only opens it right after a press.
 */
async function uploadAndLink(picked: PickedFile[], { disableLoader }: Options): Promise<AttachmentLink[]> {
  if (picked.length === 0) return []
  return withBriefLoader(disableLoader, async () => {
    const parent = await getChatUploadsDirectoryUuid().catch(async (error: unknown) => {
      // The upload would have dealt with the picker's copies, but it will not start.
      const areKept = await Promise.all(picked.map(({ path }) => removeUploaded(path, error)))
      failToStart(
        picked.filter((_, index) => areKept[index]),
        error
      )
      throw error
    })
    const { items, error } = await tryToUpload(picked, {
      parent,
      // Never replace a file of the same name, because that attachment would lose its link once old versions are
      // deleted, or at once without versioning.
      keepExisting: true,
      // Each message links a file of its own, so that deleting one attachment does not break another message.
      sendAgain: true,
      disableAlert: true,
      disableLoader: true
    })
    if (error) showError(error)
    return untilReachable(() => enablePublicLinksForAttachments(items))
  })
}

/** Shows the loader for a limited time. After that, the work continues in the background. */
async function withBriefLoader<T>(disableLoader: boolean | undefined, work: () => Promise<T>): Promise<T> {
  const result = work()
  let timer: ReturnType<typeof setTimeout> | undefined
  const timeout = new Promise<void>(resolve => {
    timer = setTimeout(() => {
      alerts.normal(translateMemoized("chats.input.attachment.continues"))
      resolve()
    }, MAX_LOADER_MS)
  })
  await withLoader(disableLoader, () => Promise.race([Promise.allSettled([result]), timeout]))
  clearTimeout(timer)
  return result
}

/** Repeats a request for as long as an outage lasts, because otherwise the files would have to be uploaded again. */
async function untilReachable<T>(request: () => Promise<T>): Promise<T> {
  const { userId } = authService.getSDKConfig()
  for (;;) {
    try {
      return await request()
    } catch (error) {
      if (!isConnectionError(error)) throw error
    }
    await new Promise(resolve => setTimeout(resolve, RETRY_DELAY_MS))
    if (authService.getSDKConfig().userId !== userId) throw new Error("Aborted")
  }
}

async function publicLinkOf(item: DriveItem): Promise<string> {
  const status = await fetchLinkStatus({ item })
  // The link of a former version would show its outdated content.
  const ownLink = status.links.find(link => link.isOpen && link.item.uuid === item.uuid)
  return publicLinkURL(ownLink ?? (await createPublicLink(status)))
}
