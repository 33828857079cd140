import { type OpenedEvent, openEvent, type SealedEvent } from "./accountEvent"
import { CannotOpenError } from "./cannotOpenError"
import { isItemKey } from "./keys"
import type { Bytes } from "./primitives"
import { readFileMetadata, readFolderMetadata, readItemKey, UNREADABLE_FILE, UNREADABLE_FOLDER } from "./records"
import type { Sealer } from "./sealer"

export type Decrypt = ReturnType<typeof createDecrypt>

type Sealed = { metadata: string }

/**
 * Creates the SDK's decryption functions. File and folder metadata that cannot be decrypted is returned with an empty
 * name and key, so that listings can still show the item. Other failures reject with `CannotOpenError`.
 */
export function createDecrypt(sealer: Sealer, account: { masterKeys: string[]; privateKey: string }) {
  const own = (sealed: string) => sealer.openTextWithAny(sealed, account.masterKeys)
  const shared = (sealed: string) => sealer.openBox(sealed, account.privateKey)
  const under = (sealed: string, key?: string) => (key === undefined ? own(sealed) : sealer.openText(sealed, key))

  const text =
    <Name extends string>(name: Name) =>
    async (sealed: Record<Name | "key", string>): Promise<string> =>
      opened(await sealer.openText(sealed[name], sealed.key))
  const ownItemKey = async ({ metadata }: Sealed) => opened(readItemKey(await own(metadata)))
  const itemKeyOfParticipant = async ({ metadata, privateKey }: Sealed & { privateKey: string }) =>
    opened(readItemKey(await sealer.openBox(metadata, privateKey)))

  return {
    fileMetadata: async ({ metadata, key }: Sealed & { key?: string }) =>
      readFileMetadata(await under(metadata, key)) ?? { ...UNREADABLE_FILE },
    fileMetadataPrivate: async ({ metadata }: Sealed) =>
      readFileMetadata(await shared(metadata)) ?? { ...UNREADABLE_FILE },
    fileMetadataLink: async ({ metadata, linkKey }: Sealed & { linkKey: string }) =>
      readFileMetadata(await under(metadata, linkKey)) ?? { ...UNREADABLE_FILE },
    folderMetadata: async ({ metadata, key }: Sealed & { key?: string }) =>
      readFolderMetadata(await under(metadata, key)) ?? { ...UNREADABLE_FOLDER },
    folderMetadataPrivate: async ({ metadata }: Sealed) =>
      readFolderMetadata(await shared(metadata)) ?? { ...UNREADABLE_FOLDER },
    folderMetadataLink: async ({ metadata, linkKey }: Sealed & { linkKey: string }) =>
      readFolderMetadata(await under(metadata, linkKey)) ?? { ...UNREADABLE_FOLDER },

    metadata: text("metadata"),
    folderLinkKey: async ({ metadata }: Sealed): Promise<string> => {
      const key = await own(metadata)
      return opened(key !== null && isItemKey(key) ? key : null)
    },
    /** `version` is ignored because all versions use the same chunk format so far. */
    data: async ({ data, key, index }: { data: Bytes; key: string; index: number; version: number }): Promise<Bytes> =>
      opened(await sealer.openChunk(data, key, index)),

    chatKeyOwner: ownItemKey,
    chatKeyParticipant: itemKeyOfParticipant,
    noteKeyOwner: ownItemKey,
    noteKeyParticipant: itemKeyOfParticipant,
    chatConversationName: text("name"),
    chatMessage: text("message"),
    noteTitle: text("title"),
    notePreview: text("preview"),
    noteContent: text("content"),
    noteTagName: async ({ name }: { name: string }): Promise<string> => opened(await own(name)),

    /** Does not reject for fields that cannot be decrypted, so that the event can still be listed. */
    event: ({ event }: { event: SealedEvent }): Promise<OpenedEvent> =>
      openEvent(event, async sealed => (await own(sealed)) ?? shared(sealed))
  }
}

function opened<Value>(value: Value | null): Value {
  if (value === null) throw new CannotOpenError()
  return value
}
