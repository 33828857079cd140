import { foldForSearch } from "@/sdk/crypto/hashes"
import type { DriveItem } from "@/worker/records"

/** Returns the items whose names contain the text, ignoring case. */
export function matchingItems(items: readonly DriveItem[], text: string): readonly DriveItem[] {
  const term = foldForSearch(text)
  return term === "" ? items : items.filter(({ name }) => foldForSearch(name).includes(term))
}
