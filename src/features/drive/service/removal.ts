import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { t, withNameAbove } from "@/core/text/i18n"
import { nodeWorker } from "@/core/worker/nodeWorker"
import type { DriveItem } from "@/worker/records"
import { refreshDirectorySizes } from "../queries/directorySize"
import { type DriveItemsQueryParams, driveItemsQueryRefetch } from "../queries/driveItems"
import { fetchData as fetchPublicLinkStatus } from "../queries/itemPublicLinkStatus"
import { useGalleryStore } from "../useGalleryStore"
import { changeEntry, deselect, patchLists, removeFrom, removeItem, rootLists, without } from "./listPatches"
import type { ConfirmedAction, ItemAction, PreviewedAction } from "./options"
import { removePublicLinks } from "./publicLinks"

type Question = "deletePermanently" | "removeSharedInItem" | "removeSharedOutItem" | "disablePublicLink"

export const isConfirmed = (question: Question, action?: { disableAlertPrompt?: boolean }): Promise<boolean> =>
  confirm({ title: t(`drive.prompts.${question}.title`), message: t(`drive.prompts.${question}.message`) }, action)

let takePhotoAway = (_photo: DriveItem, request: () => Promise<void>): Promise<void> => request()

/**
 * The photos feature registers how photos are trashed or moved in its tab, so that camera upload does not bring them back.
 */
export function setPhotoRemoval(handler: typeof takePhotoAway): void {
  takePhotoAway = handler
}

/** Sends a request that trashes or moves an item of a list. */
export const takeAway = (
  item: DriveItem,
  list: DriveItemsQueryParams | undefined,
  request: () => Promise<void>
): Promise<void> => (list?.of === "photos" ? takePhotoAway(item, request) : request())

export async function trashItem(action: PreviewedAction): Promise<void> {
  // Name the item, so that a touch that hit the wrong row is noticed.
  const message = withNameAbove(action.item.name, t("drive.prompts.trashItem.message"))
  if (!(await confirm({ title: t("drive.prompts.trashItem.title"), message }, action))) return
  await removeWith(item => {
    const { type, uuid } = item
    return takeAway(item, action.queryParams, () =>
      nodeWorker.proxy(type === "directory" ? "trashDirectory" : "trashFile", { uuid })
    )
  }, action)
}

/** Deletes an item that is in the trash. It fails if another device has restored the item in the meantime. */
export async function deleteItemPermanently(action: PreviewedAction): Promise<void> {
  if (!(await isConfirmed("deletePermanently", action))) return
  await removeWith(
    ({ type, uuid }) =>
      nodeWorker.proxy(type === "directory" ? "deleteDirectory" : "deleteFile", { uuid, unlessRestored: true }),
    action
  )
}

async function removeWith(
  request: (item: DriveItem) => Promise<void>,
  { item, queryParams, listed, disableLoader, fromPreview }: PreviewedAction
): Promise<void> {
  await withLoader(disableLoader, async () => {
    await request(item)
    refreshDirectorySizes()
    await removeItem({ item, queryParams, listed })
  })
  if (fromPreview) useGalleryStore.getState().reset()
}

/** Restores an item from the trash. It reappears in its folder when that is next fetched. */
export async function restoreItem({ item, queryParams, disableLoader }: ItemAction): Promise<void> {
  await withLoader(disableLoader, async () => {
    await nodeWorker.proxy(item.type === "directory" ? "restoreDirectory" : "restoreFile", { uuid: item.uuid })
    refreshDirectorySizes()
    removeFrom([queryParams, ...rootLists("trash")], item)
    deselect(item)
  })
}

/** Removes an item that another user shares with this one. */
export async function removeItemSharedIn(action: PreviewedAction): Promise<void> {
  const { item, queryParams, disableLoader, fromPreview } = action
  if (!item.isShared || !(await isConfirmed("removeSharedInItem", action))) return

  await withLoader(disableLoader, async () => {
    await nodeWorker.proxy("removeSharedItem", { uuid: item.uuid })
    removeFrom([queryParams, ...rootLists("sharedIn")], item)
  })
  if (fromPreview) useGalleryStore.getState().reset()
}

/** Stops sharing an item with its first receiver, or with all. Its row is removed when no receiver is left. */
export async function removeItemSharedOut(action: ConfirmedAction & { allReceivers?: boolean }): Promise<void> {
  const { item, queryParams, disableLoader, allReceivers } = action
  const { uuid, receiverId, receivers = [] } = item
  if (!item.isShared || receiverId === undefined) return
  if (!(await isConfirmed("removeSharedOutItem", action))) return

  await withLoader(disableLoader, async () => {
    for (const id of new Set([receiverId, ...(allReceivers ? receivers.map(({ id }) => id) : [])])) {
      await nodeWorker.proxy("stopSharingItem", { uuid, receiverId: id })
      patchLists([queryParams, ...rootLists("sharedOut")], items => withoutReceiver(items, item, id))
    }
  })
}

function withoutReceiver(items: DriveItem[], item: DriveItem, receiverId: number): DriveItem[] {
  const receivers = items.find(({ uuid }) => uuid === item.uuid)?.receivers?.filter(({ id }) => id !== receiverId)
  const next = receivers?.[0]
  if (!next) return without(items, item)
  return changeEntry(items, item, entry => ({ ...entry, receivers, receiverId: next.id, receiverEmail: next.email }))
}

/** Deletes all public links of an item, including those of a file's other versions. */
export async function disableItemPublicLink(action: ConfirmedAction): Promise<void> {
  const { item, queryParams, disableLoader } = action
  if (!(await isConfirmed("disablePublicLink", action))) return

  await withLoader(disableLoader, async () => {
    const { links } = await fetchPublicLinkStatus({ item })
    // The link was disabled elsewhere, so the list is outdated.
    if (links.length === 0) return queryParams && driveItemsQueryRefetch(queryParams)
    await removePublicLinks(links)
    for (const { item } of links) {
      removeFrom([queryParams, ...rootLists("links")], item)
      deselect(item)
    }
  })
}
