import type { SharedBy, SharedListing } from "../api/sharing"
import { promiseAllSettledChunked } from "../utils/lists"
import type { Cloud } from "./cloud"
import { itemsOfOthers, type Opener, ownItems } from "./opener"
import {
  type CloudFile,
  type CloudItem,
  type CloudItemShared,
  type CloudReceiver,
  directoryOf,
  fileOf
} from "./records"

// Items are returned in the order in which their decryption finishes. Callers sort them.

/** `uuid` may be one of the words "recents", "trash", "favorites" and "links". */
export async function listDirectory(
  { sdk }: Cloud,
  { uuid, onlyDirectories }: { uuid: string; onlyDirectories?: boolean }
): Promise<CloudItem[]> {
  const { folders, uploads } = await sdk.api(3).dir().content({ uuid, dirsOnly: onlyDirectories })
  const open = ownItems(sdk)
  return collectFulfilled<CloudItem>([
    ...folders.map(async folder => ({
      ...directoryOf(folder, await open.directory(folder.name)),
      parent: folder.parent,
      favorited: folder.favorited === 1
    })),
    ...uploads.map(async file =>
      Object.assign(fileOf(file, await open.file(file.metadata), file.size), {
        parent: file.parent,
        rm: file.rm,
        favorited: file.favorited === 1
      })
    )
  ])
}

export const listTrash = (cloud: Cloud): Promise<CloudItem[]> => listDirectory(cloud, { uuid: "trash" })
export const listFavorites = (cloud: Cloud): Promise<CloudItem[]> => listDirectory(cloud, { uuid: "favorites" })
export const listPublicLinks = (cloud: Cloud): Promise<CloudItem[]> => listDirectory(cloud, { uuid: "links" })
export const listRecents = async (cloud: Cloud): Promise<CloudFile[]> =>
  (await listDirectory(cloud, { uuid: "recents" })).filter(item => item.type === "file")

/** Lists what others share with the user. Pass "shared-in" for the top level. */
export async function listDirectorySharedIn({ sdk }: Cloud, { uuid }: { uuid: string }): Promise<CloudItemShared[]> {
  return sharedItems(await sdk.api(3).shared().in({ uuid }), itemsOfOthers(sdk), "shared-in")
}

/** Lists what the user shares. Pass "shared-out" for the top level, and receiver 0 for all receivers. */
export async function listDirectorySharedOut(
  { sdk }: Cloud,
  { uuid, receiverId }: { uuid: string; receiverId: number }
): Promise<CloudItemShared[]> {
  const rows = await sharedItems(await sdk.api(3).shared().out({ uuid, receiverId }), ownItems(sdk), "shared-out")
  const items = new Map<string, CloudItemShared>()
  for (const row of rows) {
    // Merge the rows of an item, which the platform lists once for each of its receivers.
    const item = items.get(row.uuid) ?? row
    item.receivers.push({ id: row.receiverId, email: row.receiverEmail })
    items.set(row.uuid, item)
  }
  return [...items.values()]
}

const sharedItems = (
  { folders, uploads }: SharedListing,
  open: Opener,
  top: "shared-in" | "shared-out"
): Promise<CloudItemShared[]> =>
  collectFulfilled<CloudItemShared>([
    ...folders.map(async folder => ({
      ...directoryOf(folder, await open.directory(folder.metadata)),
      parent: folder.parent ?? top,
      ...shareOf(folder)
    })),
    ...uploads.map(async file => ({
      ...fileOf(file, await open.file(file.metadata), file.size),
      parent: file.parent,
      ...shareOf(file)
    }))
  ])

const shareOf = ({ sharerEmail = "", sharerId = 0, receiverEmail = "", receiverId = 0 }: SharedBy) => ({
  sharerEmail,
  sharerId,
  receiverEmail,
  receiverId,
  receivers: [] as CloudReceiver[]
})

/** Collects the items as they resolve and skips those that reject. */
async function collectFulfilled<Item>(promises: Promise<Item>[]): Promise<Item[]> {
  const items: Item[] = []
  const collect = (item: Item) => items.push(item)
  await promiseAllSettledChunked(promises.map(item => item.then(collect)))
  return items
}
