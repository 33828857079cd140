import { paths, uuidPath } from "@/core/storage/paths"
import { extensionOf } from "@/core/utils/fileNames"
import type { DriveItem } from "@/worker/records"

/** Where a file's copy lies while it is kept offline. Viewers go by the extension. */
export const offlineCopyPath = ({ uuid, name }: Pick<DriveItem, "uuid" | "name">): string =>
  uuidPath(paths.offlineFiles(), uuid, extensionOf(name))
