import { extensionOf } from "@/core/utils/fileNames"
import type { DriveItem } from "@/worker/records"

/** Returns the names of the items in the form in which the platform compares them. */
export const namesOf = (items: DriveItem[]): Set<string> => new Set(items.map(({ name }) => name.normalize("NFC")))

/** Returns the name, with a number before its extension if it is taken. */
export function freeName(name: string, taken: ReadonlySet<string>): string {
  const extension = extensionOf(name)
  let free = name
  for (let n = 2; taken.has(free.normalize("NFC")); n++)
    free = `${name.slice(0, name.length - extension.length)}-${n}${extension}`
  return free
}
