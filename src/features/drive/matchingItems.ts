import type { DriveItem } from "@/worker/records"

/** Those whose names contain the text, whatever the case. */
export function matchingItems(items: readonly DriveItem[], text: string): readonly DriveItem[] {
  const term = text.toLowerCase().trim()
  return term === "" ? items : items.filter(({ name }) => name.toLowerCase().includes(term))
}
