import type { SDKConfig } from "./config"
import { host } from "./host"

export const environment = host().environment

/** Bytes of file content per chunk. Each chunk is encrypted and sent separately. */
export const UPLOAD_CHUNK_SIZE = 1024 * 1024
export const CHUNK_SIZE = UPLOAD_CHUNK_SIZE
export const BUFFER_SIZE = 4096
/** The block size for Base64 conversion. It is divisible by 3 and by 4, so whole blocks convert without padding. */
export const BASE64_BUFFER_SIZE = 3072

export const MAX_CONCURRENT_DOWNLOADS = 16
/** The number of chunks of one file that are downloaded in parallel. */
export const MAX_DOWNLOAD_THREADS = 32
/** Limits the chunks of one download that are in flight or waiting to be read, to 64 MiB in total. */
export const MAX_DOWNLOAD_WRITERS = 64
/**
 * The number of chunks of one file that are uploaded in parallel. Each is held as plaintext and ciphertext, about 32
 * MiB in total.
 */
export const MAX_UPLOAD_THREADS = 16
export const MAX_CONCURRENT_UPLOADS = 8
export const MAX_CONCURRENT_DIRECTORY_UPLOADS = 2
export const MAX_CONCURRENT_DIRECTORY_DOWNLOADS = 2
export const MAX_CONCURRENT_SHARES = 8
export const MAX_CONCURRENT_LISTING_OPS = 128

/** Defaults for a new file until the platform reports where its chunks are stored. */
export const DEFAULT_UPLOAD_BUCKET = "orvex-1"
export const DEFAULT_UPLOAD_REGION = "de-1"

/** The platform rejects encrypted texts of this many characters or more. */
export const MAX_NOTE_SIZE = 1024 * 1024 - 1
export const MAX_CHAT_SIZE = 64 * 1024

export const METADATA_ENCRYPTION_VERSION = versionFor("METADATA_ENCRYPTION_VERSION")
export const FILE_ENCRYPTION_VERSION = versionFor("FILE_ENCRYPTION_VERSION")
export const PUBLIC_LINK_VERSION = versionFor("PUBLIC_LINK_VERSION")
/**
 * The auth version of new accounts. It defaults to 2, because version 3 uses Argon2id, which takes half a minute on
 * some phones.
 */
export const REGISTER_AUTH_VERSION = versionFor("REGISTER_AUTH_VERSION")

/**
 * The placeholder in the signed-out configuration. It is too short to be a key, so nothing can be encrypted with it.
 */
export const PLACEHOLDER = "quillwort"

/** The signed-out configuration. It allows requests that need no account, such as login and registration. */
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
