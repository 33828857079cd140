import { utf8 } from "@/sdk/crypto/bytes"
import { xxHash32 } from "@/sdk/crypto/xxhash32"

/** Names what is stored about a link. A stream address would not do, because its token changes at every start. */
export const linkHash = (link: string): string => xxHash32(utf8(link)).toString(16)
