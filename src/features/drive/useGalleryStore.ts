/*
 * Keeps what the gallery shows, where it started and which item is visible now. Opening fills the
 * items and both indexes together, and resetting clears them again. Each field also has a setter,
 * whose type is derived from the field's name.
 */
import { createAccountStore } from "@/core/storage/accountData"
import type { PreviewType } from "@/core/utils/previewType"
import { applyUpdate, type Update } from "@/core/utils/update"
import type { DriveItem } from "@/worker/records"
import type { DriveItemsQueryParams } from "./queries/driveItems"

/**
 * Check itemType before reading data, because only a cloud item carries a drive item, while a
 * remote one has just its URI.
 */
export type GalleryItem =
  | {
      itemType: "cloudItem"
      previewType: PreviewType
      /** Includes the listing that the item came from, which the gallery's menu acts on. */
      data: { item: DriveItem; queryParams: DriveItemsQueryParams }
    }
  | { itemType: "remoteItem"; previewType: "image" | "video"; data: { uri: string } }

interface GalleryFields {
  visible: boolean
  items: GalleryItem[]
  /**
   * Both indexes are null while the gallery is closed by reset. Opening sets them to the same
   * position.
   */
  initialIndex: number | null
  currentVisibleIndex: number | null
  headerHeight: number
  showHeader: boolean
}

/**
 * Derives one setter per field: headerHeight, a number, becomes setHeaderHeight, which takes an
 * Update<number>. A new field in GalleryFields therefore requires its setter in the store too.
 */
type Setters<Fields> = {
  [Field in keyof Fields & string as `set${Capitalize<Field>}`]: (update: Update<Fields[Field]>) => void
}

interface GalleryState extends GalleryFields, Setters<GalleryFields> {
  /** Opens the gallery at the item with this UUID or URI, or else at the first. Does nothing if there are no items. */
  open: (gallery: { items: GalleryItem[]; initialUUIDOrURI: string }) => void
  reset: () => void
}

/** The state of the full-screen gallery. */
export const useGalleryStore = createAccountStore<GalleryState>(set => ({
  visible: false,
  items: [],
  initialIndex: null,
  currentVisibleIndex: null,
  headerHeight: 0,
  showHeader: false,
  setVisible: update => set(({ visible }) => ({ visible: applyUpdate(update, visible) })),
  setItems: update => set(({ items }) => ({ items: applyUpdate(update, items) })),
  setInitialIndex: update => set(({ initialIndex }) => ({ initialIndex: applyUpdate(update, initialIndex) })),
  setCurrentVisibleIndex: update =>
    set(({ currentVisibleIndex }) => ({ currentVisibleIndex: applyUpdate(update, currentVisibleIndex) })),
  setHeaderHeight: update => set(({ headerHeight }) => ({ headerHeight: applyUpdate(update, headerHeight) })),
  setShowHeader: update => set(({ showHeader }) => ({ showHeader: applyUpdate(update, showHeader) })),
  open({ items, initialUUIDOrURI }) {
    if (items.length === 0) return
    // An unknown identity makes findIndex return -1, which is raised to 0. A match at index 3
    // stays 3.
    const start = Math.max(
      0,
      items.findIndex(item => identityOf(item) === initialUUIDOrURI)
    )
    // A single call changes everything at once, so the gallery is not visible with the items of an
    // earlier opening.
    set({ visible: true, items, initialIndex: start, currentVisibleIndex: start })
  },
  // The header's height and visibility are left as they are.
  reset: () => set({ visible: false, items: [], initialIndex: null, currentVisibleIndex: null })
}))

const identityOf = (item: GalleryItem): string => (item.itemType === "cloudItem" ? item.data.item.uuid : item.data.uri)
