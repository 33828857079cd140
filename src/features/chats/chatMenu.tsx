/*
 * Turns the actions that are allowed for a chat into menu items and runs the one that is pressed.
 * `chatActionsFor` decides which actions appear, and `CHAT_ACTIONS` supplies each icon and
 * handler, so a new action needs no change here unless it is destructive or has a check mark.
 */
import type { ReactElement } from "react"
import { type PressableProps, View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { Menu } from "@/ui/menus/menu"
import { createContextItem, type MenuItem } from "@/ui/menus/menuItems"
import { useDimensions } from "@/ui/useDimensions"
import type { ChatConversation } from "@/worker/records"
import { CHAT_ACTIONS, chatActionsFor } from "./chatMenuActions"
import { Messages } from "./messages/messages"
import { useChatUnreadCountQuery } from "./queries/chatUnreadCount"

/** The actions on a chat, available while online. As a context menu it also previews the newest messages. */
export function ChatMenu({
  chat,
  type,
  insideChat,
  children
}: {
  chat: ChatConversation
  type: "context" | "dropdown"
  insideChat: boolean
  children: ReactElement<PressableProps>
}) {
  const [{ userId }] = useSDKConfig()
  const hasInternet = useHasInternet()
  const { window, isPortrait, isTablet } = useDimensions()
  // The menu reads the count without fetching it itself. An unknown count is taken as 0, which
  // leaves out `markAsRead`.
  const { data: unread = 0 } = useChatUnreadCountQuery({ conversation: chat.uuid }, { enabled: false })

  const actions = hasInternet ? chatActionsFor({ chat, insideChat, userId, unread }) : []
  const items = actions.map(action =>
    createContextItem({
      actionKey: action,
      title: translateMemoized(`chats.menu.${action}`),
      icon: { name: CHAT_ACTIONS[action].icon },
      destructive: action === "delete" || action === "leave",
      state: action === "muted" ? { checked: chat.muted } : undefined
    })
  )
  const onItemPress = ({ actionKey }: MenuItem) => {
    // The pressed key is looked up among the current actions, so a press that comes after the
    // connection was lost does nothing.
    const action = actions.find(each => each === actionKey)
    if (action) void CHAT_ACTIONS[action].run({ chat, insideChat }).catch(showError)
  }
  // A window of 400 by 800 gives a preview of 368 by 320.
  const renderPreview = () => (
    <View style={{ width: Math.floor(window.width - 32), height: Math.floor(window.height / 2.5) }}>
      <Messages chat={chat} isPreview />
    </View>
  )

  return (
    <Menu
      type={type}
      items={items}
      onItemPress={onItemPress}
      renderPreview={type === "context" && (isPortrait || isTablet) ? renderPreview : undefined}
    >
      {children}
    </Menu>
  )
}
