import { isItemKey } from "./keys"

/** The fields of a file's metadata, which is stored as encrypted JSON. */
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

/** Placeholders for metadata that cannot be decrypted. They are unambiguous because real items always have a name. */
export const UNREADABLE_FILE: CloudFileMetadata = { name: "", size: 0, mime: "", key: "", lastModified: 0 }
export const UNREADABLE_FOLDER: CloudFolderMetadata = { name: "" }

// The metadata of a shared item was written by another user, so every field is validated.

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

/** Validates file metadata before it is encrypted. Metadata that cannot be read back would lose the file's key. */
export function assertValidFileMetadata({ key, size = 0 }: Partial<CloudFileMetadata>): void {
  if (!key || !isItemKey(key)) throw new Error("Invalid metadata key.")
  if (!isSize(size)) throw new Error("Invalid metadata size.")
}

export function readFolderMetadata(text: string | null): CloudFolderMetadata | null {
  const { name } = fieldsOf(text)
  return typeof name === "string" ? { name } : null
}

/**
 * Parses the key of a chat or note. File metadata also has a `key` field and is rejected: if the platform substituted
 * it, anyone with access to that file could read new messages.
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
