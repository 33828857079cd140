/*
 * Decides whether the picker may toggle an item, given the request's limits and the current
 * selection.
 */
import { extensionOf } from "@/core/utils/fileNames"
import { getPreviewType } from "@/core/utils/previewType"
import { isSelected } from "@/core/utils/selection"
import type { DriveItem } from "@/worker/records"
import type { PickedFolder } from "./usePickedFolder"

type Request = Pick<PickedFolder, "type" | "max" | "toMove" | "previewTypes" | "extensions">

/** Returns whether the picker may toggle an item. A selected item can always be deselected. */
export function isSelectable(item: DriveItem, request: Request, selectedItems: readonly DriveItem[]): boolean {
  const { type, max, toMove, previewTypes, extensions } = request
  // Being selected is checked first, so a full selection does not lock itself: with `max` 2 and
  // two files chosen, a third is refused, but either of the two can still be toggled.
  return (
    isSelected(selectedItems, item) ||
    (item.type === type &&
      selectedItems.length < max &&
      !toMove.includes(item.uuid) &&
      (previewTypes.length === 0 || previewTypes.includes(getPreviewType(item.name))) &&
      (extensions.length === 0 || extensions.includes(extensionOf(item.name))))
  )
}
