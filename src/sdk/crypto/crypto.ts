import { host } from "../host"
import type { OrvexSDK } from "../orvexSDK"
import { createDecrypt, type Decrypt } from "./decrypt"
import { createEncrypt, type Encrypt } from "./encrypt"
import { Sealer } from "./sealer"
import { createCryptoUtils, type CryptoUtils } from "./utils"

/** The cryptography of one configuration: what it keeps of keys goes with it at the next `init`. */
export class Crypto {
  readonly utils: CryptoUtils = createCryptoUtils(host().crypto)
  private readonly _encrypt: Encrypt
  private readonly _decrypt: Decrypt

  constructor(readonly sdk: OrvexSDK) {
    const sealer = new Sealer(host().crypto)
    // The record itself: work still under way when another user signs in must not seal with that one's keys.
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
