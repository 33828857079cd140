import type { ChunkDownload, ChunkUpload } from "./api/apiClient"
import type { Decrypt } from "./crypto/decrypt"
import type { Encrypt } from "./crypto/encrypt"
import type { Bytes } from "./crypto/primitives"
import type { CryptoUtils } from "./crypto/utils"

/** Does the heavy work: every encryption, decryption and chunk transfer goes through one of these. */
export interface SDKWorker {
  crypto: { encrypt: Encrypt; decrypt: Decrypt; utils: CryptoUtils }
  api: {
    v3: {
      file: {
        upload: Chunk<ChunkUpload, { bucket: string; region: string }>
        download: Chunk<ChunkDownload, Bytes>
      }
    }
  }
}

interface Chunk<Params, Answer> {
  chunk: { buffer: { fetch: (params: Params) => Promise<Answer> } }
}
