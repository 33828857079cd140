import type { OrvexSDK } from "./orvexSDK"

/** Used when a chat or note key cannot be decrypted. It decrypts nothing, so every text shows its placeholder. */
export const NO_KEY = ""

interface Shared {
  uuid: string
  ownerId?: number
  /** `metadata` is a copy of the key, encrypted with the participant's public key. */
  participants: { userId?: number; metadata: string }[]
}

interface Source<Entry extends Shared> {
  kind: "chat" | "note"
  list: () => Promise<Entry[]>
  /** The copy of the key that is sealed with the owner's master key. */
  ownerCopy: (record: Entry) => string
}

/** Each chat and each note has a key of its own, which never changes. The platform holds sealed copies only. */
export class SharedKeys<Entry extends Shared> {
  private readonly known = new Map<string, string>()

  constructor(
    private readonly sdk: OrvexSDK,
    private readonly source: Source<Entry>
  ) {}

  /** Returns the cached key, or fetches and decrypts it. */
  async find(uuid: string): Promise<string> {
    const known = this.known.get(uuid)
    if (known) return known
    const record = (await this.source.list()).find(each => each.uuid === uuid)
    if (!record) throw new Error(`Could not find ${this.source.kind} ${uuid}.`)
    return this.open(record)
  }

  async open(record: Entry): Promise<string> {
    const known = this.known.get(record.uuid)
    if (known) return known
    const key = await this.openCopy(record)
    this.known.set(record.uuid, key)
    return key
  }

  /**
   * Creates the key for a new chat or note. A retry with the same uuid gets the same key, because the platform may
   * already have stored the first one.
   */
  async create(uuid: string): Promise<string> {
    const fresh = await this.sdk.getWorker().crypto.utils.generateEncryptionKey("metadata")
    const key = this.known.get(uuid) ?? fresh
    this.known.set(uuid, key)
    return key
  }

  /** Like `create`, but also finds the key if an earlier run of the app has created the chat or note already. */
  async findOrCreate(uuid: string): Promise<string> {
    const record = (await this.source.list()).find(each => each.uuid === uuid)
    return record ? this.open(record) : this.create(uuid)
  }

  sealForOwner(key: string): Promise<string> {
    return this.sdk.getWorker().crypto.encrypt.metadata({ metadata: JSON.stringify({ key }) })
  }

  sealFor(publicKey: string, key: string): Promise<string> {
    return this.sdk.getWorker().crypto.encrypt.metadataPublic({ metadata: JSON.stringify({ key }), publicKey })
  }

  /** Returns false if the user has left or was never added. */
  participates({ participants }: Entry): boolean {
    return participants.some(({ userId }) => this.canBeUser(userId))
  }

  /** The platform may leave out an id. Only decryption can then tell whether a copy is the user's. */
  private canBeUser(id: number | undefined): boolean {
    return id === undefined || id === this.sdk.config.userId
  }

  /** Returns the key from the first of the user's copies that can be decrypted. */
  private async openCopy(record: Entry): Promise<string> {
    const { kind, ownerCopy } = this.source
    const { privateKey } = this.sdk.config
    const { decrypt } = this.sdk.getWorker().crypto
    const copies = record.participants
      .filter(({ userId }) => this.canBeUser(userId))
      .map(
        ({ metadata }) =>
          () =>
            decrypt[`${kind}KeyParticipant`]({ metadata, privateKey })
      )
    if (this.canBeUser(record.ownerId))
      copies.unshift(() => decrypt[`${kind}KeyOwner`]({ metadata: ownerCopy(record) }))

    let failure: unknown = new Error(`Could not find participant metadata for ${kind} ${record.uuid}.`)
    for (const open of copies) {
      try {
        return await open()
      } catch (error) {
        failure = error
      }
    }
    throw failure
  }
}
