/*
 * Turns the current list, selection, search term and view settings into the entries of a header
 * menu, and routes a press to its effect. A pressed key is tested as a sort order first, then as a
 * bulk action, and last as one of the hook's own list actions. Bulk actions go through
 * `startBulkAction`, which empties the shared selection and hands the former items to
 * `driveBulkService`. The `BULK_ACTIONS` table is the source of both the `BulkAction` type and the
 * runtime check for it.
 */
import { useMemo } from "react"
import { router } from "expo-router"
import { useHasInternet } from "@/core/query/netInfo"
import type { MenuEntry, MenuItem } from "@/ui/menus/menuItems"
import type { DriveItem } from "@/worker/records"
import { driveBulkService } from "../driveBulkService"
import { isOrderByType } from "../itemSorter"
import { matchingItems } from "../matchingItems"
import { type DriveItemsQueryParams, useDriveItemsQuery } from "../queries/driveItems"
import { showActionError } from "../showActionError"
import { useDriveStore } from "../useDriveStore"
import { useGridMode, useOrderBy } from "../viewSettings"
import { headerMenuEntries } from "./headerMenuEntries"

/** Returns the entries and the press handler for the menu in a drive list's header. */
export function useHeaderMenu({ queryParams, inDrive }: { queryParams: DriveItemsQueryParams; inDrive: boolean }): {
  items: MenuEntry[]
  onItemPress: (entry: MenuItem) => void
} {
  const online = useHasInternet()
  const { selectedItems, searchTerm, setSelectedItems } = useDriveStore()
  const { data } = useDriveItemsQuery(queryParams, { enabled: false })
  // Select all and the visible count both use this filtered list, so a search narrows them
  // together. Without data the list is empty.
  const visibleItems = useMemo(() => matchingItems(data ?? [], searchTerm), [data, searchTerm])
  const [gridMode, setGridMode] = useGridMode(queryParams.parent)
  const [orderBy, setOrderBy] = useOrderBy()

  // The wide key type lets a press look up a plain string and get undefined, while `satisfies`
  // still makes the compiler demand a handler for each `ListAction`.
  const actions: Partial<Record<string, () => void>> = {
    transfers: () => router.push("/transfers"),
    settings: () => router.push("/settings"),
    trash: () => router.push(inDrive ? "/drive/trash" : "/home/trash"),
    selectAll: () => setSelectedItems([...visibleItems]),
    deselectAll: () => setSelectedItems([]),
    listMode: () => setGridMode(false),
    gridMode: () => setGridMode(true)
  } satisfies Record<ListAction, () => void>
  return {
    items: headerMenuEntries({
      queryParams,
      inDrive,
      online,
      selectedItems,
      visibleCount: visibleItems.length,
      gridMode,
      orderBy
    }),
    onItemPress({ actionKey }) {
      // Choosing a sort field always starts in ascending order, whatever the previous direction was.
      const order = [actionKey, `${actionKey}Asc`].find(isOrderByType)
      // For example, "name" is no order itself but "nameAsc" is, so "nameAsc" is stored. A key
      // that already names a full order, such as "sizeDesc", matches first and is stored
      // unchanged.
      if (order) setOrderBy(order)
      else if (isBulkAction(actionKey)) startBulkAction(actionKey, queryParams, useDriveStore.getState())
      else actions[actionKey]?.()
    }
  }
}

interface Selection {
  selectedItems: DriveItem[]
  setSelectedItems: (items: DriveItem[]) => void
}

/** Clears the selection and runs the action on the items that were selected. */
export function startBulkAction(action: BulkAction, queryParams: DriveItemsQueryParams, selection: Selection): void {
  // Holds on to the selected array before the store gets a new, empty one, so the action still has
  // its items.
  const { selectedItems: items, setSelectedItems } = selection
  if (items.length === 0) return
  setSelectedItems([])
  BULK_ACTIONS[action]({ items, queryParams }).catch((error: unknown) => showActionError(error, queryParams))
}

/**
 * `satisfies` checks the handlers but keeps the literal keys, so a new entry here also extends
 * `BulkAction` and `isBulkAction`.
 */
const BULK_ACTIONS = {
  bulkShare: selection => driveBulkService.shareItems(selection),
  bulkFavorite: selection => driveBulkService.toggleItemsFavorite({ ...selection, favorite: true }),
  bulkUnfavorite: selection => driveBulkService.toggleItemsFavorite({ ...selection, favorite: false }),
  bulkColor: selection => driveBulkService.changeDirectoryColors(selection),
  bulkMove: selection => driveBulkService.moveItems(selection),
  bulkRemoveSharedOut: selection => driveBulkService.removeSharedOutItems(selection),
  bulkDisablePublicLink: selection => driveBulkService.disablePublicLinks(selection),
  bulkTrash: selection => driveBulkService.trashItems(selection),
  bulkRemoveSharedIn: selection => driveBulkService.removeSharedInItems(selection),
  bulkRemoveOffline: ({ items }) => driveBulkService.toggleItemsOffline({ items, offline: false }),
  bulkRestore: selection => driveBulkService.restoreItems(selection),
  bulkDeletePermanently: selection => driveBulkService.deleteItemsPermanently(selection),
  // These actions show their progress in the transfers list, so they need no loader.
  bulkDownload: selection => driveBulkService.downloadItems({ ...selection, disableLoader: true }),
  bulkSaveToGallery: selection => driveBulkService.saveItemsToGallery({ ...selection, disableLoader: true }),
  bulkMakeAvailableOffline: selection =>
    driveBulkService.toggleItemsOffline({ ...selection, offline: true, disableLoader: true })
} satisfies Record<string, (selection: { items: DriveItem[]; queryParams: DriveItemsQueryParams }) => Promise<void>>

type BulkAction = keyof typeof BULK_ACTIONS
type ListAction = "transfers" | "settings" | "trash" | "selectAll" | "deselectAll" | "listMode" | "gridMode"

export type HeaderMenuAction = BulkAction | ListAction

/**
 * Tests own keys only, so inherited names such as "toString" do not count as bulk actions.
 */
export const isBulkAction = (actionKey: string): actionKey is BulkAction => Object.hasOwn(BULK_ACTIONS, actionKey)
