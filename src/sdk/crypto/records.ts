import { isItemKey } from "./keys"

/** What a file's sealed metadata holds, as JSON. */
export interface CloudFileMetadata {
  name: string
  size: number
  mime: string
  key: string
  lastModified: number
  creation?: number
  /** SHA-512 of the content in hex. */
  hash?: string
}

export interface CloudFolderMetadata {
  name: string
}

/** Stand for records that do not open. Unambiguous, since nothing can be created without a name. */
export const UNREADABLE_FILE: CloudFileMetadata = { name: "", size: 0, mime: "", key: "", lastModified: 0 }
export const UNREADABLE_FOLDER: CloudFolderMetadata = { name: "" }

// Whoever shares an item has sealed its record, so nothing in it is certain.

export function readFileMetadata(text: string | null): CloudFileMetadata | null {
  const { name, size, mime, key, lastModified, creation, hash } = fieldsOf(text)
  if (typeof name !== "string" || typeof key !== "string" || !isItemKey(key)) return null
  if (!isSize(size)) return null
  return {
    name,
    size,
    mime: typeof mime === "string" ? mime : "application/octet-stream",
    key,
    lastModified: typeof lastModified === "number" ? lastModified : 0,
    ...(typeof creation === "number" && { creation }),
    ...(typeof hash === "string" && { hash })
  }
}

/** Before a file's record is sealed: if it did not open again, its key would be lost, and the content with it. */
export function refuseUnopenable({ key, size = 0 }: Partial<CloudFileMetadata>): void {
  if (!key || !isItemKey(key)) throw new Error("Invalid metadata key.")
  if (!isSize(size)) throw new Error("Invalid metadata size.")
}

export function readFolderMetadata(text: string | null): CloudFolderMetadata | null {
  const { name } = fieldsOf(text)
  return typeof name === "string" ? { name } : null
}

/**
 * The key of a chat or note. A file's record holds a key too: handed out by the platform in its place, it would have new
 * words sealed for whoever knows that file.
 */
export function readItemKey(text: string | null): string | null {
  const { key, name } = fieldsOf(text)
  return typeof key === "string" && isItemKey(key) && name === undefined ? key : null
}

function fieldsOf(text: string | null): Record<string, unknown> {
  try {
    const value: unknown = JSON.parse(text ?? "null")
    return isRecord(value) ? value : {}
  } catch {
    return {}
  }
}

const isSize = (size: unknown): size is number => Number.isSafeInteger(size) && Number(size) >= 0

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === "object" && value !== null
