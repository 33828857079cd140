import { router } from "expo-router"
import { eventBus } from "@/core/eventBus"
import { alerts } from "@/core/prompts/alerts"
import { askForText } from "@/core/prompts/askForText"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { pickWithLoader } from "@/core/prompts/pickWithLoader"
import { cache } from "@/core/storage/cache"
import { removeUploaded } from "@/core/storage/cameraShots"
import { paths } from "@/core/storage/paths"
import { t } from "@/core/text/i18n"
import { simpleDate } from "@/core/text/simpleDate"
import { extensionOf, sanitizeFileName } from "@/core/utils/fileNames"
import { isAborted } from "@/core/utils/isAborted"
import { deserializeError, nodeWorker } from "@/core/worker/nodeWorker"
import { withTransferIndicator } from "@/core/worker/useTransfersStore"
import { files } from "@/device/files"
import { mapInBatches } from "@/device/mapInBatches"
import { type PickedFile, type PickedFolder, pickers } from "@/device/pickers"
import { random } from "@/device/random"
import { packRecord } from "@/ui/routeRecord"
import type { DriveItem, UploadFileParams } from "@/worker/records"
import { freeName, namesOf } from "../freeName"
import { UploadBatch } from "../missingUploads"
import { newDirectory } from "../newDirectory"
import { refreshDirectorySizes } from "../queries/directorySize"
import { type DriveItemsQueryParams, driveItemsQueryRead, driveItemsQueryRefetch } from "../queries/driveItems"
import { upload } from "../upload"
import { patchLists, rootLists } from "./listPatches"
import type { FeedbackOptions } from "./options"
import { refreshOfflineCopies } from "./refreshOfflineCopies"
import { unlessAborted } from "./unlessAborted"

const LISTING_INTERVAL_MS = 300

export interface Creation extends FeedbackOptions {
  /** The UUID of the folder that receives the new items. */
  parent: string
  /** The list in which the new items should appear. */
  queryParams?: DriveItemsQueryParams
  /**
   * Numbers every uploaded file whose name is taken in the folder. By default, files become a new version of the file of
   * that name, except for pictures and videos.
   */
  keepExisting?: boolean
  /** Also sends what the folder already has. */
  sendAgain?: boolean
}

/** Uploads files and returns the new items. Opens the document picker if none are given. */
export const uploadFiles = async ({
  documentPickerAssets,
  ...creation
}: Creation & { documentPickerAssets?: PickedFile[] }): Promise<DriveItem[]> =>
  uploadAll(documentPickerAssets ?? (await pickWithLoader(pickers.documents)), creation)

type MediaCreation = Creation & { imagePickerAssets?: PickedFile[] }

/** Like `uploadFiles`, but never replaces a file, not even a picture in a format that is not known as one. */
export const uploadMedia = async ({ imagePickerAssets, ...creation }: MediaCreation): Promise<DriveItem[]> =>
  uploadAll(imagePickerAssets ?? requirePermission(await pickWithLoader(pickers.media)), {
    ...creation,
    keepExisting: true
  })

/** Uploads what was taken with the camera. */
export const createPhotos = async ({
  imagePickerAssets,
  ...creation
}: Creation & { imagePickerAssets: PickedFile[] }): Promise<DriveItem[]> => uploadAll(imagePickerAssets, creation)

/** Returns the picked files, or throws if the permission was denied, because the system then shows no prompt. */
export function requirePermission(picked: PickedFile[] | null): PickedFile[] {
  if (picked === null) throw new Error(t("drive.header.rightView.actionSheet.noMediaPermissions"))
  return picked
}

/** Uploads the files and lists those that succeeded before throwing an error that says how many did not. */
async function uploadAll(picked: PickedFile[], creation: Creation): Promise<DriveItem[]> {
  const { items, error } = await tryToUpload(picked, creation)
  if (error) throw error
  return items
}

