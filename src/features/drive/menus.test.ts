/*
 * Checks which actions the item menu and the header menu offer in many states. Each table row
 * holds a label, the values that differ from the defaults, and the expected actions as text.
 * `shown` flattens the visible entries into such a text, so one string comparison covers which
 * actions appear, their order and the titles of submenus.
 */
import { expect, test } from "vitest"
import { type MenuEntry, visibleEntries } from "@/ui/menus/menuItems"
import type { DriveDirectory, DriveFile, DriveItem, DriveListing } from "@/worker/records"
import { headerMenuEntries } from "./header/headerMenuEntries"
import { itemMenuEntries } from "./itemMenuEntries"

const common = { uuid: "5f0b", parent: "", lastModified: 0, timestamp: 0, isShared: false, selected: false }
const folder: DriveDirectory = { ...common, type: "directory", name: "Holiday", size: 0, color: null }
const file: DriveFile = {
  ...common,
  type: "file",
  name: "notes.txt",
  size: 5,
  mime: "text/plain",
  key: "",
  bucket: "",
  region: "",
  chunks: 1,
  version: 2
}
/**
 * Only the name differs from `file`, and the type stays text/plain. The expected `saveToGallery`
 * therefore depends on the name's extension.
 */
const picture: DriveFile = { ...file, name: "sunset.png" }
/**
 * The size alone does not make the item menu treat a file as empty in these tests: its rows also
 * pass `isEmpty`. The header menu gets only the items.
 */
const empty: DriveFile = { ...file, size: 0 }
/**
 * With this name prefix, the item menu is expected to shrink to removal alone, without even
 * `select`.
 */
const unreadable: DriveFile = { ...file, name: "CANNOT_DECRYPT_NAME_5f0b" }

/** Formats the visible actions as text, with those of a submenu after its title. */
const shown = (entries: MenuEntry[]): string =>
  visibleEntries(entries)
    .map(({ entry }) => ("items" in entry ? `${entry.title}: ${shown(entry.items)}` : entry.actionKey))
    .join(" ")

/**
 * The parent defaults to the kind, so `list("trash")` has "trash" as both. The full list of links
 * is `list("drive", "links")`, while the home screen's is `list("links")`.
 */
const list = (of: DriveListing, parent: string = of) => ({ of, parent, receiverId: 0 })
const inDrive = list("drive", "f3b0c1d2-0000-4000-8000-000000000000")

/**
 * The actions that end the menu of a file with content, in a drive folder and online. Empty files
 * have no `publicLink`, and folders have `color` but no `versionHistory`, so their rows spell the
 * text out.
 */
const EDITS = "Share: publicLink share favorite Info: info versionHistory rename move trash"

/**
 * Without a network, a file keeps only `select`, and a local copy adds `export` and
 * `removeOffline`. The offline list gives the same result even while online, so the kind of
 * listing counts as well as the connection.
 */
const itemMenus: [what: string, state: Partial<Parameters<typeof itemMenuEntries>[0]>, actions: string][] = [
  ["a file", { item: file }, `select Download: download export makeOffline ${EDITS}`],
  ["a picture", { item: picture }, `select Download: download export saveToGallery makeOffline ${EDITS}`],
  [
    "an empty file",
    { item: empty, isEmpty: true },
    "select share favorite Info: info versionHistory rename move trash"
  ],
  [
    "a folder",
    { item: folder },
    "select openDirectory Download: download Share: publicLink share favorite info color rename move trash"
  ],
  [
    "a folder that is named like a picture",
    { item: { ...folder, name: "Summer.jpg" } },
    "select openDirectory Download: download Share: publicLink share favorite info color rename move trash"
  ],
  [
    "a file kept offline, without a network",
    { item: file, online: false, hasCopy: true },
    "select Download: export removeOffline"
  ],
  ["a file without a network", { item: file, online: false }, "select"],
  ["an unreadable file", { item: unreadable }, "trash"],
  ["an unreadable file in the trash", { item: unreadable, queryParams: list("trash") }, "deletePermanently"],
  [
    "a file of the offline list",
    { item: file, queryParams: list("offline"), hasCopy: true },
    "select Download: export removeOffline"
  ],
  [
    "a folder that is known to be empty",
    { item: folder, isEmpty: true },
    "select openDirectory Share: publicLink share favorite info color rename move trash"
  ],
  ["a folder in the trash", { item: folder, queryParams: list("trash") }, "select restore deletePermanently"],
  [
    "a folder of somebody else",
    { item: folder, queryParams: list("sharedIn", "shared-in") },
    "select openDirectory Download: download info removeSharedIn"
  ],
  [
    "a shared folder",
    { item: { ...folder, isShared: true }, queryParams: list("sharedOut", "shared-out") },
    "select openDirectory Download: download Share: publicLink share favorite info color rename move removeSharedOut trash"
  ],
  [
    "a linked file in the full list",
    { item: empty, isEmpty: true, queryParams: list("drive", "links") },
    "select share favorite Info: info versionHistory rename move disablePublicLink trash"
  ],
  [
    "a folder on the home screen",
    { item: folder, queryParams: list("links"), place: "home" },
    "openDirectory Download: download Share: publicLink share favorite info color rename move disablePublicLink trash"
  ],
  [
    "a picture in the gallery",
    { item: picture, place: "preview" },
    `Download: download export saveToGallery makeOffline ${EDITS}`
  ]
]

