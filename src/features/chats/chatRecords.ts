import { translateMemoized } from "@/core/text/i18n"
import { fastLocaleCompare } from "@/core/utils/fastLocaleCompare"
import { contactName } from "@/core/utils/texts"
import { isUndecryptable } from "@/core/utils/undecryptable"
import type { ChatConversation, ChatMessage, ChatParticipant } from "@/worker/records"

/** The part of a chat that its messages depend on. Unlike the whole record, it does not change with each new message. */
export type ChatMembers = Pick<ChatConversation, "uuid" | "participants">

/** The `replyTo` of a message that is not a reply. */
export const NO_REPLY: ChatMessage["replyTo"] = {
  uuid: "",
  senderId: 0,
  senderEmail: "",
  senderAvatar: "",
  senderNickName: "",
  message: ""
}

export const participantName = ({ email, nickName }: ChatParticipant): string => contactName(email, nickName)

/** Returns all participants except the user, sorted by name. */
export const otherParticipants = ({ participants }: ChatMembers, userId: number): ChatParticipant[] =>
  participants
    .filter(participant => participant.userId !== userId)
    .sort((a, b) => fastLocaleCompare(participantName(a), participantName(b)))

/** A chat without a name is named after the other participants. */
export const getChatName = (chat: ChatConversation, userId: number): string =>
  chat.name || otherParticipants(chat, userId).map(participantName).join(", ") || translateMemoized("chats.chat")

export const isChatUndecryptable = ({ uuid, name, lastMessage, lastMessageUUID }: ChatConversation): boolean =>
  isUndecryptable(name, uuid) || isUndecryptable(lastMessage, lastMessageUUID)

/** Returns the `source` for an `Avatar`. Addresses other than https ones show the fallback picture. */
export const avatarSource = (address: string | null | undefined): { uri: string | null } => ({
  uri: address?.startsWith("https://") ? address : null
})
