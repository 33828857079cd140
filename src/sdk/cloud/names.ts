/*
 * Validates names and decides whether an item may take a name in a folder. A table supplies the
 * functions for each item type. `claimName` does not lock its steps as a whole, so hold
 * `driveWrite` across the claim and the write that follows, as `move` does.
 */
import { InputError } from "../inputError"
import { isValidDirectoryName, isValidFileName } from "../utils/paths"
import type { Cloud } from "./cloud"
import { trashDirectory, trashFile } from "./edits"
import { directoryExists, fileExists } from "./lookups"

export type ItemType = "file" | "directory"

const OF_TYPE = {
  file: { exists: fileExists, trash: trashFile, isValid: isValidFileName },
  directory: { exists: directoryExists, trash: trashDirectory, isValid: isValidDirectoryName }
} satisfies Record<ItemType, object>

export function assertValidName(type: ItemType, name: string): void {
  if (!OF_TYPE[type].isValid(name)) throw new InputError("invalid_name", `"${name}" is not a valid ${type} name.`)
}

interface NameInFolder {
  type: ItemType
  name: string
  parent: string
}

/**
 * Returns whether the name in that folder belongs to the item itself, to another item or to none. With
 * `overwriteIfExists`, the other item is trashed.
 */
export async function claimName(
  cloud: Cloud,
  uuid: string,
  { type, ...place }: NameInFolder,
  overwriteIfExists: boolean
): Promise<"own" | "taken" | "free"> {
  const { exists, trash } = OF_TYPE[type]
  const found = await exists(cloud, place)
  if (!found.exists) return "free"
  // This comes before the overwrite check, because otherwise an item that already has the name
  // would be trashed to make room for itself.
  if (found.uuid === uuid) return "own"
  if (!overwriteIfExists) return "taken"
  await trash(cloud, { uuid: found.uuid })
  return "free"
}
