import type { CloudFileMetadata, CloudFolderMetadata } from "../crypto/records"
import { realFileSize } from "../utils/realFileSize"
import { convertTimestampToMs } from "../utils/time"

export type { CloudFileMetadata, CloudFolderMetadata }

interface ItemBase {
  uuid: string
  /** A placeholder when it does not open; see `isUnreadable`. */
  name: string
  /** Bytes; 0 for folders. */
  size: number
  /** Times are milliseconds. */
  lastModified: number
  timestamp: number
  parent: string
  favorited: boolean
}

export interface CloudDirectory extends ItemBase {
  type: "directory"
  /** null until somebody chose one. */
  color: string | null
}

export interface CloudFile extends ItemBase {
  type: "file"
  mime: string
  /** Absent in trees. */
  rm?: string
  /** Of the encryption. */
  version: number
  chunks: number
  /** Opens the content. Empty when the metadata does not open. */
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

/** Between whom an item is shared: empty texts and 0 where the platform names nobody. */
export interface CloudShare {
  sharerEmail: string
  sharerId: number
  receiverEmail: string
  receiverId: number
  /** Everyone who has the item, in what the user shares with others. */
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

/** The item's name, or a placeholder when it did not open. */
export const nameOf = ({ uuid, name }: Named): string => (name === "" ? `CANNOT_DECRYPT_NAME_${uuid}` : name)

/** The name as one step of a path: others chose it, and "x/../../y" would lead somewhere else. */
export function pathSegment(item: Named): string {
  const segment = nameOf(item).replace(/[/\\\0]/g, "_")
  return isPathStep(segment) ? segment : segment.replaceAll(".", "_")
}

/** "." and ".." mean other folders. */
export const isPathStep = (name: string): boolean => name !== "." && name !== ".."

/** Such an item is never sealed again for anybody: the placeholder would replace its real name. */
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

/** What a listed folder is, wherever it is listed. */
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

/** What a listed file is. `storedSize` stands for its size when its metadata does not open. */
export function fileOf(
  { uuid, version, chunks, bucket, region, timestamp }: FileRecord,
  metadata: CloudFileMetadata,
  storedSize: number
) {
  const time = timeOf(timestamp)
  const { name, mime, key, lastModified, creation, hash } = metadata
  const place = { version, chunks, bucket, region }
  const item = {
    type: "file" as const,
    uuid,
    name: nameOf({ uuid, name }),
    size: realFileSize({ chunksSize: storedSize, metadataDecrypted: metadata }),
    timestamp: time,
    ...place
  }
  return name === ""
    ? { ...item, mime: "application/octet-stream", lastModified: time, key: "" }
    : {
        ...item,
        mime,
        lastModified: convertTimestampToMs(lastModified),
        key,
        ...(creation !== undefined && { creation }),
        ...(hash !== undefined && { hash })
      }
}

const timeOf = (timestamp: number | undefined): number =>
  typeof timestamp === "number" ? convertTimestampToMs(timestamp) : Date.now()
