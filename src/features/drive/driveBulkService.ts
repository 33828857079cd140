/*
 * Applies the single-item actions of `driveService` to a whole selection. Questions about a
 * target, contacts, a colour or a confirmation come first, and an empty or cancelled answer ends
 * the action. Then `forEach` starts the action for each item with its own loader and prompt turned
 * off, under one shared loader. Trashing exactly one item is the exception: it goes straight to
 * `driveService`, which asks its own question.
 */
import { confirm } from "@/core/prompts/confirm"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { t } from "@/core/text/i18n"
import { downloads } from "@/device/downloads"
import type { ContactRecord, DriveItem } from "@/worker/records"
import { driveService } from "./driveService"
import { isKnownToBeEmpty } from "./queries/directorySize"
import type { DriveItemsQueryParams } from "./queries/driveItems"
import { askForColor, askForContacts, askForTarget } from "./service/itemActions"

interface BulkAction {
  items: DriveItem[]
  /** The list that the selection was made in. */
  queryParams?: DriveItemsQueryParams
  disableLoader?: boolean
}

interface ConfirmedBulkAction extends BulkAction {
  disableAlertPrompt?: boolean
}

/**
 * Actions on several items, with one confirmation and one loader for all. Items that an action does not apply to are
 * skipped.
 */
export const driveBulkService = {
  async shareItems({ contacts: given, ...bulk }: BulkAction & { contacts?: ContactRecord[] }): Promise<void> {
    // Checked before asking, so that an empty selection does not open the choice of contacts.
    if (bulk.items.length === 0) return
    const contacts = given ?? (await askForContacts())
    if (contacts.length === 0) return
    await forEach(bulk, action => driveService.shareItem({ ...action, contacts, disableAlert: true }))
  },

  // The target state is given for the whole selection. Without it, each item would flip its own
  // state, and a mixed selection would stay mixed.
  toggleItemsFavorite: ({ favorite, ...bulk }: BulkAction & { favorite: boolean }): Promise<void> =>
    forEach(bulk, action => driveService.toggleItemFavorite({ ...action, favorite })),

  async changeDirectoryColors({ color: given, ...bulk }: BulkAction & { color?: string }): Promise<void> {
    if (bulk.items.length === 0) return
    const color = given ?? (await askForColor())
    if (color) await forEach(bulk, action => driveService.changeDirectoryColor({ ...action, color }))
  },

  async moveItems({ parent: given, ...bulk }: BulkAction & { parent?: string }): Promise<void> {
    if (bulk.items.length === 0) return
    const parent = given ?? (await askForTarget(bulk.items))
    if (parent) await forEach(bulk, action => driveService.moveItem({ ...action, parent }))
  },

  removeSharedOutItems: confirmed("removeSharedOutItems", action =>
    driveService.removeItemSharedOut({ ...action, allReceivers: true })
  ),
  removeSharedInItems: confirmed("removeSharedInItems", driveService.removeItemSharedIn),
  disablePublicLinks: confirmed("disablePublicLinks", driveService.disableItemPublicLink),
  async trashItems({ items, ...options }: ConfirmedBulkAction): Promise<void> {
    // Taking the first two items tells a single one from none or several. The question for a
    // single item contains its name. An empty selection goes to `trashSeveralItems`, which stops
    // at a count of 0.
    const [item, another] = items
    if (item && !another) await driveService.trashItem({ ...options, item })
    else await trashSeveralItems({ items, ...options })
  },
  restoreItems: (bulk: BulkAction): Promise<void> => forEach(bulk, driveService.restoreItem),
  deleteItemsPermanently: confirmed("deleteItemsPermanently", driveService.deleteItemPermanently),

  async toggleItemsOffline({ offline, ...bulk }: ConfirmedBulkAction & { offline: boolean }): Promise<void> {
    // Only removing the copies needs a confirmation; making items available offline starts at
    // once.
    if (!offline && !(await isConfirmed("removeOfflineFiles", bulk))) return
    await forEach(withContent(bulk), action => driveService.toggleItemOffline({ ...action, offline }))
  },

  saveItemsToGallery: (bulk: BulkAction): Promise<void> => forEach(withContent(bulk), driveService.saveItemToGallery),
  async downloadItems({ items: selected, ...bulk }: BulkAction): Promise<void> {
    const { queryParams } = bulk
    // The platform does not list folders in the trash, so not even an empty one can be downloaded there.
    const items = queryParams?.of === "trash" ? selected.filter(item => !isKnownToBeEmpty(item, queryParams)) : selected
    // The place is chosen once for the whole selection. With nothing left to download this is
    // false, so the user is not asked, and a cancelled choice gives null.
    const place = items.length > 0 && (await downloads.choosePlace())
    if (place) await forEach({ ...bulk, items }, action => driveService.downloadItem({ ...action, place }))
  },
  exportItems: (bulk: BulkAction): Promise<void> => forEach(withContent(bulk), driveService.exportItem)
}
export default driveBulkService

/**
 * Can be declared below the service because `trashItems` reads it only when called. `confirmed` is
 * called while the service object is being built, so it must remain a hoisted function
 * declaration.
 */
const trashSeveralItems = confirmed("trashItems", driveService.trashItem)

/**
 * The literal `true` types make the compiler reject a call that would let each item show its own
 * loader or prompt.
 */
interface SingleAction {
  item: DriveItem
  queryParams?: DriveItemsQueryParams
  disableLoader: true
  disableAlertPrompt: true
}

/** Runs the action on all items in parallel. The first failure rejects, while the other actions keep running. */
async function forEach(
  { items, queryParams, disableLoader }: BulkAction,
  work: (action: SingleAction) => Promise<void>
): Promise<void> {
  if (items.length === 0) return
  await withLoader(disableLoader, () =>
    Promise.all(items.map(item => work({ item, queryParams, disableLoader: true, disableAlertPrompt: true })))
  )
}

/**
 * Each name is part of the text keys `drive.prompts.<name>.title` and `.message`, so a new one
 * needs both texts.
 */
type Question =
  | "removeSharedOutItems"
  | "removeSharedInItems"
  | "disablePublicLinks"
  | "trashItems"
  | "deleteItemsPermanently"
  | "removeOfflineFiles"

function confirmed(question: Question, work: (action: SingleAction) => Promise<void>) {
  return async (bulk: ConfirmedBulkAction): Promise<void> => {
    if (await isConfirmed(question, bulk)) await forEach(bulk, work)
  }
}

async function isConfirmed(question: Question, bulk: ConfirmedBulkAction): Promise<boolean> {
  const count = bulk.items.length
  const prompt = {
    title: t(`drive.prompts.${question}.title`),
    message: t(`drive.prompts.${question}.message`, { count })
  }
  // The count is checked first: an empty selection gives false without a prompt, and the action
  // does not run.
  return count > 0 && confirm(prompt, bulk)
}

/**
 * Drops whatever has size 0, folders included. `downloadItems` does not use it, so a folder listed
 * with size 0 can still be downloaded.
 */
const withContent = (bulk: BulkAction): BulkAction => ({ ...bulk, items: bulk.items.filter(({ size }) => size > 0) })
