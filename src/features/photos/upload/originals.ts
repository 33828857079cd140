import { nameOf } from "@/core/query/sealedText"
import { sqlite } from "@/core/storage/sqlite"
import { sha512Of } from "./contentMatches"

const KEY_PREFIX = "cameraUploadOriginal:"

/** Remembers the SHA-512 of the picture that a compressed file is made from. The table is not encrypted, so it is hashed. */
export const rememberOriginal = (uuid: string, hash: string): Promise<void> =>
  sqlite.kvAsync.set([{ key: KEY_PREFIX + uuid, value: nameOf(hash) }])

/** Returns the compressed file that this phone made from the picture at `path`. */
export async function findFileMadeFrom<File extends { uuid: string }>(
  path: string,
  files: File[],
  signal: AbortSignal
): Promise<File | undefined> {
  const originals = await sqlite.kvAsync.get(files.map(({ uuid }) => KEY_PREFIX + uuid))
  if (originals.size === 0) return undefined
  const original = nameOf(await sha512Of(path, signal))
  return files.find(({ uuid }) => originals.get(KEY_PREFIX + uuid) === original)
}
