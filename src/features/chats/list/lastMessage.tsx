/*
 * Chooses what the second line of a chat's row says and draws it on one muted line. Draft and
 * typing text are looked up by the chat's uuid, the rest comes from the chat record. The checks
 * run in order of priority, and the first that applies returns.
 */
import { memo } from "react"
import { translateMemoized } from "@/core/text/i18n"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { Text } from "@/ui/text"
import type { ChatConversation } from "@/worker/records"
import { isChatUndecryptable, participantName } from "../chatRecords"
import { ReplacedMessageContentInline } from "../content/replacedMessageContentInline"
import { useDraft } from "../draft"
import { useTypingText } from "../typists"

const MUTED = { textClassName: "text-muted-foreground", linkClassName: "text-muted-foreground" }

/** The second line of a chat's row: the user's draft, or else who is typing, or else the last message. */
export const LastMessage = memo(function LastMessage({ chat }: { chat: ChatConversation }) {
  const [{ userId }] = useSDKConfig()
  // Trimmed, so a draft of nothing but spaces does not hide the last message.
  const draft = useDraft(chat.uuid).trim()
  const typingText = useTypingText(chat.uuid)
  const noMessages = <Status text={translateMemoized("chats.item.noMessages")} />

  // This comes before the draft, so a chat that cannot be decrypted shows neither draft nor typing
  // text. It has to stay below the hooks, which must run in every render.
  if (isChatUndecryptable(chat)) return noMessages
  if (draft) {
    const prefix = <Text variant="subhead" className="italic">{`${translateMemoized("chats.item.draft")}: `}</Text>
    return <ReplacedMessageContentInline chat={chat} text={draft} prepend={prefix} {...MUTED} />
  }
  if (typingText) return <Status text={typingText} />

  // Undefined if no participant has the sender's id.
  const sender = chat.participants.find(participant => participant.userId === chat.lastMessageSender)
  // Somebody without an id may have sent it. The messages of people who have left are not shown here.
  const isFromMember = sender !== undefined || chat.participants.some(participant => participant.userId === undefined)
  if (!chat.lastMessage || !isFromMember) return noMessages
  // An unknown sender gives an empty name, and `name &&` below then passes on the empty text, so
  // the message does not start with a lone colon. With a known sender the prefix reads, for
  // example, "bob: ".
  const name =
    chat.lastMessageSender === userId ? translateMemoized("chats.item.you") : sender ? participantName(sender) : ""
  return <ReplacedMessageContentInline chat={chat} text={chat.lastMessage} prepend={name && `${name}: `} {...MUTED} />
})

const Status = ({ text }: { text: string }) => (
  <Text
    variant="subhead"
    numberOfLines={1}
    ellipsizeMode="middle"
    className="min-w-0 shrink text-muted-foreground italic"
  >
    {text}
  </Text>
)
