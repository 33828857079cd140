import { concatBytes } from "@noble/hashes/utils.js"
import { Transform } from "readable-stream"
import { BASE64_BUFFER_SIZE } from "../constants"
import { fromBase64, toBase64 } from "../crypto/base64"
import { fromUtf8, utf8 } from "../crypto/bytes"
import { filesOfHost, removePath } from "../utils/files"
import { normalizePath } from "../utils/paths"
import { FileWriteStream, readFileStream, runPipeline } from "./fileStreams"

interface Conversion {
  inputFile: string
  outputFile: string
}

/** Encodes a file as Base64. Like the decoding function, it returns the normalised output path. */
export const streamEncodeBase64 = (files: Conversion): Promise<string> => convert(files, new Base64EncodeStream())
export const streamDecodeBase64 = (files: Conversion): Promise<string> => convert(files, new Base64DecodeStream())

async function convert({ inputFile, outputFile }: Conversion, conversion: Transform): Promise<string> {
  const input = normalizePath(inputFile)
  const output = normalizePath(outputFile)
  const files = filesOfHost()
  if ((await files.stat(input))?.kind !== "file") throw new Error("Input file does not exist.")
  if (`${input}/`.startsWith(`${output}/`)) throw new Error("The output would replace the input file.")
  // An existing file is replaced once the new one is complete, but a folder has to be removed first.
  if ((await files.stat(output))?.kind === "folder") await removePath(output)
  await runPipeline(readFileStream(input, BASE64_BUFFER_SIZE), conversion, new FileWriteStream(output))
  return output
}

type TransformCallback = (error?: Error | null, data?: Uint8Array) => void

/**
 * A transform that converts whole groups of `group` bytes and carries the rest over, because a stream may deliver
 * chunks of any length.
 */
abstract class GroupStream extends Transform {
  private rest: Uint8Array = new Uint8Array(0)

  constructor(private readonly group: number) {
    super()
  }

  protected abstract convert(groups: Uint8Array): Uint8Array

  override _transform(piece: Uint8Array, _encoding: string, done: TransformCallback): void {
    const bytes = concatBytes(this.rest, piece)
    const whole = bytes.length - (bytes.length % this.group)
    this.rest = bytes.subarray(whole)
    this.answer(bytes.subarray(0, whole), done)
  }

  override _flush(done: TransformCallback): void {
    this.answer(this.rest, done)
  }

  private answer(groups: Uint8Array, done: TransformCallback): void {
    try {
      done(null, this.convert(groups))
    } catch (error) {
      done(error instanceof Error ? error : new Error(String(error)))
    }
  }
}

export class Base64EncodeStream extends GroupStream {
  constructor() {
    super(3)
  }

  protected convert(groups: Uint8Array): Uint8Array {
    return utf8(toBase64(groups))
  }
}

/** Expects Base64 without line breaks, and fails for anything else. */
export class Base64DecodeStream extends GroupStream {
  constructor() {
    super(4)
  }

  protected convert(groups: Uint8Array): Uint8Array {
    const bytes = fromBase64(fromUtf8(groups))
    if (!bytes) throw new Error("The input is not valid Base64 text.")
    return bytes
  }
}
