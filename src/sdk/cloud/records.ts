import type { CloudFileMetadata, CloudFolderMetadata } from "../crypto/records"
import { realFileSize } from "../utils/realFileSize"
import { convertTimestampToMs } from "../utils/time"

export type { CloudFileMetadata, CloudFolderMetadata }

interface ItemBase {
  uuid: string
  /** The item's name, or a placeholder if its metadata cannot be decrypted; see `isUnreadable`. */
  name: string
  /** The size in bytes, or 0 for a folder. */
  size: number
  /** Timestamps are in milliseconds. */
  lastModified: number
  timestamp: number
  parent: string
  favorited: boolean
}

export interface CloudDirectory extends ItemBase {
  type: "directory"
  /** The folder's colour, or null if none has been chosen. */
  color: string | null
}

export interface CloudFile extends ItemBase {
  type: "file"
  mime: string
  /** Folder tree listings omit the `rm` field. */
  rm?: string
  /** The encryption version. */
  version: number
  chunks: number
  /** The key that decrypts the content. Empty if the metadata cannot be decrypted. */
  key: string
  bucket: string
  region: string
  creation?: number
  /** SHA-512 of the content in hex. */
  hash?: string
}

export type CloudItem = CloudDirectory | CloudFile

export interface CloudReceiver {
  id: number
  email: string
}

/** The sharer and receiver of an item. Fields that the platform omits are "" or 0. */
export interface CloudShare {
  sharerEmail: string
  sharerId: number
  receiverEmail: string
  receiverId: number
  /** All receivers of the item. Filled for outgoing shares only. */
  receivers: CloudReceiver[]
}

export type CloudDirectoryShared = Omit<CloudDirectory, "favorited"> & CloudShare
export type CloudFileShared = Omit<CloudFile, "favorited" | "rm"> & CloudShare
export type CloudItemShared = CloudDirectoryShared | CloudFileShared

/** A folder's whole content by path. The folder itself is "/". */
export type CloudItemTree = Record<string, CloudItem>

interface Named {
  uuid: string
  name: string
}

/** Returns the item's name, or a placeholder if it could not be decrypted. */
export const nameOf = ({ uuid, name }: Named): string => (name === "" ? `CANNOT_DECRYPT_NAME_${uuid}` : name)

/** Makes a name safe to use as a path segment. Another user could name a file "x/../../y". */
export function pathSegment(item: Named): string {
  const segment = nameOf(item).replace(/[/\\\0]/g, "_")
  return isPathStep(segment) ? segment : segment.replaceAll(".", "_")
}

/** Rejects "." and "..", which refer to other folders. */
export const isPathStep = (name: string): boolean => name !== "." && name !== ".."

/** An unreadable item must never be re-encrypted, because the placeholder would replace its real name. */
export function isUnreadable({ uuid, name }: Named): boolean {
  const word = name.trim().toLowerCase()
  return name === "" || (word.startsWith("cannot_decrypt_") && word.endsWith(`_${uuid.toLowerCase()}`))
}

interface DirectoryRecord {
  uuid: string
  color?: string | null
  timestamp?: number
}

interface FileRecord {
  uuid: string
  version: number
  chunks: number
  bucket: string
  region: string
  timestamp?: number
}

/** Builds the fields that a folder has in every kind of listing. */
export function directoryOf({ uuid, color = null, timestamp }: DirectoryRecord, { name }: CloudFolderMetadata) {
  const time = timeOf(timestamp)
  return {
    type: "directory" as const,
    uuid,
    name: nameOf({ uuid, name }),
    size: 0,
    lastModified: time,
    timestamp: time,
    color
  }
}

/**
 * Builds the fields that a file has in every kind of listing. `storedSize` is used if the metadata cannot be decrypted.
 */
export function fileOf(
  { uuid, version, chunks, bucket, region, timestamp }: FileRecord,
  metadata: CloudFileMetadata,
  storedSize: number
) {
  const time = timeOf(timestamp)
  const { name, mime, key, lastModified, creation, hash } = metadata
  const isReadable = name !== ""
  // Listings build thousands of these, so the record is one literal that is never copied.
  const file: Omit<CloudFile, "parent" | "favorited" | "rm"> = {
    type: "file",
    uuid,
    name: nameOf({ uuid, name }),
    size: realFileSize({ chunksSize: storedSize, metadataDecrypted: metadata }),
    timestamp: time,
    version,
    chunks,
    bucket,
    region,
    mime: isReadable ? mime : "application/octet-stream",
    lastModified: isReadable ? convertTimestampToMs(lastModified) : time,
    key: isReadable ? key : ""
  }
  if (isReadable && creation !== undefined) file.creation = creation
  if (isReadable && hash !== undefined) file.hash = hash
  return file
}

const timeOf = (timestamp: number | undefined): number =>
  typeof timestamp === "number" ? convertTimestampToMs(timestamp) : Date.now()
