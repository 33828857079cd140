import { thumbnails } from "@/core/services/thumbnails"
import { orderItemsByType } from "@/features/drive/itemSorter"
import type { DriveItem } from "@/worker/records"

/**
 * Returns the pictures and videos of a listing that the grid can show, newest first. A name that could not be decrypted
 * has no extension, so such files drop out too.
 */
export const gridPhotos = (items: readonly DriveItem[]): DriveItem[] =>
  orderItemsByType({
    items: items.filter(({ type, size, name }) => type === "file" && size > 0 && thumbnails.canGenerate(name)),
    type: "creationDesc"
  })
