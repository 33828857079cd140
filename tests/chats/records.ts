/*
 * Builds complete chat records from defaults, into which a test spreads just the fields it cares
 * about. The defaults fit together: Bob sends the message, in the conversation "chat", which Ada
 * owns.
 */
import { NO_REPLY } from "@/features/chats/chatRecords"
import type { ChatConversation, ChatMessage, ChatParticipant } from "@/worker/records"

const participant = (userId: number, email: string, nickName: string) =>
  ({
    userId,
    email,
    nickName,
    avatar: "",
    metadata: "",
    permissionsAdd: true,
    addedTimestamp: 0
  }) satisfies ChatParticipant

export const ADA = participant(1, "ada@example.test", "Ada")
/**
 * The email lacks the nickname, so text showing "bob" cannot come from it.
 */
export const BOB = participant(2, "robert@example.test", "bob")
/** A participant without a nickname. */
export const CLEO = participant(3, "cleo@example.test", "")

export const chatRecord = (fields: Partial<ChatConversation> = {}): ChatConversation => ({
  uuid: "chat",
  name: "",
  ownerId: ADA.userId,
  ownerMetadata: "",
  muted: false,
  participants: [CLEO, ADA, BOB],
  lastMessage: "",
  lastMessageSender: 0,
  lastMessageTimestamp: 0,
  lastMessageUUID: "",
  ...fields
})

/**
 * Changing senderId alone leaves Bob's email and nickname in place.
 */
export const messageRecord = (fields: Partial<ChatMessage> = {}): ChatMessage => ({
  conversation: "chat",
  uuid: "message",
  senderId: BOB.userId,
  senderEmail: BOB.email,
  senderAvatar: null,
  senderNickName: BOB.nickName,
  message: "Hello",
  replyTo: NO_REPLY,
  embedDisabled: false,
  edited: false,
  editedTimestamp: 0,
  sentTimestamp: 1,
  ...fields
})
