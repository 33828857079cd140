import { createQueryModule } from "@/core/query/createQueryModule"
import { cache } from "@/core/storage/cache"
import { sqlite } from "@/core/storage/sqlite"
import { isUUID } from "@/core/utils/texts"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { DriveItem, DriveListing } from "@/worker/records"

/** The parameters that identify one listing. */
export interface DriveItemsQueryParams {
  /** A folder's UUID, or the name of a special list such as "recents" or "shared-in". */
  parent: string
  of: DriveListing
  /** Inside a folder that the user shares, the id of the receiver. Otherwise 0. */
  receiverId: number
}

export const FETCH_DRIVE_ITEMS_POSSIBLE_OF = [
  "drive",
  "favorites",
  "recents",
  "sharedIn",
  "sharedOut",
  "trash",
  "links",
  "photos",
  "offline"
] as const satisfies readonly DriveListing[]

/** Returns whether items can be added to a listing, which requires a real folder that the user owns. */
export const canUploadTo = ({ of, parent }: DriveItemsQueryParams): boolean =>
  (of === "drive" || of === "sharedOut") && isUUID(parent)

/** The items of a folder or list, in no particular order. */
export const {
  BASE_QUERY_KEY,
  fetchData,
  useData: useDriveItemsQuery,
  update: driveItemsQueryUpdate,
  patch: driveItemsQueryPatch,
  refetch: driveItemsQueryRefetch,
  get: driveItemsQueryGet,
  read: driveItemsQueryRead
} = createQueryModule({
  name: "useDriveItemsQuery",
  hasParams: true,
  fetch: async (params: DriveItemsQueryParams) => {
    const items = await load(params)
    rememberFolderNames(foldersIn(items))
    return items
  },
  empty: [],
  onRestore: { select: foldersIn, apply: rememberFolderNames },
  // The offline list is read from the device and needs no network.
  local: ({ of }) => of === "offline"
})

let isPhotosFolderUsable = (_parent: string): Promise<boolean> => Promise.resolve(false)

/** The photos feature owns the camera upload folder. It registers the check that runs before a "photos" listing. */
export function setPhotosFolderCheck(check: typeof isPhotosFolderUsable): void {
  isPhotosFolderUsable = check
}

type FolderName = Pick<DriveItem, "uuid" | "name">

function foldersIn(items: DriveItem[]): FolderName[] | undefined {
  const folders = items.filter(({ type }) => type === "directory").map(({ uuid, name }) => ({ uuid, name }))
  return folders.length > 0 ? folders : undefined
}

function rememberFolderNames(folders: FolderName[] = []): void {
  for (const { uuid, name } of folders) cache.directoryUUIDToName.set(uuid, name)
}

async function load({ of, parent, receiverId }: DriveItemsQueryParams): Promise<DriveItem[]> {
  if (of === "offline") return sqlite.offlineFiles.list()
  if (of === "photos" && !(await isPhotosFolderUsable(parent))) return []
  return nodeWorker.proxy("fetchCloudItems", { of, parent, receiverId })
}