/**
 * Returns the items that were uploaded, and the files that were not, except those that the user stopped. `error` sums these
 * up for the user. The local copies are deleted, except for shots from the camera that are uploaded again later.
 */
export async function tryToUpload(
  picked: PickedFile[],
  creation: Creation
): Promise<{ items: DriveItem[]; failures: UploadFailure[]; error?: Error }> {
  if (picked.length === 0) return { items: [], failures: [] }
  const batch = new UploadBatch(creation.parent)
  const { queryParams, disableAlert, disableLoader } = creation
  const listing = inBatches<DriveItem>(items => addToLists(items, queryParams))
  const results = await withLoader(disableLoader, () =>
    withTransferIndicator(() => uploadEach(picked, batch, creation, listing.add))
  )
  listing.finish()
  const items = results.flatMap(result => (result.status === "fulfilled" ? [result.value] : []))
  if (items.length > 0) {
    if (!disableAlert) alerts.normal(t("drive.header.rightView.actionSheet.itemsUploaded", { count: items.length }))
    await afterCreation(queryParams)
    void refreshOfflineCopies(items[0]?.parent)
  }
  const failures = results.flatMap((result, index) =>
    result.status === "rejected" && !isAborted(result.reason)
      ? [{ file: picked[index]!, reason: result.reason as unknown }]
      : []
  )
  return { items, failures, error: batch.failure() }
}

interface UploadFailure {
  file: PickedFile
  reason: unknown
}

async function uploadEach(
  picked: PickedFile[],
  batch: UploadBatch,
  { parent, keepExisting, sendAgain }: Creation,
  onUploaded: (item: DriveItem) => void
): Promise<PromiseSettledResult<DriveItem>[]> {
  // The SDK numbers a file whose name is taken, but only when it arrives. With the names that are known now, files of one
  // name are numbered in the order in which they were picked.
  const listed = keepExisting ? await driveItemsQueryRead({ parent, of: "drive", receiverId: 0 }) : undefined
  const names = uniqueNamesOf(picked, listed ?? [])
  const ids = batch.add(picked.map(({ size }, index) => ({ ...names[index]!, size })))
  const uploadAndRemove = async ({ path, size }: PickedFile, index: number) => {
    const { name, originalName } = names[index]!
    try {
      const item = await uploadOne({
        id: ids[index]!,
        parent,
        localPath: path,
        name,
        originalName,
        size,
        keepExisting: keepExisting ? "all" : "media",
        skipPresent: !sendAgain
      })
      batch.end(name)
      onUploaded(item)
      await removeUploaded(path)
      return item
    } catch (error) {
      batch.end(name, error)
      await removeUploaded(path, error)
      throw error
    }
  }
  // Each upload is settled on its own, because it may fail before the last one has started.
  const uploads = await mapInBatches(picked, (file, index) => Promise.allSettled([uploadAndRemove(file, index)]))
  return (await Promise.all(uploads)).flat()
}

/**
 * Gives each file a unique name. Pickers may return none or duplicates, and a duplicate would replace the earlier
 * upload.
 */
function uniqueNamesOf(picked: PickedFile[], listed: DriveItem[]): { name: string; originalName: string }[] {
  const taken = namesOf(listed)
  return picked.map(({ path, name = sanitizeFileName(`Photo-${simpleDate(Date.now())}`) + extensionOf(path) }) => {
    const distinct = freeName(name, taken)
    taken.add(distinct.normalize("NFC"))
    return { name: distinct, originalName: name }
  })
}

const uploadOne = (file: Omit<UploadFileParams, "isShared">): Promise<DriveItem> =>
  upload.file.foreground({ ...file, isShared: false })

