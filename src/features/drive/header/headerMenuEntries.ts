/*
 * Decides which entries the dropdown of a drive list holds, purely from the state passed in. An
 * entry carries an action key instead of a handler, so whoever receives the menu has to map keys
 * to work. Conditions that are not met leave false in the arrays, and headerMenuEntries removes
 * these at the end. The selection and bulk builders are exported with their false values still
 * inside, so another caller has to filter them as well.
 */
import { t, translateMemoized } from "@/core/text/i18n"
import { getPreviewType } from "@/core/utils/previewType"
import { createDropdownItem, createDropdownSubMenu, type MenuEntry, type MenuItem } from "@/ui/menus/menuItems"
import type { DriveItem } from "@/worker/records"
import type { OrderByType } from "../itemSorter"
import { listingKind, type MenuText } from "../menuTexts"
import { isKnownToBeEmpty } from "../queries/directorySize"
import type { DriveItemsQueryParams } from "../queries/driveItems"
import type { HeaderMenuAction } from "./useHeaderMenu"

/** The sort orders that the menu offers, each in both directions. */
const SORTINGS = ["name", "size", "uploadDate", "lastModified", "type"] as const

/**
 * Derived from the list above, so a field added there must also have its texts and its ascending
 * and descending orders, or the template strings below stop compiling.
 */
type Sorting = (typeof SORTINGS)[number]

/** Returns the menu's sort field for an order. Orders that the menu does not offer are treated as sorting by name. */
const sortingOf = (orderBy: OrderByType | undefined): Sorting =>
  SORTINGS.find(sorting => orderBy === `${sorting}Asc` || orderBy === `${sorting}Desc`) ?? "name"

interface State {
  queryParams: DriveItemsQueryParams
  /** Whether the list is shown in the drive tab. */
  inDrive: boolean
  online: boolean
  selectedItems: readonly DriveItem[]
  /** The number of items that match the current search. */
  visibleCount: number
  gridMode: boolean
  /**
   * While this is undefined, the sort menu falls back to the name field but marks none of its
   * choices as checked.
   */
  orderBy: OrderByType | undefined
}

/**
 * Builds the header menu of a drive list: navigation and view options, or the bulk actions while items are selected.
 */
export function headerMenuEntries(state: State): MenuEntry[] {
  const { inDrive, online, selectedItems, visibleCount, gridMode, orderBy } = state
  const selecting = selectedItems.length > 0
  // The order here is the order on screen. Transfers stay reachable offline and outside the drive
  // tab, whereas settings and trash need both the tab and a connection.
  const entries: (MenuEntry | false)[] = [
    !selecting && entry("transfers", translateMemoized("drive.header.rightView.dropdown.transfers"), "wifi"),
    !selecting && inDrive && online && entry("settings", translateMemoized("tabBar.settings"), "cog-outline"),
    !selecting &&
      inDrive &&
      online &&
      entry("trash", translateMemoized("drive.header.title.trash"), "trash-can-outline"),
    ...selectionEntries(selectedItems.length, visibleCount),
    gridMode
      ? entry("listMode", translateMemoized("drive.header.rightView.dropdown.listMode"), "format-list-bulleted")
      : entry("gridMode", translateMemoized("drive.header.rightView.dropdown.gridMode"), "grid"),
    !selecting && sortMenu(orderBy),
    ...(selecting ? bulkEntries(state) : [])
  ]
  return entries.filter(shown => shown !== false)
}

/**
 * Compares counts only, not which items are selected. With 2 of 5 selected both entries appear,
 * with 5 of 5 only deselecting, and with an empty list neither. A search that leaves fewer matches
 * than there are selected items also hides selecting all.
 */
export const selectionEntries = (selectedCount: number, visibleCount: number): (MenuEntry | false)[] => [
  selectedCount < visibleCount && entry("selectAll", text("selectAll"), "check-circle-outline"),
  selectedCount > 0 && entry("deselectAll", text("deselectAll"), "check-circle-outline")
]

/**
 * Lists the fields first and then the two directions of the current field. For "sizeDesc" the
 * current field is "size": its row is checked, and of the two direction rows "sizeAsc" is
 * unchecked and "sizeDesc" checked.
 */
function sortMenu(orderBy: OrderByType | undefined): MenuEntry {
  const current = sortingOf(orderBy)
  const sortText = (sorting: Sorting, part: "title" | "ascendingTitle" | "descendingTitle") =>
    translateMemoized(`drive.header.rightView.dropdown.sortBy.${sorting}.${part}`)
  // A field row has the bare field as its key, such as "size", and counts as checked for both of
  // its orders. A direction row has the full order as its key, such as "sizeAsc", and is checked
  // for that one alone. The handler can tell the two apart by the key.
  const choice = (actionKey: Sorting | OrderByType, title: string, ...orders: OrderByType[]): MenuItem =>
    createDropdownItem({
      actionKey,
      title,
      state: { checked: orderBy !== undefined && orders.includes(orderBy) },
      // Keep the menu open, so that the user can choose the direction next.
      keepOpenOnPress: true
    })
  return createDropdownSubMenu(
    {
      title: translateMemoized("drive.header.rightView.dropdown.sortBy.sortBy"),
      subTitle: sortText(current, "title"),
      iOSItemSize: "large",
      iOSType: "dropdown"
    },
    [
      ...SORTINGS.map(sorting => choice(sorting, sortText(sorting, "title"), `${sorting}Asc`, `${sorting}Desc`)),
      createDropdownSubMenu({ title: "", iOSItemSize: "large", iOSType: "inline" }, [
        choice(`${current}Asc`, sortText(current, "ascendingTitle"), `${current}Asc`),
        choice(`${current}Desc`, sortText(current, "descendingTitle"), `${current}Desc`)
      ])
    ]
  )
}

