import type { DriveFile, DriveItem, DriveListing } from "@/worker/records"
import {
  type DriveItemsQueryParams,
  driveItemsQueryPatch,
  driveItemsQueryRead,
  FETCH_DRIVE_ITEMS_POSSIBLE_OF
} from "../queries/driveItems"
import { useDriveStore } from "../useDriveStore"
import { useGalleryStore } from "../useGalleryStore"
import { changeOfflineItem, dropOfflineCopy, offlineItems } from "./offlineIndex"
import type { ItemAction } from "./options"

type Listed = Pick<ItemAction, "item" | "queryParams" | "listed">
type List = DriveItemsQueryParams

const ROOT_PARENTS: Partial<Record<DriveListing, string>> = { sharedIn: "shared-in", sharedOut: "shared-out" }

const folderList = (parent: string): List => ({ parent, of: "drive", receiverId: 0 })

export const rootList = (of: DriveListing): List => ({ parent: ROOT_PARENTS[of] ?? of, of, receiverId: 0 })

/** Returns the query parameters of a special list. The home screen and the full list may use different ones. */
export const rootLists = (of: DriveListing): List[] => [
  rootList(of),
  ...(of === "favorites" || of === "links" ? [folderList(of)] : [])
]

const ALL_ROOT_LISTS = FETCH_DRIVE_ITEMS_POSSIBLE_OF.flatMap(rootLists)

/**
 * Updates an item in the cached lists, the gallery and the selection. `changeList` can also add it to or remove it from
 * a list.
 */
export async function changeItem(
  { item, queryParams, listed }: Listed,
  change: (item: DriveItem) => DriveItem,
  changeList: (items: DriveItem[], list: List) => DriveItem[] = items => changeEntry(items, item, change)
): Promise<void> {
  await changeOfflineItem(item, change)
  patchLists(listsThatMayContain({ item, queryParams }), changeList)
  if (listed) patchLists(listsThatMayContain({ item, queryParams }), items => changeEntry(items, listed, change))
  // Update the gallery in place and keep its order, so that the open page does not jump.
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
 * link and its single shares stay with the former version, so their lists are left alone.
 */
export function replaceFile(former: DriveFile, uploaded: DriveFile): DriveFile {
  const { parent, name } = uploaded
  const { receiverId } = former
  // Start from the existing entry, because the upload's response includes neither the favourite flag nor the shares.
  const replacementFor = (entry: DriveItem): DriveFile => ({
    ...entry,
    ...uploaded,
    favorited: entry.favorited,
    isShared: entry.isShared
  })
  // Match by name, because a list may already hold a newer version from a save whose response was lost.
  const isReplaced = (entry: DriveItem) => entry.type === "file" && entry.parent === parent && entry.name === name
  patchLists(
    [
      folderList(parent),
      ...rootLists("favorites"),
      ...rootLists("recents"),
      receiverId ? { of: "sharedOut", parent, receiverId } : undefined
    ],
    items => (items.some(isReplaced) ? items.map(entry => (isReplaced(entry) ? replacementFor(entry) : entry)) : items)
  )
  return replacementFor(former)
}

/** Removes a deleted or trashed item from the cached lists and the selection, and deletes its offline copies. */
export async function removeItem({ item, queryParams, listed }: Listed): Promise<void> {
  for (const file of item.type === "directory" ? await offlineFilesIn(item) : [item]) await forgetOfflineCopy(file)
  for (const each of listed ? [item, listed] : [item]) {
    removeFrom(listsThatMayContain({ item, queryParams }), each)
    deselect(each)
  }
}

export async function forgetOfflineCopy(item: DriveItem): Promise<void> {
  await dropOfflineCopy(item)
  removeFrom(rootLists("offline"), item)
}

/** Returns the offline files in a folder and its subfolders. Only subfolders in cached listings can be found. */
async function offlineFilesIn({ uuid }: DriveItem): Promise<DriveItem[]> {
  const folders = new Set([uuid])
  // Iterating over a Set also visits the folders that are added during the loop.
  for (const folder of folders) {
    for (const item of (await driveItemsQueryRead(folderList(folder))) ?? []) {
      if (item.type === "directory") folders.add(item.uuid)
    }
  }
  return (await offlineItems()).filter(({ parent }) => folders.has(parent))
}

export const removeFrom = (lists: (List | undefined)[], item: DriveItem): void =>
  patchLists(lists, items => without(items, item))

export const deselect = (item: DriveItem): void =>
  useDriveStore.getState().setSelectedItems(items => without(items, item))

/** Applies `change` once to each distinct list. Lists that were never fetched are skipped. */
export function patchLists(lists: (List | undefined)[], change: (items: DriveItem[], list: List) => DriveItem[]): void {
  const byName = new Map(
    lists.filter(list => list !== undefined).map(list => [`${list.of} ${list.parent} ${list.receiverId}`, list])
  )
  for (const list of byName.values()) driveItemsQueryPatch({ params: list, updater: items => change(items, list) })
}

/** Returns all lists that may contain the item. */
const listsThatMayContain = ({ item, queryParams }: Listed): (List | undefined)[] => [
  queryParams,
  ...ALL_ROOT_LISTS,
  folderList(item.parent)
]

// A list that lacks the item is returned unchanged, which avoids a re-render and a write to the cache.

export const without = (items: DriveItem[], { uuid }: Pick<DriveItem, "uuid">): DriveItem[] =>
  items.some(item => item.uuid === uuid) ? items.filter(item => item.uuid !== uuid) : items

export const changeEntry = (
  items: DriveItem[],
  { uuid }: Pick<DriveItem, "uuid">,
  change: (item: DriveItem) => DriveItem
): DriveItem[] =>
  items.some(item => item.uuid === uuid) ? items.map(item => (item.uuid === uuid ? change(item) : item)) : items