/** Adds uploaded files to the cached lists. An upload replaces a file of the same name, in the favourites too. */
function addToLists(uploaded: DriveItem[], list: DriveItemsQueryParams | undefined): void {
  const byNameKey = new Map(uploaded.map(item => [nameKeyOf(item), item]))
  const successorOf = (entry: DriveItem): DriveItem | undefined => {
    const item = entry.type === "file" ? byNameKey.get(nameKeyOf(entry)) : undefined
    return item && { ...item, favorited: entry.favorited }
  }
  const replace = (items: DriveItem[]) => items.map(entry => successorOf(entry) ?? entry)
  patchLists(rootLists("favorites"), items => (items.some(successorOf) ? replace(items) : items))
  patchLists([list], items => {
    const replaced = replace(items)
    const listed = new Set(replaced.map(({ uuid }) => uuid))
    return [...replaced, ...uploaded.filter(({ uuid }) => !listed.has(uuid))]
  })
}

/** Passes on what is added a few times per second at most, because each change of a list renders it again. */
function inBatches<Item>(handle: (items: Item[]) => void) {
  let waiting: Item[] = []
  let timer: ReturnType<typeof setTimeout> | undefined
  const finish = () => {
    clearTimeout(timer)
    timer = undefined
    const items = waiting
    waiting = []
    if (items.length > 0) handle(items)
  }
  return {
    add: (item: Item): void => {
      waiting.push(item)
      timer ??= setTimeout(finish, LISTING_INTERVAL_MS)
    },
    finish
  }
}

async function afterCreation(list: DriveItemsQueryParams | undefined): Promise<void> {
  refreshDirectorySizes()
  // Refetch a list of shared items, because only the platform knows the new items' receivers, which "Stop sharing"
  // needs.
  if (list?.of === "sharedOut") await driveItemsQueryRefetch(list)
}

/**
 * Returns a key that is equal for files the platform treats as the same. Its name hash is case-sensitive and uses NFC.
 */
const nameKeyOf = ({ parent, name }: Pick<DriveItem, "parent" | "name">): string => `${parent}/${name.normalize("NFC")}`

/** Creates a folder, prompting for a name if none is given. Returns its UUID, or null if the user cancels. */
export async function createDirectory({
  parent,
  queryParams,
  name: given,
  disableAlert,
  disableLoader
}: Creation & { name?: string }): Promise<string | null> {
  const name = given ?? (await askForName("directory"))
  if (!name.trim()) return null

  const newUUID = random.uuid()
  const uuid = await withLoader(disableLoader, () =>
    nodeWorker.proxy("createDirectory", { uuid: newUUID, parent, name })
  )
  listFolder({ uuid, name, parent }, queryParams)
  await afterCreation(queryParams)
  if (disableAlert) return uuid
  if (uuid === newUUID) alerts.normal(t("drive.header.rightView.actionSheet.create.created", { name }))
  else alerts.nativeError(t("drive.header.rightView.actionSheet.create.alreadyExists", { name }))
  return uuid
}

/** Creates an empty text file and opens it in the editor. Prompts for a name if none is given. */
export async function createTextFile({
  parent,
  queryParams,
  name: given,
  disableLoader,
  disableNavigation
}: Omit<Creation, "disableAlert"> & { name?: string; disableNavigation?: boolean }): Promise<DriveItem | null> {
  const entered = given ?? (await askForName("textFile"))
  if (!entered.trim()) return null
  const name = extensionOf(entered) ? entered : `${entered}.txt`

  const item = await withLoader(disableLoader, async () => {
    const localPath = `${paths.temporaryUploads()}/${random.uuid()}`
    try {
      await files.write(localPath, "")
      // Without `onlyIfNameIsFree`, the empty file would replace an existing one.
      return await unlessAborted(() =>
        uploadOne({ id: random.uuid(), parent, localPath, name, size: 0, onlyIfNameIsFree: true })
      )
    } finally {
      await files.remove(localPath)
    }
  })
  if (!item) return null
  addToLists([item], queryParams)
  await afterCreation(queryParams)
  if (!disableNavigation) {
    router.push({ pathname: "/textEditor", params: { item: packRecord({ type: "cloud", driveItem: item }) } })
  }
  return item
}

