/*
 * Appends by streaming the base file and then the input into a new file that takes the base's
 * place. The whole base is copied each time, so the work grows with its size too.
 */
import { Readable } from "readable-stream"
import { BUFFER_SIZE } from "../constants"
import { filesOfHost } from "../utils/files"
import { normalizePath } from "../utils/paths"
import { FileWriteStream, piecesOf, runPipeline } from "./fileStreams"

/** Appends the input file to the base file and returns the bytes added. A failure leaves the base file unchanged. */
export async function append({ inputFile, baseFile }: { inputFile: string; baseFile: string }): Promise<number> {
  const input = normalizePath(inputFile)
  const base = normalizePath(baseFile)
  const files = filesOfHost()
  const found = await files.stat(input)
  if (found?.kind !== "file") throw new Error("Input file does not exist.")
  if ((await files.stat(base))?.kind !== "file") throw new Error("Output file does not exist.")
  if (input === base) throw new Error("A file cannot be appended to itself.")
  // The base can be read while it is being rewritten, because `FileWriteStream` puts the new file
  // at the path only when it finishes.
  await runPipeline(Readable.from(piecesOfBoth(base, input), { objectMode: false }), new FileWriteStream(base))
  return found.size
}

async function* piecesOfBoth(first: string, second: string): AsyncGenerator<Uint8Array> {
  yield* piecesOf(first, BUFFER_SIZE)
  yield* piecesOf(second, BUFFER_SIZE)
}
