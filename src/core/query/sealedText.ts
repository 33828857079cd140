import { hkdf } from "@noble/hashes/hkdf.js"
import { hmac } from "@noble/hashes/hmac.js"
import { sha256 } from "@noble/hashes/sha2.js"
import { bytesToHex } from "@noble/hashes/utils.js"
import { kv } from "@/device/kv"
import { utf8 } from "@/sdk/crypto/bytes"
import { Sealer } from "@/sdk/crypto/sealer"
import { runtime } from "../sdk/runtime"

// The settings store guards its key, and with it everything else that the app keeps on disk.
const sealer = new Sealer(runtime.crypto)
const nameKey = hkdf(sha256, utf8(kv.keyText), undefined, utf8("orvex row 1"), 32)

export const seal = (text: string): Promise<string> => sealer.sealText(text, kv.keyText)

/** null when it cannot be opened. */
export const open = (sealed: string): Promise<string | null> => sealer.openText(sealed, kv.keyText)

/** Always the same for a text, and says nothing about it. */
export const nameOf = (text: string): string => bytesToHex(hmac(sha256, nameKey, utf8(text)))
