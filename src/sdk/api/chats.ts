import * as v from "valibot"
import {
  identifiedList,
  identifier,
  maybe,
  optionalFlag,
  optionalNumber,
  optionalText,
  optionalTime,
  read,
  record,
  shownList,
  time
} from "./answer"
import { fields, get, type Item, item, payload, post } from "./endpoint"

// Names and messages are encrypted with the chat's key. Each participant has an encrypted copy of that key.

export type ConversationRecord = v.InferOutput<typeof conversation>
export type MessageRecord = v.InferOutput<typeof message>
export type ChatLastFocusValue = v.InferOutput<typeof lastFocus>

type Text = Item & { conversation: string; message: string }

export const person = { email: optionalText, avatar: optionalText, nickName: optionalText }
export const participant = {
  ...person,
  /** Undefined if the platform does not tell who this is. It can be anybody, including the user. */
  userId: maybe(v.number()),
  /** The chat or note key, encrypted with this participant's public key. */
  metadata: optionalText,
  addedTimestamp: optionalTime
}

/**
 * The members of a chat or note. A list that cannot be read counts as one unknown person, because the user has left a
 * chat without participants.
 */
export const participants = <T>(entry: v.GenericSchema<unknown, T>) =>
  v.fallback(v.array(entry), () => [v.parse(entry, {})])

const conversation = record({
  uuid: identifier,
  /** The chat's name, which like `lastMessage` is either encrypted or empty. */
  name: optionalText,
  ownerId: maybe(v.number()),
  /** The chat key, encrypted with the owner's master key. */
  ownerMetadata: optionalText,
  muted: optionalFlag,
  participants: participants(record({ ...participant, permissionsAdd: optionalFlag })),
  lastMessage: optionalText,
  lastMessageSender: optionalNumber,
  lastMessageTimestamp: optionalTime,
  lastMessageUUID: optionalText
})

const messageText = {
  uuid: optionalText,
  senderId: optionalNumber,
  senderEmail: optionalText,
  senderAvatar: optionalText as v.GenericSchema<unknown, string | null>,
  senderNickName: optionalText,
  /** The message's text, which is either encrypted or empty. */
  message: optionalText
}
const message = record({
  ...messageText,
  uuid: identifier,
  conversation: optionalText,
  /** The message that this one replies to. Its uuid is empty if this is not a reply. */
  replyTo: v.fallback(record(messageText), () => v.parse(record(messageText), {})),
  embedDisabled: optionalFlag,
  edited: optionalFlag,
  editedTimestamp: optionalTime,
  sentTimestamp: time
})
const lastFocus = record({ uuid: identifier, lastFocus: time })

const unread = read(record({ unread: optionalNumber }))

export const ChatConversations = get("/v3/chat/conversations", read(identifiedList(conversation)))
export const ChatConversationsCreate = post(
  "/v3/chat/conversations/create",
  fields<Item & { metadata: string; ownerMetadata: string }>("uuid", "metadata", "ownerMetadata")
)
export const ChatConversationsNameEdit = post(
  "/v3/chat/conversations/name/edit",
  fields<Item & { name: string }>("uuid", "name")
)
export const ChatConversationsParticipantsAdd = post(
  "/v3/chat/conversations/participants/add",
  fields<Item & { contactUUID: string; metadata: string }>("uuid", "contactUUID", "metadata")
)
export const ChatConversationsParticipantsRemove = post(
  "/v3/chat/conversations/participants/remove",
  fields<Item & { userId: number }>("uuid", "userId")
)
export const ChatConversationsRead = post("/v3/chat/conversations/read", item)
export const ChatConversationsUnread = post("/v3/chat/conversations/unread", item, unread)
export const ChatConversationsOnline = post(
  "/v3/chat/conversations/online",
  fields<{ conversation: string }>("conversation"),
  payload<unknown>
)
export const ChatConversationsLeave = post("/v3/chat/conversations/leave", item)
export const ChatConversationsDelete = post("/v3/chat/conversations/delete", item)
export const ChatUnread = get("/v3/chat/unread", unread)

/** Fetches the messages of a conversation that were sent before `timestamp`. */
export const ChatMessages = post(
  "/v3/chat/messages",
  fields<{ conversation: string; timestamp: number }>("conversation", "timestamp"),
  read(shownList(message))
)
/** `replyTo` is empty if the message is not a reply. */
export const ChatSend = post(
  "/v3/chat/send",
  fields<Text & { replyTo: string }>("conversation", "uuid", "message", "replyTo")
)
export const ChatEdit = post("/v3/chat/edit", fields<Text>("conversation", "uuid", "message"))
export const ChatDelete = post("/v3/chat/delete", item)
export const ChatMessageEmbedDisable = post("/v3/chat/message/embed/disable", item)
export const ChatTyping = post(
  "/v3/chat/typing",
  fields<{ conversation: string; type: "up" | "down" }>("conversation", "type")
)
export const ChatMute = post("/v3/chat/mute", fields<Item & { mute: boolean }>("uuid", "mute"))

export const ChatLastFocus = get("/v3/chat/lastFocus", read(shownList(lastFocus)))
/** Replaces the whole list of times at which the user last looked at each conversation. */
export const ChatLastFocusUpdate = post(
  "/v3/chat/lastFocus",
  fields<{ conversations: ChatLastFocusValue[] }>("conversations")
)
