import type { DriveDirectory } from "@/worker/records"

/**
 * Creates a placeholder record for a folder of which only the parent and name are known, until a listing is fetched.
 */
export function newDirectory({ uuid, name, parent }: { uuid: string; name: string; parent: string }): DriveDirectory {
  const now = Date.now()
  return {
    type: "directory",
    uuid,
    name,
    parent,
    size: 0,
    color: null,
    lastModified: now,
    timestamp: now,
    favorited: false,
    isShared: false,
    selected: false
  }
}
