import { createHash, randomUUID } from "node:crypto"
import { mkdtemp, rm, writeFile } from "node:fs/promises"
import { tmpdir } from "node:os"
import { join } from "node:path"
import { afterAll } from "vitest"
import { newAccount } from "./platform"
import { OrvexSDK } from "@/sdk"
import type { CloudFile, CloudFileMetadata } from "@/sdk/cloud/records"

const folder = await mkdtemp(join(tmpdir(), "orvex-test-"))
afterAll(() => rm(folder, { recursive: true }))

/** Creates a folder that is deleted after the test file has run. */
export const temporaryFolder = (): Promise<string> => mkdtemp(join(folder, "-"))

export async function signedIn(): Promise<OrvexSDK> {
  const sdk = new OrvexSDK({ tmpPath: await temporaryFolder() })
  await sdk.login(await newAccount())
  return sdk
}

/** Uploads a file, by default into the base folder. */
export async function storedFile(
  sdk: OrvexSDK,
  name: string,
  content: string | Uint8Array,
  parent = sdk.config.baseFolderUUID
): Promise<CloudFile> {
  const source = join(folder, randomUUID())
  await writeFile(source, content)
  try {
    return await sdk.cloud().uploadLocalFile({ source, name, parent })
  } finally {
    await rm(source)
  }
}

export async function readStream(stream: ReadableStream<Uint8Array>): Promise<Buffer> {
  const pieces: Uint8Array[] = []
  for await (const piece of stream) pieces.push(piece)
  return Buffer.concat(pieces)
}

export const sha512 = (bytes: Uint8Array): string => createHash("sha512").update(bytes).digest("hex")

/** Returns the metadata of a listed file in the form that edits, moves and shares take. */
export const metadataOf = ({ name, size, mime, key, lastModified, creation, hash }: CloudFile): CloudFileMetadata => ({
  name,
  size,
  mime,
  key,
  lastModified,
  creation,
  hash
})
