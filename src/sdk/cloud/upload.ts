import { bytesToHex } from "@noble/hashes/utils.js"
import { DEFAULT_UPLOAD_BUCKET, DEFAULT_UPLOAD_REGION, MAX_UPLOAD_THREADS, UPLOAD_CHUNK_SIZE } from "../constants"
import { assertValidFileMetadata } from "../crypto/records"
import { host } from "../host"
import { mimeOf } from "../utils/mimeOf"
import { uuidv4 } from "../utils/uuid"
import { closeUpload, uploadedFile } from "./closeUpload"
import type { Cloud } from "./cloud"
import { Counter } from "./counter"
import { requireEnvironment } from "./environment"
import type { CloudFile } from "./records"
import { sendChunk } from "./sendChunk"
import type { Task } from "./task"
import { runTransfer, type TransferOptions } from "./transfer"
import { type Coexistence, shareUploadFolder, UploadPlace } from "./uploadPlace"
import { localFile, type UploadSource, webFile } from "./uploadSource"

export interface UploadOptions extends TransferOptions {
  /** The uuid of the destination folder. */
  parent: string
  /** Overrides the source file's name. */
  name?: string
  uuid?: string
  /** Times in milliseconds to store instead of those of the source. */
  creation?: number
  lastModified?: number
  /** Fails with a `NameTakenError` instead of turning a file of the same name into an older version. */
  onlyIfNameIsFree?: boolean
  /** The UUID of the only file that the upload may turn into an older version. Any other fails it in the same way. */
  replaces?: string
  /** Called with the uploaded file. If it returns a promise, the upload waits for it. */
  onUploaded?: (item: CloudFile) => unknown
}

/**
 * Uploads a local file. An existing file of the same name becomes an older version of the new one, unless `keepExisting`
 * is set.
 */
export async function uploadLocalFile(
  cloud: Cloud,
  { source, ...options }: UploadOptions & Coexistence & { source: string; encryptionKey?: string }
): Promise<CloudFile> {
  requireEnvironment("node", "uploadFileFromLocal")
  return upload(cloud, options, () => localFile(source, options.name))
}

export async function uploadWebFile(
  cloud: Cloud,
  { file, ...options }: UploadOptions & Coexistence & { file: File }
): Promise<CloudFile> {
  requireEnvironment("browser", "uploadWebFile")
  return upload(cloud, options, async () => webFile(file, options.name))
}

const upload = (
  cloud: Cloud,
  { onUploaded, ...options }: UploadOptions & Coexistence & { encryptionKey?: string },
  open: () => Promise<UploadSource>
): Promise<CloudFile> =>
  runTransfer(cloud._semaphores.uploads, options, async task => {
    const source = await open()
    const item = options.keepExisting
      ? await shareUploadFolder(cloud, options.parent, folder =>
          sendFile(cloud, task, options, source, new UploadPlace(folder, task, source.name, options))
        )
      : await sendFile(cloud, task, options, source)
    await onUploaded?.(item)
    return item
  })

async function sendFile(
  cloud: Cloud,
  task: Task,
  { parent, onProgress, onProgressId, ...options }: UploadOptions & { encryptionKey?: string },
  source: UploadSource,
  uploadPlace?: UploadPlace
): Promise<CloudFile> {
  const present = await uploadPlace?.findPresent(source)
  if (present) {
    onProgress?.(source.size, onProgressId)
    return present
  }
  const { sdk } = cloud
  const { utils } = sdk.getWorker().crypto
  const [uuid, key, uploadKey] = await Promise.all([
    options.uuid || uuidv4(),
    options.encryptionKey || utils.generateEncryptionKey("file"),
    utils.generateRandomString(32)
  ])
  assertValidFileMetadata({ key })
  const { name, size } = source
  const { lastModified = source.lastModified, creation = source.creation, onlyIfNameIsFree, replaces } = options
  const hash = host().crypto.sha512()
  const hashed = new Counter()
  let place = { bucket: DEFAULT_UPLOAD_BUCKET, region: DEFAULT_UPLOAD_REGION }

  await task.inParallel(Array(Math.ceil(size / UPLOAD_CHUNK_SIZE)).keys(), MAX_UPLOAD_THREADS, async index => {
    const data = await source.read(index)
    if (data.length !== Math.min(UPLOAD_CHUNK_SIZE, size - index * UPLOAD_CHUNK_SIZE)) throw changed(name)
    // Chunks are read in parallel but must be hashed in order.
    await task.wait(hashed.reached(index))
    hash.update(data)
    hashed.advance()
    place = await sendChunk(sdk, task, { uuid, parent, uploadKey, key, index, data, onProgress, onProgressId })
  })
  // Fail if the file changed during the upload, because the chunks could be a mix of old and new content.
  if (!(await source.isUnchanged())) throw changed(name)

  const content = { size, hash: bytesToHex(hash.digest()) }
  const close = async ({ name, onlyIfNameIsFree }: { name: string; onlyIfNameIsFree?: boolean }) => {
    const metadata = { name, size, mime: mimeOf(name), key, lastModified, creation, hash: content.hash }
    const closed = await closeUpload(cloud, task, { uuid, parent, uploadKey, metadata, onlyIfNameIsFree, replaces })
    return uploadedFile({ uuid, parent, ...metadata, ...place, ...closed })
  }
  return uploadPlace ? uploadPlace.fill(content, close) : close({ name, onlyIfNameIsFree })
}

const changed = (name: string): Error =>
  new Error(`"${name}" was changed while it was uploaded. Please upload it again.`)
