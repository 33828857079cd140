import { alerts } from "@/core/prompts/alerts"
import { askForText } from "@/core/prompts/askForText"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { cache } from "@/core/storage/cache"
import { t } from "@/core/text/i18n"
import { extensionOf } from "@/core/utils/fileNames"
import { isUUID } from "@/core/utils/texts"
import { nodeWorker } from "@/core/worker/nodeWorker"
import { clipboard } from "@/device/clipboard"
import { contactsService } from "@/features/contacts/contactsService"
import { DEFAULT_DIRECTORY_COLOR } from "@/ui/fileIcons/directoryColor"
import type { ContactRecord, DriveFile, DriveItem, FileMetadata } from "@/worker/records"
import { colorPicker } from "../colorPicker"
import { selectDriveItems } from "../picker/pickerService"
import { refreshDirectorySizes } from "../queries/directorySize"
import type { DriveItemsQueryParams } from "../queries/driveItems"
import { changeEntry, changeItem, deselect, without } from "./listPatches"
import type { FeedbackOptions, ItemAction } from "./options"
import { takeAway } from "./removal"

export async function copyItemPath({ item, ...feedback }: { item: DriveItem } & FeedbackOptions): Promise<void> {
  await copyText(feedback, () =>
    nodeWorker.proxy(item.type === "directory" ? "directoryUUIDToPath" : "fileUUIDToPath", { uuid: item.uuid })
  )
}

export async function copyItemUUID({ item, ...feedback }: { item: DriveItem } & FeedbackOptions): Promise<void> {
  await copyText(feedback, async () => item.uuid)
}

/** Renames an item, prompting for the new name if none is given. */
export async function renameItem({
  item,
  queryParams,
  listed,
  newName,
  disableLoader
}: ItemAction & { newName?: string }): Promise<void> {
  const name = newName ?? (await askForNewName(item))
  if (!name?.trim() || name === item.name) return

  await withLoader(disableLoader, async () => {
    const { uuid } = item
    if (item.type === "directory") await nodeWorker.proxy("renameDirectory", { uuid, name })
    else await nodeWorker.proxy("renameFile", { uuid, name, metadata: { ...metadataOf(item), name } })
    if (item.type === "directory") cache.directoryUUIDToName.set(uuid, name)
    await changeItem({ item, queryParams, listed }, entry => ({ ...entry, name }))
  })
}

/** Changes a folder's colour, opening the colour picker if none is given. */
export async function changeDirectoryColor({
  item,
  queryParams,
  color: givenColor,
  disableLoader
}: ItemAction & { color?: string }): Promise<void> {
  if (item.type !== "directory") return
  const color = givenColor ?? (await askForColor(item.color))
  if (!color || color.toLowerCase() === item.color?.toLowerCase()) return

  await withLoader(disableLoader, async () => {
    await nodeWorker.proxy("changeDirectoryColor", { uuid: item.uuid, color })
    await changeItem({ item, queryParams }, entry => (entry.type === "directory" ? { ...entry, color } : entry))
  })
}

/** Returns the colour that the user picks, in lower case, or an empty string if they cancel. */
export async function askForColor(currentColor?: string | null): Promise<string> {
  const answer = await colorPicker({ currentColor: currentColor ?? DEFAULT_DIRECTORY_COLOR })
  return answer.cancelled ? "" : answer.color.trim().toLowerCase()
}

/** Marks or unmarks an item as a favourite. If `favorite` is omitted, the state that the list shows is toggled. */
export async function toggleItemFavorite({
  item,
  queryParams,
  listed,
  favorite = !(listed ?? item).favorited,
  disableLoader
}: ItemAction & { favorite?: boolean }): Promise<void> {
  if (favorite === (listed ?? item).favorited) return

  await withLoader(disableLoader, async () => {
    const action = item.type === "directory" ? "favoriteDirectory" : "favoriteFile"
    await nodeWorker.proxy(action, { uuid: item.uuid, favorite })
    const change = (entry: DriveItem): DriveItem => ({ ...entry, favorited: favorite })
    await changeItem({ item, queryParams, listed }, change, (items, list) => {
      if (!isFavoritesRoot(list)) return changeEntry(items, item, change)
      return favorite ? [...without(items, item), change(item)] : without(items, item)
    })
  })
}

