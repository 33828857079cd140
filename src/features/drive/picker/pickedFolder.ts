import { eventBus } from "@/core/eventBus"
import { cache } from "@/core/storage/cache"
import type { DriveDirectory, DriveItem } from "@/worker/records"
import { newDirectory } from "../newDirectory"
import type { DriveItemsQueryParams } from "../queries/driveItems"
import type { PickedFolder } from "./usePickedFolder"

export const listOf = (parent: string): DriveItemsQueryParams => ({ parent, of: "drive", receiverId: 0 })

/** Without items the user has chosen nothing. Only the first answer counts. */
export const answerPicker = (id = "none", items?: DriveItem[]): void =>
  eventBus.emit("selectDriveItems", {
    type: "response",
    data: items ? { id, cancelled: false, items } : { id, cancelled: true }
  })

/** Nothing for a folder whose name is not known. */
export const nameOf = ({ parent, isRoot }: PickedFolder): string | undefined =>
  isRoot ? "Cloud Drive" : cache.directoryUUIDToName.get(parent)

/** The folder in view as what was chosen. Its own record lies in a list that may never have been fetched. */
export const toDirectory = (folder: PickedFolder): DriveDirectory =>
  newDirectory({ uuid: folder.parent, name: nameOf(folder) ?? "Directory", parent: folder.parent })
