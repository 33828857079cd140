import { ConnectionError } from "../api/connectionError"
import { FILE_ENCRYPTION_VERSION, UPLOAD_CHUNK_SIZE } from "../constants"
import type { Cloud } from "./cloud"
import { withFollowUp } from "./followUp"
import { fileExists, hashName } from "./lookups"
import { NameTakenError } from "./nameTakenError"
import { checkIfItemParentIsShared } from "./propagation"
import type { CloudFile, CloudFileMetadata } from "./records"
import { addToSearch } from "./search"
import type { Task } from "./task"
import { unlessCreated } from "./unlessCreated"

interface UploadedContent {
  uuid: string
  parent: string
  /** The upload key that was sent with every chunk. */
  uploadKey: string
  metadata: CloudFileMetadata
  onlyIfNameIsFree?: boolean
  replaces?: string
}

/**
 * Turns the uploaded chunks into a file in the drive, then adds it to its folder's shares and links and to the search
 * index. If the platform refuses those later steps, the call rejects but the file remains. What an outage leaves out is
 * completed later.
 */
export async function closeUpload(
  cloud: Cloud,
  task: Task,
  { uuid, parent, uploadKey, metadata, onlyIfNameIsFree, replaces }: UploadedContent
): Promise<{ rm: string; chunks: number }> {
  const { sdk } = cloud
  const chunks = Math.ceil(metadata.size / UPLOAD_CHUNK_SIZE)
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
  let isStored = false
  const placing = withFollowUp(cloud, { uuid, type: "file", change: "placed", parent }, async () => {
    const close = async (): Promise<void> => {
      // The lock keeps other devices from taking the name between this check and the closing request. It may expire
      // during an outage, so the name is checked before each attempt.
      if (onlyIfNameIsFree || replaces) {
        const found = await task.wait(fileExists(cloud, { name: metadata.name, parent }))
        if (found.exists && found.uuid !== uuid && found.uuid !== replaces) throw new NameTakenError()
      }
      task.commit()
      if (cloud._semaphores.uploads.count() > 1) sdk._locks.driveWrite.linger()
      const upload = sdk.api(3).upload()
      const closed =
        metadata.size === 0 ? upload.empty({ ...file, parent }) : upload.done({ ...file, chunks, rm, uploadKey })
      await unlessCreated(closed, () => sdk.api(3).file().get({ uuid }))
    }
    await task.hold(sdk._locks.driveWrite, () => task.wait(task.retryWhileOffline(close)))
    isStored = true
    await Promise.all([
      checkIfItemParentIsShared(cloud, { type: "file", parent, uuid, itemMetadata: metadata }),
      task.retryWhileOffline(() => addToSearch(cloud, { type: "file", uuid, name: metadata.name }))
    ])
  })
  await placing.catch((error: unknown) => {
    // Users must not be told that a file is missing which they then find in its folder.
    if (!isStored || !(error instanceof ConnectionError)) throw error
  })
  return { rm, chunks }
}

/** Builds the listing entry for a file that was just uploaded. */
export const uploadedFile = (file: Omit<CloudFile, "type" | "version" | "timestamp" | "favorited">): CloudFile => ({
  ...file,
  type: "file",
  version: FILE_ENCRYPTION_VERSION,
  timestamp: Date.now(),
  favorited: false
})
