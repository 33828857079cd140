/*
 * Runs a Node or web stream through a pipeline into a chunked upload writer, inside a transfer
 * that holds an upload slot. The uuid and both keys are settled before the writer is built,
 * because it needs them from the start. The result comes from the record that the writer passes to
 * `onUploadDone`, not from the end of the pipeline. A pipeline error or an abort rejects instead.
 */
import { Readable } from "readable-stream"
import { BUFFER_SIZE } from "../constants"
import { runPipeline } from "../streams/fileStreams"
import { uuidv4 } from "../utils/uuid"
import { ChunkedUploadWriter, type UploadDoneRecord } from "./chunkedUploadWriter"
import { uploadedFile } from "./closeUpload"
import type { Cloud } from "./cloud"
import { assertValidName } from "./names"
import type { CloudFile } from "./records"
import { runTransfer } from "./transfer"
import type { UploadOptions } from "./upload"

interface StreamUploadOptions extends Omit<UploadOptions, "replaces"> {
  source: Readable | ReadableStream<Uint8Array>
  name: string
  encryptionKey?: string
}

/** Uploads a file from a stream. Works in every environment. */
export async function uploadLocalFileStream(
  cloud: Cloud,
  { source, parent, name, lastModified, creation, encryptionKey, onUploaded, ...options }: StreamUploadOptions
): Promise<CloudFile> {
  // Other invalid names reject here, before the transfer begins, so none of its callbacks run. An
  // empty name or "." passes this point and fails inside the transfer, where `onError` hears of
  // it.
  const isNameless = ["", "."].includes(name)
  if (!isNameless) assertValidName("file", name)
  return runTransfer(cloud._semaphores.uploads, options, async task => {
    if (isNameless) throw new Error("Invalid source file name. ")
    const { sdk } = cloud
    const { utils } = sdk.getWorker().crypto
    const [uuid, key, uploadKey] = await Promise.all([
      options.uuid || uuidv4(),
      encryptionKey || utils.generateEncryptionKey("file"),
      utils.generateRandomString(32)
    ])
    const { metadata } = await new Promise<UploadDoneRecord>((onUploadDone, reject) => {
      const writer = new ChunkedUploadWriter({
        options: { highWaterMark: BUFFER_SIZE },
        sdk,
        uuid,
        key,
        name,
        uploadKey,
        parent,
        lastModified,
        creation,
        onlyIfNameIsFree: options.onlyIfNameIsFree,
        onProgress: options.onProgress,
        onProgressId: options.onProgressId,
        onUploadDone,
        task
      })
      const stream = "getReader" in source ? readWebStream(source) : source
      task.wait(runPipeline(stream, writer)).catch((error: Error) => {
        reject(error)
        // Destroy the writer explicitly, because an abort does not close the streams by itself.
        writer.destroy(error)
      })
    })
    const item = uploadedFile({ uuid, parent, rm: "", ...metadata })
    // A rejection here fails the transfer although the upload is done. `onFinished` runs only
    // after this callback.
    await onUploaded?.(item)
    return item
  })
}

/** Uses a reader because web streams do not support `for await` on phones. */
function readWebStream(source: ReadableStream<Uint8Array>): Readable {
  const reader = source.getReader()
  return new Readable({
    // Each call pushes one chunk, so the source is read only as fast as the pipeline asks for
    // data.
    read() {
      reader.read().then(
        ({ done, value }) => this.push(done ? null : value),
        (error: Error) => this.destroy(error)
      )
    },
    // Both outcomes pass on the original error, so a failed cancel cannot hide it.
    destroy(error, done) {
      // Cancel the source, which is still open unless it was read to the end.
      reader.cancel(error).then(
        () => done(error),
        () => done(error)
      )
    }
  })
}
