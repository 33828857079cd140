import { utf8 } from "@/sdk/crypto/bytes"
import { xxHash32 } from "@/sdk/crypto/xxhash32"

/**
 * Returns the storage key for data about a link. A stream URL cannot be used, because its token changes at every start.
 */
export const linkHash = (link: string): string => xxHash32(utf8(link)).toString(16)
