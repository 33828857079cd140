import { foldForSearch } from "@/sdk/crypto/hashes"
import type { DriveItem } from "@/worker/records"

/** Every key of a search goes through all names of the folder, and folding takes longer than comparing. */
const foldedNames = new WeakMap<DriveItem, string>()

/** Returns the items whose names contain the text, ignoring case. */
export function matchingItems(items: readonly DriveItem[], text: string): readonly DriveItem[] {
  const term = foldForSearch(text)
  return term === "" ? items : items.filter(item => foldedNameOf(item).includes(term))
}

function foldedNameOf(item: DriveItem): string {
  let name = foldedNames.get(item)
  if (name === undefined) foldedNames.set(item, (name = foldForSearch(item.name)))
  return name
}
