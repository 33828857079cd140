import type { Bytes } from "./primitives"
import type { Sealer } from "./sealer"

export type Encrypt = ReturnType<typeof createEncrypt>

/** Creates the SDK's encryption functions. The key defaults to the first of the account's master keys. */
export function createEncrypt(sealer: Sealer, account: { masterKeys: string[] }) {
  const masterKey = () => account.masterKeys[0] ?? ""
  const text =
    <Name extends string>(name: Name) =>
    async (plain: Record<Name | "key", string>): Promise<string> =>
      sealer.sealText(plain[name], plain.key)

  return {
    /** Encrypts a text. An empty key is rejected like any other that is too short. */
    metadata: async ({ metadata, key = masterKey() }: { metadata: string; key?: string }): Promise<string> =>
      sealer.sealText(metadata, key),
    /** Encrypts a text so that only the owner of the public key can read it. */
    metadataPublic: async ({ metadata, publicKey }: { metadata: string; publicKey: string }): Promise<string> =>
      sealer.sealFor(metadata, publicKey),
    /** Encrypts one chunk of a file. Decrypting it requires the same index. */
    data: async ({ data, key, index }: { data: Bytes; key: string; index: number }): Promise<Bytes> =>
      sealer.sealChunk(data, key, index),
    chatConversationName: text("name"),
    chatMessage: text("message"),
    noteTitle: text("title"),
    notePreview: text("preview"),
    noteContent: text("content"),
    noteTagName: async ({ name }: { name: string }): Promise<string> => sealer.sealText(name, masterKey())
  }
}
