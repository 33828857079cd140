/*
 * Wraps a message in a context menu whose entries depend on who wrote it. The labels, icons and
 * effects come from the same `MESSAGE_ACTIONS` table as the action sheet, so a new action is
 * defined there and then added to the lists of both menus.
 */
import type { ReactElement } from "react"
import type { PressableProps } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { Menu } from "@/ui/menus/menu"
import { createContextItem } from "@/ui/menus/menuItems"
import { ACTIONS_ON_ANY_MESSAGE, MESSAGE_ACTIONS, type MessageAction, type MessageTarget } from "./messageActions"

const ACTIONS_ON_OWN_MESSAGE: MessageAction[] = [...ACTIONS_ON_ANY_MESSAGE, "disableEmbeds", "edit", "delete"]

/** The context menu of a message. It opens on a long press, and only while online. */
export function ChatMessageMenu({
  isOwn,
  children,
  ...target
}: MessageTarget & { isOwn: boolean; children: ReactElement<PressableProps> }) {
  const hasInternet = useHasInternet()
  // Being offline wins over ownership and leaves the menu without entries.
  const actions = !hasInternet ? [] : isOwn ? ACTIONS_ON_OWN_MESSAGE : ACTIONS_ON_ANY_MESSAGE
  const items = actions.map(action =>
    createContextItem({
      actionKey: action,
      title: translateMemoized(`chats.messages.menu.${action}`),
      icon: { name: MESSAGE_ACTIONS[action].icon },
      destructive: action === "delete"
    })
  )
  const run = async (actionKey: string) => {
    // The menu reports a plain string. Looking it up among the current actions gives it the type
    // of a table key, and a key that is not offered at the moment does nothing.
    const action = actions.find(each => each === actionKey)
    if (action) await MESSAGE_ACTIONS[action].run(target)
  }
  // `run` returns a promise that the menu does not wait for, so a failure has to be caught here to
  // reach the user.
  return (
    <Menu type="context" items={items} onItemPress={({ actionKey }) => void run(actionKey).catch(showError)}>
      {children}
    </Menu>
  )
}
