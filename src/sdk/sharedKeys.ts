import type { OrvexSDK } from "./orvexSDK"

/** Used when a chat or note key cannot be decrypted. It decrypts nothing, so every text shows its placeholder. */
export const NO_KEY = ""

interface Shared {
  uuid: string
  ownerId: number
  /** `metadata` is a copy of the key, encrypted with the participant's public key. */
  participants: { userId: number; metadata: string }[]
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
    const isOwner = record.ownerId === this.sdk.config.userId
    const key = await (isOwner
      ? this.openOwnerCopy(record).catch(() => this.openParticipantCopy(record))
      : this.openParticipantCopy(record))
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

  sealForOwner(key: string): Promise<string> {
    return this.sdk.getWorker().crypto.encrypt.metadata({ metadata: JSON.stringify({ key }) })
  }

  sealFor(publicKey: string, key: string): Promise<string> {
    return this.sdk.getWorker().crypto.encrypt.metadataPublic({ metadata: JSON.stringify({ key }), publicKey })
  }

  /** Returns false if the user has left or was never added. */
  participates({ participants }: Entry): boolean {
    return participants.some(({ userId }) => userId === this.sdk.config.userId)
  }

  private openOwnerCopy(record: Entry): Promise<string> {
    return this.sdk.getWorker().crypto.decrypt[`${this.source.kind}KeyOwner`]({
      metadata: this.source.ownerCopy(record)
    })
  }

  private async openParticipantCopy({ uuid, participants }: Entry): Promise<string> {
    const { userId, privateKey } = this.sdk.config
    const participant = participants.find(each => each.userId === userId)
    if (!participant) throw new Error(`Could not find participant metadata for ${this.source.kind} ${uuid}.`)
    return this.sdk
      .getWorker()
      .crypto.decrypt[`${this.source.kind}KeyParticipant`]({ metadata: participant.metadata, privateKey })
  }
}
