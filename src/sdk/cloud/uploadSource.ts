import { UPLOAD_CHUNK_SIZE } from "../constants"
import type { Bytes } from "../crypto/primitives"
import { filesOfHost } from "../utils/files"
import { normalizePath } from "../utils/paths"
import { readLocalFileChunk, readWebFileChunk } from "./chunks"
import { assertValidName } from "./names"

/** A file to upload whose size is known in advance. */
export interface UploadSource {
  name: string
  size: number
  lastModified: number
  creation: number
  read(index: number): Promise<Bytes>
  isUnchanged(): Promise<boolean>
}

export async function localFile(source: string, nameOverride?: string): Promise<UploadSource> {
  const path = normalizePath(source)
  const stat = () => filesOfHost().stat(path)
  const found = await stat()
  if (!found) throw new Error(`Could not find source file at path "${path}".`)
  const name = nameOverride ?? path.slice(path.lastIndexOf("/") + 1)
  if (["", ".", "/"].includes(name)) {
    throw new Error(`Invalid source file at path "${path}". Could not parse file name.`)
  }
  assertValidName("file", name)
  if (found.kind !== "file") throw new Error(`Invalid source file at path "${path}". Not a file.`)
  const { size, modified, created = modified } = found
  return {
    name,
    size,
    lastModified: Math.floor(modified),
    creation: Math.floor(created),
    read: index => readLocalFileChunk({ path, offset: index * UPLOAD_CHUNK_SIZE, length: UPLOAD_CHUNK_SIZE }),
    isUnchanged: async () => {
      const now = await stat()
      return now?.kind === "file" && now.size === size && now.modified === modified
    }
  }
}

export function webFile(file: File, name = file.name): UploadSource {
  assertValidName("file", name)
  return {
    name,
    size: file.size,
    lastModified: file.lastModified,
    creation: file.lastModified,
    read: index => readWebFileChunk({ file, index, length: UPLOAD_CHUNK_SIZE }),
    // No check is needed, because browsers refuse to read a file that has changed since it was picked.
    isUnchanged: async () => true
  }
}