const isFavoritesRoot = ({ of, parent }: DriveItemsQueryParams): boolean =>
  of === "favorites" ? !isUUID(parent) : of === "drive" && parent === "favorites"

/** Shares a file, or a folder with its contents, with each contact. Opens the contact picker if none are given. */
export async function shareItem({
  item,
  contacts: given,
  disableAlert,
  disableLoader
}: { item: DriveItem; contacts?: ContactRecord[] } & FeedbackOptions): Promise<void> {
  const contacts = given ?? (await askForContacts())
  if (contacts.length === 0) return

  await withLoader(disableLoader, async () => {
    const { uuid, parent } = item
    const items =
      item.type === "directory"
        ? { files: [], directories: [{ uuid, parent, metadata: { name: item.name } }] }
        : { files: [{ uuid, parent, metadata: metadataOf(item) }], directories: [] }
    await Promise.all(contacts.map(({ email }) => nodeWorker.proxy("shareItems", { ...items, email })))
  })
  if (!disableAlert) alerts.normal(t("drive.itemShared", { name: item.name }))
}

export async function askForContacts(): Promise<ContactRecord[]> {
  const answer = await contactsService.selectContacts({ type: "all", max: 9999 })
  return answer.cancelled ? [] : answer.contacts
}

/** Moves an item, opening the folder picker if no target is given. */
export async function moveItem({
  item,
  queryParams,
  listed,
  parent: given,
  disableLoader
}: ItemAction & { parent?: string }): Promise<void> {
  const parent = given ?? (await askForTarget([item]))
  if (!parent || parent === item.parent) return

  await withLoader(disableLoader, async () => {
    const { uuid } = item
    await takeAway(item, queryParams, () =>
      item.type === "directory"
        ? nodeWorker.proxy("moveDirectory", { uuid, to: parent, metadata: { name: item.name } })
        : nodeWorker.proxy("moveFile", { uuid, to: parent, metadata: metadataOf(item) })
    )
    refreshDirectorySizes()
    const change = (entry: DriveItem): DriveItem => ({ ...entry, parent })
    // The top level of the shared items gives its own name as their parent, and keeps them.
    const isFormerFolder = (list: DriveItemsQueryParams) => isUUID(list.parent) && list.parent === item.parent
    await changeItem({ item, queryParams, listed }, change, (items, list) =>
      isFormerFolder(list) ? without(items, item) : changeEntry(items, item, change)
    )
    deselect(item)
  })
}

/** Returns the UUID of the target folder that the user picks. The moved items and their subfolders are excluded. */
export async function askForTarget(items: DriveItem[]): Promise<string | undefined> {
  const toMove = items.map(({ uuid }) => uuid)
  const answer = await selectDriveItems({ type: "directory", max: 1, toMove })
  return answer.cancelled || answer.items.length !== 1 ? undefined : answer.items[0]?.uuid
}

const metadataOf = ({ name, size, mime, lastModified, hash, creation, key }: DriveFile): FileMetadata => ({
  name,
  size,
  mime,
  lastModified,
  hash,
  creation,
  key
})

/** Prompts for a new name. A file's extension is hidden from the prompt and kept unchanged. */
async function askForNewName({ type, name }: DriveItem): Promise<string | undefined> {
  const extension = type === "file" ? extensionOf(name) : ""
  const text = await askForText({
    title: "drive.prompts.renameItem.title",
    placeholder: "drive.prompts.renameItem.placeholder",
    icon: "pencil",
    defaultValue: name.slice(0, name.length - extension.length)
  })
  return text && text + extension
}

async function copyText({ disableLoader, disableAlert }: FeedbackOptions, text: () => Promise<string>): Promise<void> {
  await withLoader(disableLoader, async () => clipboard.setText(await text()))
  if (!disableAlert) alerts.normal(t("copiedToClipboard"))
}
