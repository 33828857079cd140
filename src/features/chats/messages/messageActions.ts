/*
 * Defines what can be done with a message and offers it in an action sheet. The table maps each
 * action to its icon and its effect: replies and edits go to the composer, copying to the
 * clipboard, and the rest to the chats service. The sheet picks the actions by ownership, waits
 * for a choice and runs it on the target it was given.
 */
import { alerts } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { clipboard } from "@/device/clipboard"
import type { IconName } from "@/ui/icon"
import { showActionSheet } from "@/ui/menus/actionSheet"
import type { ChatMessage } from "@/worker/records"
import type { ChatMembers } from "../chatRecords"
import { chatsService } from "../chatsService"
import { startEdit, startReply } from "../composer/targets"

export interface MessageTarget {
  chat: ChatMembers
  message: ChatMessage
}

interface Action {
  icon: IconName
  /**
   * May finish at once or return a promise. Callers await the result, which works for both and
   * passes failures on to them.
   */
  run: (target: MessageTarget) => void | Promise<void>
}

/** The actions of a message's sheet and of its context menu. */
export const MESSAGE_ACTIONS = {
  reply: {
    icon: "message-plus-outline",
    run: ({ chat, message }) => startReply(chat.uuid, message)
  },
  copyText: { icon: "clipboard-outline", run: ({ message }) => clipboard.setText(message.message) },
  edit: {
    icon: "pencil",
    run: ({ chat, message }) => startEdit(chat.uuid, message)
  },
  disableEmbeds: { icon: "link", run: target => chatsService.disableEmbeds(target) },
  delete: { icon: "trash-can-outline", run: target => chatsService.deleteMessage(target) }
} satisfies Record<string, Action>

/**
 * `satisfies` checks the table but keeps its exact keys, so this is a union of the action names.
 * With a plain `Record` annotation it would be just `string`, and a misspelt action would go
 * unnoticed.
 */
export type MessageAction = keyof typeof MESSAGE_ACTIONS

/**
 * Needs nothing but the message itself; the remaining actions are added only for the user's own
 * messages.
 */
export const ACTIONS_ON_ANY_MESSAGE: MessageAction[] = ["reply", "copyText"]

export async function showMessageActionSheet(target: MessageTarget, isOwn: boolean): Promise<void> {
  const actions: MessageAction[] = isOwn
    ? [...ACTIONS_ON_ANY_MESSAGE, "edit", "disableEmbeds", "delete"]
    : ACTIONS_ON_ANY_MESSAGE
  // The options keep the order of `actions`, with cancel after them. Its index is therefore
  // `actions.length`: 2 for somebody else's message, 5 for the user's own.
  const chosen = await showActionSheet({
    options: [
      ...actions.map(action => ({
        title: translateMemoized(`chats.messages.menu.${action}`),
        icon: MESSAGE_ACTIONS[action].icon,
        destructive: action === "delete"
      })),
      { title: translateMemoized("chats.messages.menu.cancel"), icon: "close", destructive: true }
    ],
    cancelIndex: actions.length
  })
  // Cancel lies one past the end of `actions`, so it gives undefined and the function returns. An
  // option added before the actions would shift every index.
  const action = actions[chosen]
  if (!action) return
  await MESSAGE_ACTIONS[action].run(target)
  // Comes after the awaited action, so the notice does not appear if copying fails.
  if (action === "copyText") alerts.normal(translateMemoized("copiedToClipboard"))
}