/** Uploads a local folder with all its contents. Opens the folder picker if none is given. */
export async function uploadDirectory({
  parent,
  queryParams,
  selectedDirectory,
  disableQueryRefetch,
  disableAlert,
  disableLoader
}: Creation & { selectedDirectory?: PickedFolder; disableQueryRefetch?: boolean }): Promise<void> {
  const directory = selectedDirectory ?? (await pickWithLoader(pickers.folder))
  if (!directory) return
  const { name } = directory
  const localPath = `${paths.temporaryUploads()}/${random.uuid()}`
  const batch = new UploadBatch(parent)
  // Until its files are known, the folder stands for them.
  batch.add([{ name, size: 0 }])
  const copyAndUpload = async () => {
    const size = await withLoader(disableLoader, async () => {
      await directory.copyTo(localPath)
      if ((await files.list(localPath)).length === 0) {
        batch.drop(name)
        throw new Error(t("drive.header.rightView.actionSheet.upload.emptyDirectory"))
      }
      return (await files.size(localPath)) ?? 0
    })
    await unlessAborted(async () => {
      await uploadFolder({ parent, localPath, name, id: random.uuid(), size, isShared: false }, batch, queryParams)
      if (!disableAlert) alerts.normal(t("drive.header.rightView.actionSheet.upload.uploaded", { name }))
    })
  }
  try {
    await withTransferIndicator(copyAndUpload)
  } catch (error) {
    batch.endAll(error)
    throw batch.failure() ?? error
  } finally {
    await files.remove(localPath)
    refreshDirectorySizes()
    void refreshOfflineCopies()
    // Refetch even after a failure, because the folder exists although some of its files may be missing.
    if (queryParams && !disableQueryRefetch) await driveItemsQueryRefetch(queryParams)
  }
}

/** Uploads a local folder. Lists it as soon as it exists, and notes in the batch which of its files have arrived. */
async function uploadFolder(
  folder: UploadFileParams,
  batch: UploadBatch,
  list: DriveItemsQueryParams | undefined
): Promise<void> {
  const { id, name, parent } = folder
  const subscription = eventBus.subscribe("folderUpload", message => {
    if (message.id !== id) return
    const { event } = message
    if (event.type === "folderExists") listFolder({ uuid: event.uuid, name, parent }, list)
    if (event.type === "filesFound") {
      batch.drop(name)
      batch.add(event.files.map(({ path, size }) => ({ name: `${name}/${path}`, size })))
    }
    if (event.type === "fileEnded") batch.end(`${name}/${event.path}`, event.error && deserializeError(event.error))
  })
  try {
    await upload.directory.foreground({ ...folder, keepExisting: "media", skipPresent: true })
  } catch (error) {
    batch.endAll(error)
    throw error
  } finally {
    subscription.remove()
  }
}

function listFolder(folder: { uuid: string; name: string; parent: string }, list?: DriveItemsQueryParams): void {
  cache.directoryUUIDToName.set(folder.uuid, folder.name)
  // The folder may have existed before, and its cached colour and date must be kept.
  patchLists([list], items =>
    items.some(({ uuid }) => uuid === folder.uuid) ? items : [...items, newDirectory(folder)]
  )
}

const NAME_PROMPTS = {
  directory: { icon: "folder-plus-outline", placeholder: "directoryNamePlaceholder" },
  textFile: { icon: "file-plus-outline", placeholder: "textFileNamePlaceholder" }
} as const

function askForName(kind: keyof typeof NAME_PROMPTS): Promise<string> {
  const { icon, placeholder } = NAME_PROMPTS[kind]
  return askForText({
    title: `drive.header.rightView.actionSheet.create.${kind}`,
    placeholder: `drive.header.rightView.actionSheet.${placeholder}`,
    icon
  })
}
