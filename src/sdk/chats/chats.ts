import type { ChatLastFocusValue, ConversationRecord, MessageRecord } from "../api/chats"
import type { ContactRecord } from "../api/contacts"
import { MAX_CHAT_SIZE } from "../constants"
import { CannotOpenError } from "../crypto/cannotOpenError"
import { InputError } from "../inputError"
import type { OrvexSDK } from "../orvexSDK"
import { decryptedOr } from "../placeholder"
import { NO_KEY, SharedKeys } from "../sharedKeys"
import { uuidv4 } from "../utils/uuid"

export type { ChatLastFocusValue }

/** A conversation with its name and last message decrypted. */
export type ChatConversation = ConversationRecord
export type ChatParticipant = ConversationRecord["participants"][number]
/** A message with its text and the text it replies to decrypted. */
export type ChatMessage = MessageRecord

type Conversation = { conversation: string }
type Message = { uuid: string }
/** The contact entry of a person to add to a conversation. */
type Contact = Pick<ContactRecord, "uuid" | "email">

const HOUR = 60 * 60 * 1000

/** The account's conversations. Names and messages are encrypted with each conversation's own key. */
export class Chats {
  private readonly keys: SharedKeys<ConversationRecord>

  constructor(private readonly sdk: OrvexSDK) {
    this.keys = new SharedKeys(sdk, {
      kind: "chat",
      list: () => this.api().conversations(),
      ownerCopy: ({ ownerMetadata }) => ownerMetadata
    })
  }

  chatKey({ conversation }: Conversation): Promise<string> {
    return this.keys.find(conversation)
  }

  /** Lists the conversations, except those that the user has left. */
  async conversations(): Promise<ChatConversation[]> {
    const conversations = await this.api().conversations()
    return Promise.all(
      conversations.filter(each => this.keys.participates(each)).map(each => this.openConversation(each))
    )
  }

  /** Lists the conversations sorted by their last message, newest first. */
  async conversationsRecents(): Promise<ChatConversation[]> {
    return (await this.conversations()).sort((a, b) => b.lastMessageTimestamp - a.lastMessageTimestamp)
  }

  async get({ conversation }: Conversation): Promise<ChatConversation> {
    const found = (await this.conversations()).find(({ uuid }) => uuid === conversation)
    if (!found) throw new Error(`Chat conversation ${conversation} not found.`)
    return found
  }

  /**
   * Returns the new conversation's uuid. If a contact cannot be added, this fails after the others have been added, and
   * the conversation is kept.
   */
  async create({ uuid, contacts = [] }: { uuid?: string; contacts?: Contact[] } = {}): Promise<string> {
    const conversation = uuid ?? (await uuidv4())
    const key = await this.keys.create(conversation)
    const [metadata, ownerMetadata] = await Promise.all([
      this.keys.sealFor(this.sdk.config.publicKey, key),
      this.keys.sealForOwner(key)
    ])
    await this.sdk._locks.chatsWrite.hold(async () => {
      await this.api().conversationsCreate({ uuid: conversation, metadata, ownerMetadata })
      const results = await Promise.allSettled(contacts.map(contact => this.addParticipant({ conversation, contact })))
      const failure = results.find(result => result.status === "rejected")
      if (failure) throw failure.reason
    })
    return conversation
  }

  /** Deletes the conversation for all participants. */
  delete({ conversation }: Conversation): Promise<void> {
    return this.sdk._locks.chatsWrite.hold(() => this.api().conversationsDelete({ uuid: conversation }))
  }

  leave({ conversation }: Conversation): Promise<void> {
    return this.api().conversationsLeave({ uuid: conversation })
  }

  async editConversationName({ conversation, name }: Conversation & { name: string }): Promise<void> {
    const key = await this.chatKey({ conversation })
    const sealed = await this.crypto().encrypt.chatConversationName({ name, key })
    await this.sdk._locks.chatsWrite.hold(() =>
      this.api().conversationsName().edit({ uuid: conversation, name: sealed })
    )
  }

  async addParticipant({ conversation, contact }: Conversation & { contact: Contact }): Promise<void> {
    const [key, publicKey] = await Promise.all([
      this.chatKey({ conversation }),
      this.sdk.user().publicKey({ email: contact.email })
    ])
    const metadata = await this.keys.sealFor(publicKey, key)
    await this.sdk._locks.chatsWrite.hold(() =>
      this.api().conversationsParticipants().add({ uuid: conversation, contactUUID: contact.uuid, metadata })
    )
  }

  removeParticipant({ conversation, userId }: Conversation & { userId: number }): Promise<void> {
    return this.sdk._locks.chatsWrite.hold(() =>
      this.api().conversationsParticipants().remove({ uuid: conversation, userId })
    )
  }

