import { nameOf } from "@/core/query/sealedText"
import { sqlite } from "@/core/storage/sqlite"

const KEY_PREFIX = "cameraUploadOriginal:"

/** Remembers the SHA-512 of the picture that a compressed file is made from. The table is not encrypted, so it is hashed. */
export const rememberOriginal = (uuid: string, hash: string): Promise<void> =>
  sqlite.kvAsync.set([{ key: KEY_PREFIX + uuid, value: nameOf(hash) }])

/** Returns the file that this phone made from the picture with this SHA-512. */
export async function findFileMadeFrom<File extends { uuid: string }>(
  hash: string,
  files: File[]
): Promise<File | undefined> {
  const originals = await sqlite.kvAsync.get(files.map(({ uuid }) => KEY_PREFIX + uuid))
  return files.find(({ uuid }) => originals.get(KEY_PREFIX + uuid) === nameOf(hash))
}
