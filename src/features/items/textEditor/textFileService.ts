import mime from "mime"
import { showError } from "@/core/prompts/alerts"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { useNetInfoStore } from "@/core/query/netInfo"
import { authService } from "@/core/services/authService"
import { paths } from "@/core/storage/paths"
import { t } from "@/core/text/i18n"
import { extensionOf, toPathSegment } from "@/core/utils/fileNames"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { random } from "@/device/random"
import { share } from "@/device/share"
import { freeName, namesOf } from "@/features/drive/freeName"
import { nameOfPreviewItem, type PreviewItem } from "@/features/drive/previewItem"
import { refreshDirectorySizes } from "@/features/drive/queries/directorySize"
import { driveItemsQueryRefetch } from "@/features/drive/queries/driveItems"
import { replaceFile } from "@/features/drive/service/listPatches"
import { refreshOfflineCopies } from "@/features/drive/service/refreshOfflineCopies"
import { upload } from "@/features/drive/upload"
import { utf8 } from "@/sdk/crypto/bytes"
import type { DriveFile, DriveItem, UploadFileParams } from "@/worker/records"

/** The failed saves of each file, by its UUID. One of them may have succeeded, with only its response lost. */
const unconfirmedSaves = new Map<string, Pick<DriveFile, "parent" | "size" | "lastModified">[]>()

interface SavedText {
  file: DriveFile
  /** Set if the file was changed elsewhere, so that the text is now in a file of its own: that file's name or path. */
  separatePath?: string
}

/**
 * Uploads the text as the file's next version, which also replaces the old one in the lists. If the file was changed or
 * removed elsewhere, the text is saved beside it under another name, or in the drive's root if its folder is gone too.
 */
export async function saveTextFile(file: DriveFile, text: string): Promise<SavedText> {
  try {
    return await save(file, text)
  } catch (error) {
    if (!(error instanceof Error) || error.name !== "NameTakenError") throw error
    // Another device has saved the file during the upload, so the text now gets a file of its own.
    return save(file, text)
  }
}

async function save(file: DriveFile, text: string): Promise<SavedText> {
  const { uuid } = file
  const current = await whileOnline(() => locateCurrentVersion(uuid))
  const { parent, name } = current ?? (await whileOnline(() => findPlaceBeside(file)))
  const bytes = utf8(text)
  const attempt = { parent, size: bytes.length, lastModified: Date.now() }
  const localPath = `${paths.temporaryUploads()}/${random.uuid()}${extensionOf(toPathSegment(name))}`
  try {
    await files.write(localPath, bytes)
    unconfirmedSaves.set(uuid, [...(unconfirmedSaves.get(uuid) ?? []), attempt])
    const uploaded = await uploadWhileOnline({
      ...attempt,
      id: random.uuid(),
      localPath,
      name,
      isShared: false,
      onlyIfNameIsFree: !current,
      replaces: current?.uuid,
      deleteAfterUpload: true,
      dontEmitProgress: true
    })
    if (uploaded.type !== "file") throw new Error("The upload did not create a file.")
    unconfirmedSaves.delete(uuid)
    refreshDirectorySizes()
    void refreshOfflineCopies(parent)
    if (current) return { file: replaceFile(file, uploaded) }
    void driveItemsQueryRefetch({ parent, of: "drive", receiverId: 0 }).catch(showError)
    return {
      file: uploaded,
      separatePath: parent === rootUUID() && parent !== file.parent ? `${t("tabBar.drive")}/${name}` : name
    }
  } finally {
    await files.remove(localPath)
  }
}

/** Hands the content to the system's share sheet as a file with the item's name. */
export async function shareTextFile(item: PreviewItem, getContent: () => Promise<Uint8Array>): Promise<void> {
  const name = nameOfPreviewItem(item)
  const type = item.type === "cloud" ? item.driveItem.mime : (mime.getType(name) ?? "text/plain")
  const folder = `${paths.temporaryDownloads()}/${random.uuid()}`
  const path = `${folder}/${toPathSegment(name)}`
  try {
    await withLoader(false, async () => {
      if (!(await share.available())) throw new Error(t("errors.sharingNotAvailable"))
      await files.write(path, await getContent())
    })
    await share.file(path, type, name)
  } finally {
    await files.remove(folder)
  }
}

type Place = Pick<DriveFile, "parent" | "name">

/**
 * Returns the file's current folder and name. It may have been renamed or moved since it was opened, and saving under
 * its old name would create a second file. Returns undefined if the current version was not written by this editor, which
 * must not replace it.
 */
async function locateCurrentVersion(uuid: string): Promise<(Place & { uuid: string }) | undefined> {
  if (!(await nodeWorker.proxy("isCurrentFileVersion", { uuid }))) return findUnconfirmedVersion(uuid)
  return { ...(await nodeWorker.proxy("fetchFileLocation", { uuid })), uuid }
}

/** Returns a free name in the file's folder. The platform no longer knows the file if it was deleted for good. */
async function findPlaceBeside({ uuid, parent, name }: DriveFile): Promise<Place> {
  const place = await nodeWorker.proxy("fetchFileLocation", { uuid }).catch(() => ({ parent, name }))
  const beside = await contentOf(place.parent)
  const items = beside ?? (await contentOf(rootUUID())) ?? []
  return { parent: beside ? place.parent : rootUUID(), name: freeName(place.name, namesOf(items)) }
}

/** Returns the file that a failed save has created after all, unless another version has replaced it since. */
async function findUnconfirmedVersion(uuid: string): Promise<DriveItem | undefined> {
  const saves = unconfirmedSaves.get(uuid) ?? []
  const parent = saves.at(-1)?.parent
  if (parent === undefined) return undefined
  const items = await contentOf(parent)
  return items?.find(item => saves.some(save => save.lastModified === item.lastModified && save.size === item.size))
}

const rootUUID = (): string => authService.getSDKConfig().baseFolderUUID

/** Returns the items of a folder, or undefined if it has been trashed or deleted. */
async function contentOf(parent: string): Promise<DriveItem[] | undefined> {
  try {
    return await nodeWorker.proxy("fetchCloudItems", { parent, of: "drive", receiverId: 0 })
  } catch (error) {
    if (error instanceof Error && error.name === "APIError") return undefined
    throw error
  }
}

/** Fails as soon as the network is gone, while the request itself would keep retrying for minutes. */
function whileOnline<Result>(request: () => Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error(t("errors.youAreOffline")))
    if (!useNetInfoStore.getState().hasInternet) return fail()
    const unsubscribe = useNetInfoStore.subscribe(({ hasInternet }) => hasInternet || fail())
    void request().then(resolve, reject).finally(unsubscribe)
  })
}

/**
 * Uploads a file, but fails as soon as the device goes offline. An ordinary upload waits for the network, which would
 * keep the loader up for minutes.
 */
async function uploadWhileOnline(params: UploadFileParams): Promise<DriveItem> {
  if (!useNetInfoStore.getState().hasInternet) throw new Error(t("errors.youAreOffline"))
  let wentOffline = false
  const unsubscribe = useNetInfoStore.subscribe(({ hasInternet }) => {
    if (hasInternet) return
    wentOffline = true
    // If the transfer cannot be stopped, the upload simply succeeds or fails on its own.
    nodeWorker.proxy("transferAction", { id: params.id, action: "stop" }).catch(() => {})
  })
  try {
    return await upload.file.foreground(params)
  } catch (error) {
    throw wentOffline ? new Error(t("errors.youAreOffline")) : error
  } finally {
    unsubscribe()
  }
}