for (const [what, state, actions] of itemMenus) {
  test(`the menu of ${what}`, () => {
    // The row's state is spread last so that it replaces the defaults. The gallery row, for
    // example, swaps `file` for `picture` and adds `place`, which has no default.
    const entries = itemMenuEntries({
      item: file,
      queryParams: inDrive,
      online: true,
      selected: false,
      isEmpty: false,
      hasCopy: false,
      ...state
    })
    expect(shown(entries)).toBe(actions)
  })
}

/**
 * Expected only while nothing is selected: the rows with selected items leave it out.
 */
const SORTINGS = "Sort By: name size uploadDate lastModified type nameAsc nameDesc"

/**
 * `selectAll` disappears once the selection is as large as `visibleCount`: two of 3 items keep it,
 * three of 3 do not. An empty file among pictures does not prevent `bulkSaveToGallery`, but a text
 * file with content does. If the only selected file is empty, the download submenu is gone.
 */
const headerMenus: [what: string, state: Partial<Parameters<typeof headerMenuEntries>[0]>, actions: string][] = [
  ["the drive", {}, `transfers settings trash selectAll gridMode ${SORTINGS}`],
  [
    "an empty list of the home tab",
    { inDrive: false, visibleCount: 0, gridMode: true },
    `transfers listMode ${SORTINGS}`
  ],
  [
    "two selected files",
    { selectedItems: [file, picture] },
    "selectAll deselectAll gridMode Download: bulkDownload bulkMakeAvailableOffline bulkShare bulkFavorite bulkMove bulkTrash"
  ],
  [
    "selected pictures, all of them",
    { selectedItems: [picture, picture, picture] },
    "deselectAll gridMode Download: bulkDownload bulkSaveToGallery bulkMakeAvailableOffline bulkShare bulkFavorite bulkMove bulkTrash"
  ],
  [
    "an empty file selected among pictures",
    { selectedItems: [picture, empty, picture] },
    "deselectAll gridMode Download: bulkDownload bulkSaveToGallery bulkMakeAvailableOffline bulkShare bulkFavorite bulkMove bulkTrash"
  ],
  [
    "a selected favourite folder",
    { selectedItems: [{ ...folder, favorited: true }] },
    "selectAll deselectAll gridMode Download: bulkDownload bulkShare bulkUnfavorite bulkColor bulkMove bulkTrash"
  ],
  [
    "a file selected in the trash",
    { selectedItems: [file], queryParams: list("trash") },
    "selectAll deselectAll gridMode Download: bulkDownload bulkMakeAvailableOffline bulkRestore bulkDeletePermanently"
  ],
  [
    "a file selected in the offline list",
    { selectedItems: [file], queryParams: list("offline") },
    "selectAll deselectAll gridMode bulkRemoveOffline"
  ],
  [
    "a file selected in the list of links",
    { selectedItems: [empty], queryParams: list("drive", "links") },
    "selectAll deselectAll gridMode bulkShare bulkFavorite bulkMove bulkDisablePublicLink bulkTrash"
  ]
]

for (const [what, state, actions] of headerMenus) {
  test(`the header's menu with ${what}`, () => {
    const selectedItems: DriveItem[] = []
    // The mode action names the mode to switch to, so `gridMode: false` yields `gridMode` and true
    // yields `listMode`.
    const defaults = { queryParams: inDrive, inDrive: true, online: true, visibleCount: 3, gridMode: false }
    expect(shown(headerMenuEntries({ ...defaults, selectedItems, orderBy: undefined, ...state }))).toBe(actions)
  })
}
