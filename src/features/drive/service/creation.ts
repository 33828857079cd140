import { router } from "expo-router"
import { alerts } from "@/core/prompts/alerts"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { inputPrompt } from "@/core/prompts/inputPrompt"
import { cache } from "@/core/storage/cache"
import { paths } from "@/core/storage/paths"
import { t } from "@/core/text/i18n"
import { simpleDate } from "@/core/text/simpleDate"
import { extensionOf, sanitizeFileName } from "@/core/utils/fileNames"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { files } from "@/device/files"
import { type PickedFile, type PickedFolder, pickers } from "@/device/pickers"
import { random } from "@/device/random"
import { packRecord } from "@/ui/routeRecord"
import type { DriveItem, UploadFileParams } from "@/worker/records"
import { newDirectory } from "../newDirectory"
import { refreshDirectorySizes } from "../queries/directorySize"
import { type DriveItemsQueryParams, driveItemsQueryRefetch, fetchData as fetchDriveItems } from "../queries/driveItems"
import { upload } from "../upload"
import { patchLists, rootLists } from "./listPatches"
import type { Quiet } from "./options"
import { isStopped, unlessStopped } from "./stopped"

export interface Creation extends Quiet {
  /** The uuid of the folder that receives what is new. */
  parent: string
  /** The list that shows it. */
  queryParams?: DriveItemsQueryParams
}

/** Without documents the user picks some. Answers the new items. */
export const uploadFiles = async ({
  documentPickerAssets,
  ...creation
}: Creation & { documentPickerAssets?: PickedFile[] }): Promise<DriveItem[]> =>
  uploadAll(documentPickerAssets ?? (await pickers.documents()), creation)

type MediaCreation = Creation & { imagePickerAssets?: PickedFile[] }

export const uploadMedia = async ({ imagePickerAssets, ...creation }: MediaCreation): Promise<DriveItem[]> =>
  uploadAll(imagePickerAssets ?? permitted(await pickers.media()), creation)

export const createPhotos = async ({ imagePickerAssets, ...creation }: MediaCreation): Promise<DriveItem[]> =>
  uploadAll(imagePickerAssets ?? permitted(await pickers.camera()), creation)

/** The user hears why nothing opens: the system no longer asks. */
export function permitted(picked: PickedFile[] | null): PickedFile[] {
  if (picked === null) throw new Error(t("drive.header.rightView.actionSheet.noMediaPermissions"))
  return picked
}

/** Whatever arrives is listed and counted. Only then does the first failure come up. The local copies go in any case. */
async function uploadAll(picked: PickedFile[], creation: Creation): Promise<DriveItem[]> {
  if (picked.length === 0) return []
  const { parent, queryParams, disableAlert, disableLoader } = creation
  const names = namesOf(picked)
  const results = await withLoader(disableLoader, () =>
    Promise.allSettled(
      picked.map(async ({ path, size }, i) => {
        try {
          return await uploadOne({ parent, localPath: path, name: names[i]!, size })
        } finally {
          await files.remove(path)
        }
      })
    )
  )
  const items = results.flatMap(result => (result.status === "fulfilled" ? [result.value] : []))
  if (items.length > 0) {
    if (!disableAlert) alerts.normal(t("drive.header.rightView.actionSheet.itemsUploaded", { count: items.length }))
    await listFiles(items, queryParams)
  }
  const failure = results.find(result => result.status === "rejected" && !isStopped(result.reason))
  if (failure?.status === "rejected") throw failure.reason
  return items
}

/** Cameras and libraries may name nothing, or two things the same, and the later one would hide the earlier. */
function namesOf(picked: PickedFile[]): string[] {
  const names = new Map<string, string>()
  for (const { path, name = sanitizeFileName(`Photo-${simpleDate(Date.now())}`) + extensionOf(path) } of picked) {
    const extension = extensionOf(name)
    let distinct = name
    for (let n = 2; names.has(distinct.normalize("NFC")); n++)
      distinct = `${name.slice(0, name.length - extension.length)}-${n}${extension}`
    names.set(distinct.normalize("NFC"), distinct)
  }
  return [...names.values()]
}

const uploadOne = (file: Pick<UploadFileParams, "parent" | "localPath" | "name" | "size">): Promise<DriveItem> =>
  upload.file.foreground({ ...file, id: random.uuid(), isShared: false })

/** A file of the same name becomes an old version of the new one, which takes its place among the favourites too. */
async function listFiles(uploaded: DriveItem[], list: DriveItemsQueryParams | undefined): Promise<void> {
  const byPlace = new Map(uploaded.map(item => [placeOf(item), item]))
  const successorOf = (entry: DriveItem): DriveItem | undefined => {
    const item = entry.type === "file" ? byPlace.get(placeOf(entry)) : undefined
    return item && { ...item, favorited: entry.favorited }
  }
  const replace = (items: DriveItem[]) => items.map(entry => successorOf(entry) ?? entry)
  patchLists(rootLists("favorites"), items => (items.some(successorOf) ? replace(items) : items))
  patchLists([list], items => {
    const replaced = replace(items)
    const listed = new Set(replaced.map(({ uuid }) => uuid))
    return [...replaced, ...uploaded.filter(({ uuid }) => !listed.has(uuid))]
  })
  await afterCreation(list)
}

