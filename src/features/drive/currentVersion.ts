import { isUUID } from "@/core/utils/texts"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { DriveFile, DriveItem, DriveListing } from "@/worker/records"
import { listingKind } from "./menuTexts"
import type { DriveItemsQueryParams } from "./queries/driveItems"

type Version = Pick<DriveFile, "uuid">

/**
 * Returns the version that has replaced `file`, or `file` itself if it is still current. Returns undefined if the file was
 * removed.
 */
export async function currentVersionOf(file: DriveFile): Promise<DriveFile | undefined> {
  if (await isCurrent(file)) return file
  const versions = await fetchVersionUUIDs(file)
  // Without versioning, saving a file deletes the former one, and only the name tells which file has replaced it.
  // The list of the user's shares names no folder.
  if (!versions) return isUUID(file.parent) ? findFile(file.parent, ({ name }) => name === file.name) : undefined
  for (const uuid of versions) {
    if (!(await isCurrent({ uuid }))) continue
    const { parent } = await nodeWorker.proxy("fetchFileLocation", { uuid })
    return findFile(parent, version => version.uuid === uuid)
  }
  return undefined
}

/**
 * Returns the file as it is now for a row of a list. The lists of links and shares keep showing the version that was linked
 * or shared, whose key and metadata must not be used to change the file. Items of other lists are returned as they are.
 */
export async function currentItemOf(item: DriveItem, list: DriveItemsQueryParams | undefined): Promise<DriveItem> {
  const isOutdated = item.type === "file" && list && !isUUID(list.parent) && KEEP_VERSIONS.includes(listingKind(list))
  return isOutdated ? ((await currentVersionOf(item)) ?? item) : item
}

const KEEP_VERSIONS: DriveListing[] = ["links", "sharedOut"]

/** Returns the UUIDs of a file's versions, the newest first, or undefined if the platform no longer knows the file. */
export async function fetchVersionUUIDs({ uuid }: Version): Promise<string[] | undefined> {
  try {
    const { versions } = await nodeWorker.proxy("fetchFileVersions", { uuid })
    return versions.sort((a, b) => b.timestamp - a.timestamp).map(version => version.uuid)
  } catch (error) {
    if (error instanceof Error && error.name === "APIError") return undefined
    throw error
  }
}

const isCurrent = ({ uuid }: Version): Promise<boolean> => nodeWorker.proxy("isCurrentFileVersion", { uuid })

async function findFile(parent: string, matches: (file: DriveFile) => boolean): Promise<DriveFile | undefined> {
  const items = await nodeWorker.proxy("fetchCloudItems", { parent, of: "drive", receiverId: 0 })
  return items.filter(item => item.type === "file").find(matches)
}
