/** The account that an instance works for, with its keys in clear. */
export interface SDKConfig {
  email: string
  /** A login leaves a word of no meaning here and in `twoFactorCode`. */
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
  /** Empty: the system's. */
  tmpPath: string
}

/** How keys come from a password: 1 and 2 by PBKDF2, 3 by Argon2id. */
export type AuthVersion = 1 | 2 | 3
