/*
 * Turns a byte stream of unknown length into an uploaded file. Written pieces are copied into a
 * chunk-sized buffer; each full buffer is numbered, hashed and sent in the background, while the
 * stream accepts more data until too many sends are in flight. Ending the stream sends the
 * remainder, waits for the sends and then closes the upload, because the final size and hash are
 * known only then. A failed send destroys the stream, which also fails the task.
 */
import { bytesToHex } from "@noble/hashes/utils.js"
import { Writable, type WritableOptions } from "readable-stream"
import { CHUNK_SIZE, FILE_ENCRYPTION_VERSION, MAX_UPLOAD_THREADS } from "../constants"
import type { Bytes } from "../crypto/primitives"
import { assertValidFileMetadata } from "../crypto/records"
import { host } from "../host"
import type { OrvexSDK } from "../orvexSDK"
import { mimeOf } from "../utils/mimeOf"
import { closeUpload } from "./closeUpload"
import type { CloudFileMetadata } from "./records"
import { sendChunk } from "./sendChunk"
import { Task } from "./task"

export interface UploadDoneRecord {
  type: "file"
  uuid: string
  metadata: CloudFileMetadata & { version: number; region: string; chunks: number; bucket: string }
}

interface WriterOptions {
  /** Options for the underlying `Writable`. */
  options?: WritableOptions
  sdk: OrvexSDK
  uuid: string
  key: string
  name: string
  uploadKey: string
  parent: string
  /**
   * If absent or 0, the time at which the stream is finalized is used.
   */
  lastModified?: number
  creation?: number
  onlyIfNameIsFree?: boolean
  /** Called after each chunk is uploaded. */
  onProgress?: (bytes: number, id: unknown) => void
  onProgressId?: unknown
  onUploadDone?: (file: UploadDoneRecord) => void
  /** The transfer that this stream belongs to. */
  task?: Task
}

type StreamCallback = (error?: Error | null) => void

/**
 * Uploads the data written to it as a new file whose size is not known in advance. It emits "uploaded" once the file
 * exists, and then finishes.
 */
export class ChunkedUploadWriter extends Writable {
  private readonly params: WriterOptions
  private readonly task: Task
  private readonly hasher = host().crypto.sha512()
  /**
   * The sends in flight. A failed one stays in the set, so the next race or the final wait rejects
   * as well.
   */
  private readonly uploads = new Set<Promise<void>>()
  private chunkBuffer = new Uint8Array(CHUNK_SIZE)
  private buffered = 0
  private chunks = 0
  private size = 0
  private place = { bucket: "", region: "" }

  constructor({ options, task = new Task(), ...params }: WriterOptions) {
    super(options)
    assertValidFileMetadata(params)
    this.params = params
    this.task = task
  }

  override _write(piece: Uint8Array, _encoding: string, done: StreamCallback): void {
    this.collect(piece).then(() => done(), done)
  }

  override _final(done: StreamCallback): void {
    this.finalizeUpload().then(() => done(), done)
  }

  /**
   * An error also fails the task, which the caller may have supplied. Destroying the stream
   * without an error leaves the task as it is.
   */
  override _destroy(error: Error | null, done: (error: Error | null) => void): void {
    if (error) this.task.fail(error)
    done(error)
  }

  private async collect(piece: Uint8Array): Promise<void> {
    await this.task.checkpoint()
    for (let rest = piece; rest.length > 0;) {
      // Takes no more than the space left: if a chunk held 10 bytes and 7 were buffered, a 5-byte
      // piece would be split into 3 and 2.
      const part = rest.subarray(0, CHUNK_SIZE - this.buffered)
      this.chunkBuffer.set(part, this.buffered)
      this.buffered += part.length
      rest = rest.subarray(part.length)
      if (this.buffered === CHUNK_SIZE) await this.startUpload()
    }
  }

  /**
   * Starts uploading the buffered chunk. Waits only while too many chunks are in flight, which applies backpressure.
   */
  private async startUpload(): Promise<void> {
    const data = this.chunkBuffer.subarray(0, this.buffered)
    // A fresh buffer is needed because `data` is a view of the old one, which is still being sent
    // while new pieces arrive.
    this.chunkBuffer = new Uint8Array(CHUNK_SIZE)
    this.buffered = 0
    while (this.uploads.size >= MAX_UPLOAD_THREADS) await this.task.wait(Promise.race(this.uploads))
    const upload = this.upload(data)
    this.uploads.add(upload)
    upload.then(
      () => this.uploads.delete(upload),
      (error: Error) => this.destroy(error)
    )
  }

  private async upload(data: Bytes): Promise<void> {
    const { sdk, uuid, parent, uploadKey, key, onProgress, onProgressId } = this.params
    // Everything up to `sendChunk` runs synchronously when `startUpload` calls this, so index,
    // size and hash follow the order of the data even if the sends finish out of order.
    const index = this.chunks++
    this.size += data.length
    this.hasher.update(data)
    this.place = await sendChunk(sdk, this.task, { uuid, parent, uploadKey, key, index, data })
    onProgress?.(data.length, onProgressId)
  }

  private async finalizeUpload(): Promise<void> {
    // Nothing is left in the buffer after an empty stream or an exact multiple of the chunk size,
    // so no empty chunk is sent.
    if (this.buffered > 0) await this.startUpload()
    await this.task.wait(Promise.all(this.uploads))

    const { sdk, uuid, parent, uploadKey, key, name, lastModified, creation, onlyIfNameIsFree, onUploadDone } =
      this.params
    const metadata = {
      name,
      size: this.size,
      mime: mimeOf(name),
      key,
      lastModified: lastModified || Date.now(),
      creation: creation || Date.now(),
      ...(this.size > 0 && { hash: bytesToHex(this.hasher.digest()) })
    }
    await closeUpload(sdk.cloud(), this.task, { uuid, parent, uploadKey, metadata, onlyIfNameIsFree })
    const file: UploadDoneRecord = {
      type: "file",
      uuid,
      metadata: { ...metadata, ...this.place, version: FILE_ENCRYPTION_VERSION, chunks: this.chunks }
    }
    onUploadDone?.(file)
    this.emit("uploaded", file)
  }
}