async function afterCreation(list: DriveItemsQueryParams | undefined): Promise<void> {
  refreshDirectorySizes()
  // Only the platform's listing says with whom the new items are shared, and "Stop sharing" needs that.
  if (list?.of === "sharedOut") await driveItemsQueryRefetch(list)
}

/** Equal for two files that the platform takes for the same: its name hash keeps letter case and normalises to NFC. */
const placeOf = ({ parent, name }: Pick<DriveItem, "parent" | "name">): string => `${parent}/${name.normalize("NFC")}`

/** Without a name the user is asked for one. Answers the folder's uuid, or null when there is none. */
export async function createDirectory({
  parent,
  queryParams,
  name: given,
  disableAlert,
  disableLoader
}: Creation & { name?: string }): Promise<string | null> {
  const name = given ?? (await askForName("directory"))
  if (!name.trim()) return null

  const uuid = await withLoader(disableLoader, () => nodeWorker.proxy("createDirectory", { parent, name }))
  const folder = newDirectory({ uuid, name, parent })
  cache.directoryUUIDToName.set(uuid, name)
  // The answer may be a folder that was there before, with a colour and a date of its own.
  patchLists([queryParams], items => (items.some(item => item.uuid === uuid) ? items : [...items, folder]))
  await afterCreation(queryParams)
  if (!disableAlert) alerts.normal(t("drive.header.rightView.actionSheet.create.created", { name }))
  return uuid
}

/** An empty file, which opens in the editor. Without a name the user is asked for one. */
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
    // An upload would put the empty file in the place of the other one.
    const present = await fetchDriveItems({ parent, of: "drive", receiverId: 0 })
    if (present.some(item => item.type === "file" && placeOf(item) === placeOf({ parent, name }))) {
      throw new Error("A file with the same name already exists in this directory.")
    }
    const localPath = `${paths.temporaryUploads()}/${random.uuid()}`
    try {
      await files.write(localPath, "")
      return await unlessStopped(() => uploadOne({ parent, localPath, name, size: 0 }))
    } finally {
      await files.remove(localPath)
    }
  })
  if (!item) return null
  await listFiles([item], queryParams)
  if (!disableNavigation) {
    router.push({ pathname: "/textEditor", params: { item: packRecord({ type: "cloud", driveItem: item }) } })
  }
  return item
}

/** A folder of the device with all that lies in it. Without one the user picks it. */
export async function uploadDirectory({
  parent,
  queryParams,
  selectedDirectory,
  disableQueryRefetch,
  disableAlert,
  disableLoader
}: Creation & { selectedDirectory?: PickedFolder; disableQueryRefetch?: boolean }): Promise<void> {
  const directory = selectedDirectory ?? (await pickers.folder())
  if (!directory) return
  const { name } = directory
  const localPath = `${paths.temporaryUploads()}/${random.uuid()}`
  try {
    const size = await withLoader(disableLoader, async () => {
      await directory.copyTo(localPath)
      if ((await files.list(localPath)).length === 0) throw new Error("Selected directory is empty.")
      return (await files.size(localPath)) ?? 0
    })
    await unlessStopped(async () => {
      await upload.directory.foreground({ parent, localPath, name, id: random.uuid(), size, isShared: false })
      if (!disableAlert) alerts.normal(t("drive.header.rightView.actionSheet.upload.uploaded", { name }))
    })
  } finally {
    await files.remove(localPath)
    refreshDirectorySizes()
    // The folder is there even if some of its files are not.
    if (queryParams && !disableQueryRefetch) await driveItemsQueryRefetch(queryParams)
  }
}

const NAME_PROMPTS = {
  directory: { icon: "folder-plus-outline", placeholder: "directoryNamePlaceholder" },
  textFile: { icon: "file-plus-outline", placeholder: "textFileNamePlaceholder" }
} as const

async function askForName(kind: keyof typeof NAME_PROMPTS): Promise<string> {
  const { icon, placeholder } = NAME_PROMPTS[kind]
  const answer = await inputPrompt({
    title: t(`drive.header.rightView.actionSheet.create.${kind}`),
    materialIcon: { name: icon },
    prompt: {
      type: "plain-text",
      keyboardType: "default",
      defaultValue: "",
      placeholder: t(`drive.header.rightView.actionSheet.${placeholder}`)
    }
  })
  return answer.cancelled ? "" : answer.text.trim()
}
