import { pipeline, Readable, Writable } from "readable-stream"
import type { NewFile } from "../host"
import { filesOfHost } from "../utils/files"

type StreamCallback = (error?: Error | null) => void

/** Streams a file in chunks of the given size. Only the last chunk can be shorter. */
export const readFileStream = (path: string, pieceSize: number): Readable =>
  Readable.from(piecesOf(path, pieceSize), { objectMode: false, highWaterMark: pieceSize })

export async function* piecesOf(path: string, pieceSize: number): AsyncGenerator<Uint8Array> {
  const file = await filesOfHost().open(path)
  try {
    for (let offset = 0; ; offset += pieceSize) {
      const piece = await file.read(offset, pieceSize)
      if (piece.length > 0) yield piece
      if (piece.length < pieceSize) return
    }
  } finally {
    await file.close()
  }
}

/**
 * A stream that writes a file, which appears at its path only when the stream finishes. A failure leaves nothing
 * behind.
 */
export class FileWriteStream extends Writable {
  private file: NewFile | undefined
  private offset = 0

  constructor(private readonly path: string) {
    super()
  }

  override _write(piece: Uint8Array, _encoding: string, done: StreamCallback): void {
    settle(this.append(piece), done)
  }

  override _final(done: StreamCallback): void {
    settle(this.finish(), done)
  }

  override _destroy(error: Error | null, done: (error: Error | null) => void): void {
    const discarded = this.file?.discard() ?? Promise.resolve()
    // If discarding the file fails too, report the original error.
    discarded.then(
      () => done(error),
      (failure: Error) => done(error ?? failure)
    )
  }

  private async append(piece: Uint8Array): Promise<void> {
    this.file ??= await filesOfHost().create(this.path)
    await this.file.write(piece, this.offset)
    this.offset += piece.length
  }

  private async finish(): Promise<void> {
    const file = this.file ?? (await filesOfHost().create(this.path))
    this.file = undefined
    try {
      await file.finish()
    } catch (error) {
      await file.discard()
      throw error
    }
  }
}

/** Ends when the last stream has finished, and destroys all of them when one fails. */
export const runPipeline = (...streams: [Readable, ...Writable[]]): Promise<void> =>
  new Promise((resolve, reject) => {
    pipeline(streams, error => (error ? reject(error) : resolve()))
  })

function settle(work: Promise<void>, done: StreamCallback): void {
  work.then(() => done(), done)
}
