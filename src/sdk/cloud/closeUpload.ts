import { FILE_ENCRYPTION_VERSION, UPLOAD_CHUNK_SIZE } from "../constants"
import type { Cloud } from "./cloud"
import { fileExists, hashName } from "./lookups"
import { NameTakenError } from "./nameTakenError"
import { checkIfItemParentIsShared } from "./propagation"
import type { CloudFile, CloudFileMetadata } from "./records"
import { addToSearch } from "./search"
import type { Task } from "./task"

interface UploadedContent {
  uuid: string
  parent: string
  /** The one that all chunks carried. */
  uploadKey: string
  metadata: CloudFileMetadata
  onlyIfNameIsFree?: boolean
}

/**
 * Makes a file of the chunks that were sent. Until here nothing can be seen of it in the drive. Then it goes to everyone
 * who has its folder, and into the search; when that fails the call does too, though the file stays.
 */
export async function closeUpload(
  cloud: Cloud,
  task: Task,
  { uuid, parent, uploadKey, metadata, onlyIfNameIsFree }: UploadedContent
): Promise<{ rm: string; chunks: number }> {
  const { sdk } = cloud
  const { encrypt, utils } = sdk.getWorker().crypto
  const sealed = (text: string) => encrypt.metadata({ metadata: text, key: metadata.key })
  const [name, mime, size, sealedMetadata, nameHashed, rm] = await Promise.all([
    sealed(metadata.name),
    sealed(metadata.mime),
    sealed(String(metadata.size)),
    encrypt.metadata({ metadata: JSON.stringify(metadata) }),
    hashName(sdk, metadata.name),
    utils.generateRandomString(32)
  ])
  const file = { uuid, name, nameHashed, size, mime, metadata: sealedMetadata, version: FILE_ENCRYPTION_VERSION }
  const { chunks } = await task.hold(sdk._locks.driveWrite, async () => {
    // The lock keeps other devices from taking the name between this check and the closing request.
    if (onlyIfNameIsFree) {
      const { exists } = await task.wait(task.insist(() => fileExists(cloud, { name: metadata.name, parent })))
      if (exists) throw new NameTakenError()
    }
    task.commit()
    if (cloud._semaphores.uploads.count() > 1) sdk._locks.driveWrite.linger()
    const upload = sdk.api(3).upload()
    if (metadata.size === 0) return upload.empty({ ...file, parent })
    return upload.done({ ...file, chunks: Math.ceil(metadata.size / UPLOAD_CHUNK_SIZE), rm, uploadKey })
  })
  await Promise.all([
    task.insist(() => checkIfItemParentIsShared(cloud, { type: "file", parent, uuid, itemMetadata: metadata })),
    task.insist(() => addToSearch(cloud, { type: "file", uuid, name: metadata.name }))
  ])
  return { rm, chunks }
}

/** As listings will show it. */
export const uploadedFile = (file: Omit<CloudFile, "type" | "version" | "timestamp" | "favorited">): CloudFile => ({
  ...file,
  type: "file",
  version: FILE_ENCRYPTION_VERSION,
  timestamp: Date.now(),
  favorited: false
})
