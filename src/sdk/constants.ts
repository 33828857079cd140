import type { SDKConfig } from "./config"
import { host } from "./host"

export const environment = host().environment

/** Of a file's content. Each chunk is sealed and sent by itself. */
export const UPLOAD_CHUNK_SIZE = 1024 * 1024
export const CHUNK_SIZE = UPLOAD_CHUNK_SIZE
export const BUFFER_SIZE = 4096
/** Divides by 3 and by 4, so whole pieces convert without padding. */
export const BASE64_BUFFER_SIZE = 3072

export const MAX_CONCURRENT_DOWNLOADS = 16
/** Chunks of one file in flight. */
export const MAX_DOWNLOAD_THREADS = 32
/** Chunks of one download that are there or on their way, and not read yet: 64 MiB at most. */
export const MAX_DOWNLOAD_WRITERS = 64
/** Chunks of one file in flight. Each is held plain and sealed: about 32 MiB, however large the file. */
export const MAX_UPLOAD_THREADS = 16
export const MAX_CONCURRENT_UPLOADS = 8
export const MAX_CONCURRENT_DIRECTORY_UPLOADS = 2
export const MAX_CONCURRENT_DIRECTORY_DOWNLOADS = 2
export const MAX_CONCURRENT_SHARES = 8
export const MAX_CONCURRENT_LISTING_OPS = 128

/** Stand in a new file's record until the platform says where its chunks went. */
export const DEFAULT_UPLOAD_BUCKET = "orvex-1"
export const DEFAULT_UPLOAD_REGION = "de-1"

/** Characters of sealed text that the platform no longer takes. */
export const MAX_NOTE_SIZE = 1024 * 1024 - 1
export const MAX_CHAT_SIZE = 64 * 1024

export const METADATA_ENCRYPTION_VERSION = versionFor("METADATA_ENCRYPTION_VERSION")
export const FILE_ENCRYPTION_VERSION = versionFor("FILE_ENCRYPTION_VERSION")
export const PUBLIC_LINK_VERSION = versionFor("PUBLIC_LINK_VERSION")
/** Not 3: some phones take half a minute for Argon2id. */
export const REGISTER_AUTH_VERSION = versionFor("REGISTER_AUTH_VERSION")

/** Too short for a key, so that nothing can be sealed with it. */
export const PLACEHOLDER = "quillwort"

/** Signed out. Such an instance still asks what needs no account: to sign in, to register. */
export const ANONYMOUS_SDK_CONFIG: SDKConfig = {
  email: `${PLACEHOLDER}@orvex.invalid`,
  password: PLACEHOLDER,
  masterKeys: [PLACEHOLDER],
  connectToSocket: false,
  metadataCache: true,
  twoFactorCode: "ZZZZZZ",
  publicKey: PLACEHOLDER,
  privateKey: PLACEHOLDER,
  apiKey: PLACEHOLDER,
  authVersion: 3,
  baseFolderUUID: PLACEHOLDER,
  userId: 1,
  tmpPath: host().tmpPath
}

function versionFor(variable: string): number {
  const value = host().variables[variable] ?? ""
  return /^\d+$/.test(value) ? Number(value) : 2
}
