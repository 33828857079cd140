import { sqlite } from "@/core/storage/sqlite"
import type { DriveFile, DriveItem, DriveListing } from "@/worker/records"
import {
  driveItemsQueryGet,
  type DriveItemsQueryParams,
  driveItemsQueryPatch,
  FETCH_DRIVE_ITEMS_POSSIBLE_OF
} from "../queries/driveItems"
import { useDriveStore } from "../useDriveStore"
import { useGalleryStore } from "../useGalleryStore"
import { changeOfflineItem, dropOfflineCopy } from "./offlineIndex"
import type { ItemAction } from "./options"

type Listed = Pick<ItemAction, "item" | "queryParams">
type List = DriveItemsQueryParams

const ROOT_WORDS: Partial<Record<DriveListing, string>> = { sharedIn: "shared-in", sharedOut: "shared-out" }

const folderList = (parent: string): List => ({ parent, of: "drive", receiverId: 0 })

export const rootList = (of: DriveListing): List => ({ parent: ROOT_WORDS[of] ?? of, of, receiverId: 0 })

/** The home screen and the full list ask for some roots under different names. */
export const rootLists = (of: DriveListing): List[] => [
  rootList(of),
  ...(of === "favorites" || of === "links" ? [folderList(of)] : [])
]

const ALL_ROOT_LISTS = FETCH_DRIVE_ITEMS_POSSIBLE_OF.flatMap(rootLists)

/** Changes the item wherever it shows. Some changes also make it come or go in a list. */
export async function changeItem(
  { item, queryParams }: Listed,
  change: (item: DriveItem) => DriveItem,
  changeList: (items: DriveItem[], list: List) => DriveItem[] = items => changeEntry(items, item, change)
): Promise<void> {
  await changeOfflineItem(item, change)
  patchLists(listsWith({ item, queryParams }), changeList)
  // Pages that are open do not jump: the gallery keeps its order.
  useGalleryStore.getState().setItems(entries =>
    entries.map(entry => {
      if (entry.itemType === "remoteItem" || entry.data.item.uuid !== item.uuid) return entry
      return { ...entry, data: { ...entry.data, item: change(entry.data.item) } }
    })
  )
  useDriveStore.getState().setSelectedItems(items => changeEntry(items, item, change))
}

/**
 * Shows the new version of a saved file in place of the former one, and returns it as the lists now hold it. The file's own
 * link, its single shares and its offline copy stay with the former version, so their lists are left alone.
 */
export function replaceFile(former: DriveFile, uploaded: DriveFile): DriveFile {
  const { parent, name } = uploaded
  const { receiverId } = former
  // The answer of an upload knows neither the favourite flag nor the shares.
  const inPlaceOf = (entry: DriveItem): DriveFile => ({
    ...entry,
    ...uploaded,
    favorited: entry.favorited,
    isShared: entry.isShared
  })
  // A list may already hold a version in between, from a save whose answer was lost.
  const isReplaced = (entry: DriveItem) => entry.type === "file" && entry.parent === parent && entry.name === name
  patchLists(
    [
      folderList(parent),
      ...rootLists("favorites"),
      ...rootLists("recents"),
      receiverId ? { of: "sharedOut", parent, receiverId } : undefined
    ],
    items => (items.some(isReplaced) ? items.map(entry => (isReplaced(entry) ? inPlaceOf(entry) : entry)) : items)
  )
  return inPlaceOf(former)
}

/** For what no longer exists, or only in the trash. */
export async function removeItem({ item, queryParams }: Listed): Promise<void> {
  for (const file of item.type === "directory" ? await keptOfflineIn(item) : [item]) await forgetOfflineCopy(file)
  removeFrom(listsWith({ item, queryParams }), item)
  deselect(item)
}

export async function forgetOfflineCopy(item: DriveItem): Promise<void> {
  await dropOfflineCopy(item)
  removeFrom(rootLists("offline"), item)
}

/** At any depth, as far as the user has opened the folders: only their lists are known here. */
async function keptOfflineIn({ uuid }: DriveItem): Promise<DriveItem[]> {
  const folders = new Set([uuid])
  // What is added on the way has its turn too.
  for (const folder of folders) {
    for (const item of driveItemsQueryGet(folderList(folder)) ?? []) {
      if (item.type === "directory") folders.add(item.uuid)
    }
  }
  return (await sqlite.offlineFiles.list()).filter(({ parent }) => folders.has(parent))
}

export const removeFrom = (lists: (List | undefined)[], item: DriveItem): void =>
  patchLists(lists, items => without(items, item))

export const deselect = (item: DriveItem): void =>
  useDriveStore.getState().setSelectedItems(items => without(items, item))

/** Each list once, and only those that have been fetched. */
export function patchLists(lists: (List | undefined)[], change: (items: DriveItem[], list: List) => DriveItem[]): void {
  const byName = new Map(
    lists.filter(list => list !== undefined).map(list => [`${list.of} ${list.parent} ${list.receiverId}`, list])
  )
  for (const list of byName.values()) driveItemsQueryPatch({ params: list, updater: items => change(items, list) })
}

/** Wherever the item may stand. */
export const listsWith = ({ item, queryParams }: Listed): (List | undefined)[] => [
  queryParams,
  ...ALL_ROOT_LISTS,
  folderList(item.parent)
]

// A list without the item stays the same object, so that nothing is drawn or written for it.

export const without = (items: DriveItem[], { uuid }: Pick<DriveItem, "uuid">): DriveItem[] =>
  items.some(item => item.uuid === uuid) ? items.filter(item => item.uuid !== uuid) : items

export const changeEntry = (
  items: DriveItem[],
  { uuid }: Pick<DriveItem, "uuid">,
  change: (item: DriveItem) => DriveItem
): DriveItem[] =>
  items.some(item => item.uuid === uuid) ? items.map(item => (item.uuid === uuid ? change(item) : item)) : items
