import { nodeWorker } from "@/core/worker/nodeWorker"
import type { DriveFile } from "@/worker/records"

type Version = Pick<DriveFile, "uuid">

/**
 * Returns the version that has replaced `file`, or `file` itself if it is still current. Returns undefined if the file was
 * removed.
 */
export async function currentVersionOf(file: DriveFile): Promise<DriveFile | undefined> {
  if (await isCurrent(file)) return file
  const versions = await fetchVersionUUIDs(file)
  // Without versioning, saving a file deletes the former one, and only the name tells which file has replaced it.
  if (!versions) return findFile(file.parent, ({ name }) => name === file.name)
  for (const uuid of versions) {
    if (!(await isCurrent({ uuid }))) continue
    const { parent } = await nodeWorker.proxy("fetchFileLocation", { uuid })
    return findFile(parent, version => version.uuid === uuid)
  }
  return undefined
}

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
