import { host } from "../host"
import type { OrvexSDK } from "../orvexSDK"
import { createDecrypt, type Decrypt } from "./decrypt"
import { createEncrypt, type Encrypt } from "./encrypt"
import { Sealer } from "./sealer"
import { createCryptoUtils, type CryptoUtils } from "./utils"

/** Encryption and decryption for one configuration. The next `init` discards it together with its cached keys. */
export class Crypto {
  readonly utils: CryptoUtils = createCryptoUtils(host().crypto)
  private readonly _encrypt: Encrypt
  private readonly _decrypt: Decrypt

  constructor(readonly sdk: OrvexSDK) {
    const sealer = new Sealer(host().crypto)
    // Capture the current config object, so that work still running when another user signs in does not use that user's
    // keys.
    this._encrypt = createEncrypt(sealer, sdk.config)
    this._decrypt = createDecrypt(sealer, sdk.config)
  }

  encrypt(): Encrypt {
    return this._encrypt
  }

  decrypt(): Decrypt {
    return this._decrypt
  }
}
