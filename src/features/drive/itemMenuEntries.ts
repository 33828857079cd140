/*
 * Decides which actions an item's menu offers, from the kind of list, the screen, the connection
 * and the item itself. `itemMenuEntries` first derives a few flags, then writes out all candidates
 * in display order, each guarded by its conditions, and finally drops those that came out as
 * false. Submenus filter their own candidates in the same way. For example, an offline image with
 * a local copy in an ordinary drive list keeps select and a download submenu with export, save to
 * gallery and the checked offline entry.
 */
import { translateMemoized } from "@/core/text/i18n"
import { getPreviewType } from "@/core/utils/previewType"
import { isUndecryptable } from "@/core/utils/undecryptable"
import { createContextSubMenu, type MenuEntry, type MenuItem } from "@/ui/menus/menuItems"
import type { DriveItem } from "@/worker/records"
import { listingKind, type MenuText } from "./menuTexts"
import type { DriveItemsQueryParams } from "./queries/driveItems"
import type { ItemMenuAction } from "./useItemMenu"

/** The screen that shows an item's menu, when it is not a drive list. */
export type MenuPlace = "preview" | "photos" | "home"

interface State {
  item: DriveItem
  queryParams: DriveItemsQueryParams
  place?: MenuPlace
  online: boolean
  selected: boolean
  /** Whether the item is known to have no content. */
  isEmpty: boolean
  /** Whether this device has an offline copy of the file. */
  hasCopy: boolean
}

/** Builds the menu entries that apply to an item in the list and screen where it is shown. */
export function itemMenuEntries({ item, queryParams, place, online, selected, isEmpty, hasCopy }: State): MenuEntry[] {
  const kind = listingKind(queryParams)
  const isFile = item.type === "file"
  // Judged by the file name, not by the MIME type.
  const isMedia = isFile && ["image", "video"].includes(getPreviewType(item.name))
  // An unreadable item loses select, open, download, restore and the editing entries. It can still
  // be trashed, deleted permanently or removed from a shared, link or offline list.
  const isReadable = !isUndecryptable(item.name, item.uuid)
  // A local copy makes export and saving possible without a connection.
  const isLoadable = online || hasCopy
  // Includes being online, so whatever builds on it, such as rename, move and trash, disappears
  // when the connection is lost.
  const isOwn = online && !["sharedIn", "offline", "trash"].includes(kind)
  const isEditable = isOwn && isReadable
  const hasInfo = online && isReadable && kind !== "offline" && kind !== "trash"

  const share = entry("share", "share", "send-outline")
  // An empty file gets no public link entry. With a size of 0, the share submenu shrinks to the
  // plain share entry, while folders keep the submenu whatever their size.
  const hasLinks = !isFile || item.size > 0
  // The action is the same either way. The title is "properties" next to the version history and
  // "info" when the entry stands alone.
  const info = (title: "info" | "properties") => entry("info", title, "information-outline")
  const hasVersions = isFile && kind !== "sharedIn"

  const entries: (MenuEntry | false)[] = [
    isReadable &&
      (place === undefined || place === "photos") &&
      entry("select", selected ? "deselect" : "select", "check-circle-outline"),
    isReadable && !isFile && kind !== "trash" && place !== "preview" && entry("openDirectory", "open", "folder-open"),
    isReadable &&
      !isEmpty &&
      subMenu("download", [
        // The platform does not list the content of a folder in the trash.
        online &&
          kind !== "offline" &&
          (isFile || kind !== "trash") &&
          entry("download", "download", "file-download-outline"),
        isLoadable && isFile && entry("export", "export", "send-outline"),
        isLoadable && isMedia && kind !== "offline" && entry("saveToGallery", "saveToGallery", "image-outline"),
        isLoadable &&
          isFile &&
          kind !== "offline" &&
          entry(hasCopy ? "removeOffline" : "makeOffline", "availableOffline", "arrow-down-circle-outline", {
            state: { checked: hasCopy }
          })
      ]),
    isEditable && (hasLinks ? subMenu("share", [entry("publicLink", "publicLink", "link"), share]) : share),
    isEditable && entry("favorite", "favorite", "heart-outline", { state: { checked: item.favorited === true } }),
    hasInfo &&
      (hasVersions
        ? subMenu("info", [info("properties"), entry("versionHistory", "versionHistory", "clock-outline")])
        : info("info")),
    isEditable && !isFile && entry("color", "color", "palette-outline"),
    isEditable && entry("rename", "rename", "pencil"),
    isEditable && entry("move", "move", "folder-cog-outline"),
    online &&
      kind === "sharedOut" &&
      item.isShared &&
      entry("removeSharedOut", "removeSharedOut", "delete-off-outline", DESTRUCTIVE),
    online && kind === "links" && entry("disablePublicLink", "disablePublicLink", "link", DESTRUCTIVE),
    online && kind === "sharedIn" && entry("removeSharedIn", "removeSharedIn", "delete-off-outline", DESTRUCTIVE),
    isOwn && entry("trash", "trash", "trash-can-outline", DESTRUCTIVE),
    kind === "offline" && entry("removeOffline", "removeOffline", "delete-off-outline", DESTRUCTIVE),
    online && kind === "trash" && isReadable && entry("restore", "restore", "repeat"),
    online && kind === "trash" && entry("deletePermanently", "deletePermanently", "trash-can-outline", DESTRUCTIVE)
  ]
  // The comparison with false also lets the compiler narrow the element type to `MenuEntry`, which
  // the return type requires.
  return entries.filter(shown => shown !== false)
}

const DESTRUCTIVE = { destructive: true }

/**
 * Action and title are separate because they can differ: `makeOffline` and `removeOffline` both
 * appear under the title "availableOffline" in the download submenu.
 */
const entry = (
  actionKey: ItemMenuAction,
  title: MenuText,
  icon: NonNullable<MenuItem["icon"]>["name"],
  look?: Pick<MenuItem, "destructive" | "state">
): MenuItem => ({ actionKey, title: translateMemoized(`drive.list.item.menu.${title}`), icon: { name: icon }, ...look })

const subMenu = (title: MenuText, entries: (MenuEntry | false)[]) =>
  createContextSubMenu(
    { title: translateMemoized(`drive.list.item.menu.${title}`) },
    entries.filter(shown => shown !== false)
  )
