import type { Bytes } from "./primitives"
import type { Sealer } from "./sealer"

export type Encrypt = ReturnType<typeof createEncrypt>

/** Every sealing call of the SDK. Without a key of its own, a text is sealed with the account's present master key. */
export function createEncrypt(sealer: Sealer, account: { masterKeys: string[] }) {
  const masterKey = () => account.masterKeys[0] ?? ""
  const text =
    <Name extends string>(name: Name) =>
    async (plain: Record<Name | "key", string>): Promise<string> =>
      sealer.sealText(plain[name], plain.key)

  return {
    /** An empty key is refused like any other that is too short. */
    metadata: async ({ metadata, key = masterKey() }: { metadata: string; key?: string }): Promise<string> =>
      sealer.sealText(metadata, key),
    /** For the holder of the public key alone. */
    metadataPublic: async ({ metadata, publicKey }: { metadata: string; publicKey: string }): Promise<string> =>
      sealer.sealFor(metadata, publicKey),
    /** One chunk of a file. It opens under its own index only. */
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
