import type { DriveDirectory } from "@/worker/records"

/** A folder of which only place and name are known, until a listing brings its own record. */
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
