/*
 * Builds the menu of a drive item and runs the action that the user picks from it. The hook
 * gathers the item's state, such as its selection and offline copy, and itemMenuEntries turns that
 * into entries. A pressed entry is looked up by its key in a table of actions, which mostly hand
 * over to driveService. Failures of these actions end in one handler, which shows the error and
 * may refetch the list.
 */
import { router } from "expo-router"
import { useHasInternet } from "@/core/query/netInfo"
import { isSelected, toggled } from "@/core/utils/selection"
import type { MenuEntry, MenuItem } from "@/ui/menus/menuItems"
import { packRecord } from "@/ui/routeRecord"
import type { DriveItem } from "@/worker/records"
import { currentItemOf } from "./currentVersion"
import { driveService } from "./driveService"
import { itemMenuEntries, type MenuPlace } from "./itemMenuEntries"
import { openFolder } from "./openItem"
import { isKnownToBeEmpty } from "./queries/directorySize"
import type { DriveItemsQueryParams } from "./queries/driveItems"
import { useFileOfflineStatusQuery } from "./queries/fileOfflineStatus"
import { showActionError } from "./showActionError"
import { useDriveStore } from "./useDriveStore"
import { useGalleryStore } from "./useGalleryStore"
import { usePhotosStore } from "./usePhotosStore"

interface ItemMenuOptions {
  item: DriveItem
  /** The list that the item is shown in. */
  queryParams: DriveItemsQueryParams
  /**
   * Decides which selection "select" changes, and whether a removal is reported as coming from the
   * preview.
   */
  place?: MenuPlace
}

/** Returns the props for an item's menu: `<Menu type="context" {...useItemMenu({ item, queryParams })}>`. */
export function useItemMenu(options: ItemMenuOptions): {
  items: MenuEntry[]
  onItemPress: (entry: MenuItem) => void
} {
  const { item } = options
  const online = useHasInternet()
  // Subscribes to a boolean instead of the whole list, so selecting other items does not render
  // this menu again.
  const inDrive = useDriveStore(({ selectedItems }) => isSelected(selectedItems, item))
  const inPhotos = usePhotosStore(({ selectedItems }) => isSelected(selectedItems, item))
  const { data: offlineStatus } = useFileOfflineStatusQuery(item)
  return {
    items: itemMenuEntries({
      ...options,
      online,
      selected: inDrive || inPhotos,
      isEmpty: isKnownToBeEmpty(item, options.queryParams),
      hasCopy: offlineStatus?.exists === true
    }),
    // The entry's key is a plain string, so it is checked before the lookup. Entries with an
    // unknown key do nothing.
    onItemPress: ({ actionKey }) => {
      if (!isAction(actionKey)) return
      // Some actions return a promise and others nothing. Wrapping the result lets one catch
      // handle the rejections of all.
      void Promise.resolve(ACTIONS[actionKey](options)).catch((error: unknown) =>
        showActionError(error, options.queryParams)
      )
    }
  }
}

/**
 * The `satisfies` below checks each action's signature but keeps the exact keys, from which
 * ItemMenuAction is derived.
 */
const ACTIONS = {
  select({ item, place }) {
    // Photos have a selection of their own, and every other place shares that of the drive lists.
    const store = place === "photos" ? usePhotosStore : useDriveStore
    // The function form works on the selection at the time of the press, not the one from the last
    // render.
    store.getState().setSelectedItems(items => toggled(items, item))
  },
  // Folders shared by other users can only be fetched through the "sharedIn" listing.
  openDirectory: ({ item, queryParams }) => openFolder(item, queryParams.of === "sharedIn" ? "sharedIn" : "drive"),
  rename: ({ item, queryParams }) => driveService.renameItem({ item, queryParams }),
  color: ({ item, queryParams }) => driveService.changeDirectoryColor({ item, queryParams }),
  // Looks up the current version first, because the item held by the menu may be older.
  info: async ({ item, queryParams }) => driveService.showItemInfo(await currentItemOf(item, queryParams)),
  favorite: ({ item, queryParams }) => driveService.toggleItemFavorite({ item, queryParams }),
  // The gallery must be gone before the next screen opens, so closing it is awaited first. The
  // same holds for the public link, version history and move actions.
  async share({ item, queryParams }) {
    await closeGallery()
    await driveService.shareItem({ item, queryParams })
  },
  async publicLink({ item }) {
    await closeGallery()
    router.push({ pathname: "/editPublicLink", params: { item: packRecord(item) } })
  },
  async versionHistory({ item, queryParams }) {
    await closeGallery()
    // The route receives a packed copy of the item, so the current version is fetched before
    // navigating.
    const current = await currentItemOf(item, queryParams)
    router.push({ pathname: "/fileVersionHistory", params: { item: packRecord(current) } })
  },
  async move({ item, queryParams }) {
    await closeGallery()
    await driveService.moveItem({ item, queryParams })
  },
  export: ({ item, queryParams }) => driveService.exportItem({ item, queryParams }),
  // These actions show their progress in the transfers list, so they need no loader.
  download: ({ item, queryParams }) => driveService.downloadItem({ item, queryParams, disableLoader: true }),
  makeOffline: ({ item, queryParams }) =>
    driveService.toggleItemOffline({ item, queryParams, offline: true, disableLoader: true }),
  // Unlike makeOffline, this passes no listing and leaves the loader at its default.
  removeOffline: ({ item }) => driveService.toggleItemOffline({ item, offline: false }),
  saveToGallery: ({ item, queryParams }) => driveService.saveItemToGallery({ item, queryParams }),
  // Only the place "preview" gives true here. A missing place counts as a list.
  trash: ({ item, queryParams, place }) =>
    driveService.trashItem({ item, queryParams, fromPreview: place === "preview" }),
  restore: ({ item, queryParams }) => driveService.restoreItem({ item, queryParams }),
  deletePermanently: ({ item, queryParams, place }) =>
    driveService.deleteItemPermanently({ item, queryParams, fromPreview: place === "preview" }),
  removeSharedIn: ({ item, queryParams, place }) =>
    driveService.removeItemSharedIn({ item, queryParams, fromPreview: place === "preview" }),
  removeSharedOut: ({ item, queryParams }) => driveService.removeItemSharedOut({ item, queryParams }),
  disablePublicLink: ({ item, queryParams }) => driveService.disableItemPublicLink({ item, queryParams })
} satisfies Record<string, (options: ItemMenuOptions) => void | Promise<void>>

export type ItemMenuAction = keyof typeof ACTIONS

/**
 * Object.hasOwn ignores inherited names, so a key such as "toString" is not taken for an action.
 */
const isAction = (actionKey: string): actionKey is ItemMenuAction => Object.hasOwn(ACTIONS, actionKey)

/**
 * In milliseconds. It has to last at least as long as the closing animation.
 */
const GALLERY_CLOSING_TIME = 500

/** Closes the gallery and waits for its animation, because it would cover the screen that opens next. */
async function closeGallery(): Promise<void> {
  // Read through getState, because this runs in an event and not during a render, where a hook
  // could be used.
  const { visible, reset } = useGalleryStore.getState()
  // Without an open gallery the action continues with no delay.
  if (!visible) return
  // Resetting starts the closing, so the wait has to come after it.
  reset()
  await new Promise(resolve => setTimeout(resolve, GALLERY_CLOSING_TIME))
}