/**
 * Expects at least one selected item. For an empty selection the check that every item is a
 * directory would hold, and the colour entry would be offered with nothing to colour.
 */
export function bulkEntries({
  queryParams,
  online,
  selectedItems
}: Pick<State, "queryParams" | "online" | "selectedItems">): (MenuEntry | false)[] {
  const kind = listingKind(queryParams)
  // Includes the connection check, so entries guarded by this need no separate one.
  const isOwn = online && !["sharedIn", "offline", "trash"].includes(kind)
  const isFile = ({ type }: DriveItem) => type === "file"
  // Goes by the file name alone; the content is not inspected.
  const isMedia = (item: DriveItem) => isFile(item) && ["image", "video"].includes(getPreviewType(item.name))
  // Empty items are skipped by a download, so they must not keep the others from it.
  const withContent = selectedItems.filter(item => !isKnownToBeEmpty(item, queryParams))
  // The length check matters because every() is true for an empty array, which would offer a
  // download when all selected items are known to be empty. In the trash, one folder that is not
  // known to be empty blocks the download for the whole selection, including its files.
  const isLoadable =
    online &&
    kind !== "offline" &&
    withContent.length > 0 &&
    // The platform does not list the content of a folder in the trash.
    withContent.every(item => isFile(item) || kind !== "trash")
  const count = selectedItems.length
  // The count covers the whole selection, including empty items that a download would skip. Photos
  // lists use the wording without a number.
  const counted = (title: "share" | "favorite" | "move" | "trash") =>
    kind === "photos" ? text(title) : t(`drive.list.item.menu.${title}`, { count })
  // A single favorite is enough to switch the entry: with 1 favorite among 3 items, the menu
  // offers to unfavorite. When nothing can be loaded, the download submenu stays in place without
  // entries. Removing offline copies is the one action here that works without a connection.
  return [
    createDropdownSubMenu(
      { title: text("download"), iOSItemSize: "large" },
      isLoadable
        ? [
            entry("bulkDownload", text("download"), "file-download-outline"),
            ...(withContent.every(isMedia) ? [entry("bulkSaveToGallery", text("saveToGallery"), "image-outline")] : []),
            ...(withContent.every(isFile)
              ? [entry("bulkMakeAvailableOffline", text("makeAvailableOffline"), "arrow-down-circle-outline")]
              : [])
          ]
        : []
    ),
    isOwn && entry("bulkShare", counted("share"), "send-outline"),
    isOwn &&
      (selectedItems.some(({ favorited }) => favorited)
        ? entry("bulkUnfavorite", text("unfavorite"), "heart-outline")
        : entry("bulkFavorite", counted("favorite"), "heart-outline")),
    isOwn &&
      selectedItems.every(({ type }) => type === "directory") &&
      entry("bulkColor", text("color"), "palette-outline"),
    isOwn && kind !== "photos" && entry("bulkMove", counted("move"), "folder-cog-outline"),
    online && kind === "sharedOut" && destructive("bulkRemoveSharedOut", text("removeSharedOut"), "delete-off-outline"),
    online && kind === "links" && destructive("bulkDisablePublicLink", text("disablePublicLink"), "link"),
    online && kind === "sharedIn" && destructive("bulkRemoveSharedIn", text("removeSharedIn"), "delete-off-outline"),
    isOwn && destructive("bulkTrash", counted("trash"), "trash-can-outline"),
    kind === "offline" && destructive("bulkRemoveOffline", text("removeOffline"), "delete-off-outline"),
    online && kind === "trash" && entry("bulkRestore", text("restore"), "repeat"),
    online && kind === "trash" && destructive("bulkDeletePermanently", text("deletePermanently"), "trash-can-outline")
  ]
}

/**
 * Takes no count, which is why numbered titles go through t in bulkEntries instead.
 */
const text = (title: MenuText): string => translateMemoized(`drive.list.item.menu.${title}`)

/**
 * Typing the key as HeaderMenuAction makes a misspelled action fail to compile. Sort rows are
 * built separately, since they need a checked state and no icon.
 */
export const entry = (
  actionKey: HeaderMenuAction,
  title: string,
  icon: NonNullable<MenuItem["icon"]>["name"]
): MenuItem => createDropdownItem({ actionKey, title, icon: { name: icon } })

const destructive = (...args: Parameters<typeof entry>): MenuItem => ({ ...entry(...args), destructive: true })
