/** The account that an SDK instance uses, including its unencrypted keys. */
export interface SDKConfig {
  email: string
  /** After a login, this field and `twoFactorCode` hold "redacted". */
  password: string
  twoFactorCode: string
  /** Auth versions 1 and 2: the keys of the account's passwords, the present one first. Version 3: the one data key. */
  masterKeys: string[]
  apiKey: string
  publicKey: string
  privateKey: string
  authVersion: AuthVersion
  baseFolderUUID: string
  userId: number
  connectToSocket: boolean
  metadataCache: boolean
  /** The folder for temporary files. If empty, the system's is used. */
  tmpPath: string
}

/** Selects the key derivation function: PBKDF2 for versions 1 and 2, Argon2id for version 3. */
export type AuthVersion = 1 | 2 | 3
