import { paths, uuidPath } from "@/core/storage/paths"
import { extensionOf } from "@/core/utils/fileNames"
import type { DriveItem } from "@/worker/records"

/** Returns the path of a file's offline copy. It keeps the extension, which viewers use to detect the file type. */
export const offlineCopyPath = ({ uuid, name }: Pick<DriveItem, "uuid" | "name">): string =>
  uuidPath(paths.offlineFiles(), uuid, extensionOf(name))
