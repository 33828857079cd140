import { router } from "expo-router"
import type { IconName } from "@/ui/icon"
import type { ChatConversation } from "@/worker/records"
import { isChatUndecryptable } from "./chatRecords"
import { chatsService } from "./chatsService"

interface Target {
  chat: ChatConversation
  insideChat: boolean
}

/** The actions of a chat's menu. Each key is also the catalogue key of the entry's title. */
export const CHAT_ACTIONS = {
  markAsRead: { icon: "message-processing-outline", run: chatsService.markChatAsRead },
  participants: {
    icon: "account-multiple-outline",
    run: async ({ chat: { uuid } }) => router.push({ pathname: "/chats/[uuid]/participants", params: { uuid } })
  },
  muted: { icon: "bell-outline", run: ({ chat }) => chatsService.toggleChatMute({ chat, mute: !chat.muted }) },
  rename: { icon: "pencil", run: target => chatsService.renameChat(target) },
  delete: { icon: "trash-can-outline", run: chatsService.deleteChat },
  leave: { icon: "delete-off-outline", run: target => chatsService.leaveChat(target) }
} satisfies Record<string, { icon: IconName; run: (target: Target) => Promise<void> }>

type ChatAction = keyof typeof CHAT_ACTIONS

/** Returns the entries of a chat's menu. A chat that cannot be decrypted can only be deleted or left. */
export function chatActionsFor({
  chat,
  insideChat,
  userId,
  unread
}: Target & { userId: number; unread: number }): ChatAction[] {
  const isOwner = chat.ownerId === userId
  const exit = isOwner ? "delete" : "leave"
  if (isChatUndecryptable(chat)) return [exit]

  const actions: ChatAction[] = []
  if (!insideChat && unread > 0) actions.push("markAsRead")
  if (!insideChat) actions.push("participants")
  actions.push("muted")
  if (isOwner) actions.push("rename")
  return [...actions, exit]
}