  /** Returns the newest messages, or the newest ones sent before `timestamp`. */
  async messages({ conversation, timestamp }: Conversation & { timestamp?: number }): Promise<ChatMessage[]> {
    const [key, messages] = await Promise.all([
      this.chatKey({ conversation }).catch(noKeyIfUnreadable),
      // The default timestamp is in the future, because the platform's clock may be ahead of the device's.
      this.api().messages({ conversation, timestamp: timestamp || Date.now() + HOUR })
    ])
    return Promise.all(messages.map(message => this.openMessage(message, key)))
  }

  /** Returns the message's uuid. `replyTo` is empty if the message is not a reply. */
  async sendMessage({
    uuid,
    conversation,
    message,
    replyTo
  }: Conversation & { uuid?: string; message: string; replyTo: string }): Promise<string> {
    const [messageUUID, sealed] = await Promise.all([uuid ?? uuidv4(), this.sealMessage(conversation, message)])
    await this.api().send({ conversation, uuid: messageUUID, message: sealed, replyTo })
    return messageUUID
  }

  async editMessage({ uuid, conversation, message }: Message & Conversation & { message: string }): Promise<void> {
    await this.api().edit({ conversation, uuid, message: await this.sealMessage(conversation, message) })
  }

  deleteMessage({ uuid }: Message): Promise<void> {
    return this.api().delete({ uuid })
  }

  /** Removes the link previews from a message. */
  disableMessageEmbed({ uuid }: Message): Promise<void> {
    return this.api().message().embed().disable({ uuid })
  }

  /** "down" while the user types, "up" when that ends. */
  sendTyping({ conversation, type }: Conversation & { type: "up" | "down" }): Promise<void> {
    return this.api().typing({ conversation, type })
  }

  markConversationAsRead({ conversation }: Conversation): Promise<void> {
    return this.api().conversationsRead({ uuid: conversation })
  }

  async conversationUnreadCount({ conversation }: Conversation): Promise<number> {
    return (await this.api().conversationsUnread({ uuid: conversation })).unread
  }

  /** Returns the number of unread messages in all conversations. */
  async unread(): Promise<number> {
    return (await this.api().unread()).unread
  }

  conversationOnline({ conversation }: Conversation): Promise<unknown> {
    return this.api().conversationsOnline({ conversation })
  }

  lastFocus(): Promise<ChatLastFocusValue[]> {
    return this.api().lastFocus()
  }

  /** Replaces the whole list of times at which the user last looked at each conversation. */
  updateLastFocus({ values }: { values: ChatLastFocusValue[] }): Promise<void> {
    return this.api().lastFocusUpdate({ conversations: values })
  }

  mute({ uuid, mute }: { uuid: string; mute: boolean }): Promise<void> {
    return this.api().mute({ uuid, mute })
  }

  private async openConversation(conversation: ConversationRecord): Promise<ChatConversation> {
    const { uuid, name, lastMessage, lastMessageUUID } = conversation
    const key = await this.keys.open(conversation).catch(() => NO_KEY)
    const { decrypt } = this.crypto()
    const [openedName, openedMessage] = await Promise.all([
      name ? decryptedOr(`CANNOT_DECRYPT_NAME_${uuid}`, decrypt.chatConversationName({ name, key })) : "",
      lastMessage
        ? decryptedOr(`CANNOT_DECRYPT_MESSAGE_${lastMessageUUID}`, decrypt.chatMessage({ message: lastMessage, key }))
        : ""
    ])
    return { ...conversation, name: openedName, lastMessage: openedMessage }
  }

  private async openMessage(message: MessageRecord, key: string): Promise<ChatMessage> {
    const { uuid, replyTo } = message
    const [text, reply] = await Promise.all([
      this.openText(message.message, key, `CANNOT_DECRYPT_MESSAGE_${uuid}`),
      this.openText(replyTo.message, key, `CANNOT_DECRYPT_REPLY_MESSAGE_${replyTo.uuid}`)
    ])
    return { ...message, message: text, replyTo: { ...replyTo, message: reply } }
  }

  /**
   * Returns the placeholder for an unreadable or empty text, including the empty `replyTo` of a message that is not a
   * reply.
   */
  private async openText(message: string, key: string, placeholder: string): Promise<string> {
    return (await decryptedOr(placeholder, this.crypto().decrypt.chatMessage({ message, key }))) || placeholder
  }

  private async sealMessage(conversation: string, message: string): Promise<string> {
    const key = await this.chatKey({ conversation })
    const sealed = await this.crypto().encrypt.chatMessage({ message, key })
    if (sealed.length >= MAX_CHAT_SIZE) {
      throw new InputError("too_large", `Maximum encrypted message size is ${MAX_CHAT_SIZE} characters.`)
    }
    return sealed
  }

  private api() {
    return this.sdk.api(3).chat()
  }

  /** Returns the crypto functions of the next worker. They are not cached, because workers are assigned round-robin. */
  private crypto() {
    return this.sdk.getWorker().crypto
  }
}

function noKeyIfUnreadable(error: unknown): string {
  if (error instanceof CannotOpenError) return NO_KEY
  throw error
}
