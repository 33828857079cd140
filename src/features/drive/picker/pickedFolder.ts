import { eventBus } from "@/core/eventBus"
import { cache } from "@/core/storage/cache"
import type { DriveDirectory, DriveItem } from "@/worker/records"
import { newDirectory } from "../newDirectory"
import type { DriveItemsQueryParams } from "../queries/driveItems"
import type { PickedFolder } from "./usePickedFolder"

export const listOf = (parent: string): DriveItemsQueryParams => ({ parent, of: "drive", receiverId: 0 })

/** Sends the picker's response, which is a cancellation if `items` is omitted. Only the first response counts. */
export const answerPicker = (id = "none", items?: DriveItem[]): void =>
  eventBus.emit("selectDriveItems", {
    type: "response",
    data: items ? { id, cancelled: false, items } : { id, cancelled: true }
  })

/** Returns the folder's display name, or undefined if it is not cached. */
export const nameOf = ({ parent, isRoot }: PickedFolder): string | undefined =>
  isRoot ? "Cloud Drive" : cache.directoryUUIDToName.get(parent)

/**
 * Builds an item for the current folder. Its real record is in the parent's listing, which may not have been fetched.
 */
export const toDirectory = (folder: PickedFolder): DriveDirectory =>
  newDirectory({ uuid: folder.parent, name: nameOf(folder) ?? "Directory", parent: folder.parent })
