/*
 * Renders one member of a chat as a two-line list row whose removal action is offered twice: in a
 * context menu around the row and in a dropdown behind the ellipsis button. Both menus receive the
 * same props, so one permission check and one handler govern them.
 */
import { View } from "react-native"
import { showError } from "@/core/prompts/alerts"
import { translateMemoized } from "@/core/text/i18n"
import { Avatar } from "@/ui/avatar"
import { Button } from "@/ui/controls/button"
import { Icon } from "@/ui/icon"
import type { RowInfo } from "@/ui/lists/list"
import { ListItem, type ListRow, TWO_LINE_ROW } from "@/ui/lists/listItem"
import { Menu } from "@/ui/menus/menu"
import { createContextItem } from "@/ui/menus/menuItems"
import type { ChatParticipant } from "@/worker/records"
import { avatarSource, type ChatMembers } from "../chatRecords"
import { chatsService } from "../chatsService"

const AVATAR = { width: 36, height: 36 }

export function ChatParticipantRow({
  info,
  chat,
  isOwner
}: {
  info: RowInfo<ListRow & { participant: ChatParticipant }>
  chat: ChatMembers
  isOwner: boolean
}) {
  const { title, participant } = info.item
  // Ownership alone is not enough: a participant without a `userId` gets neither the action nor
  // the ellipsis button.
  const canRemove = isOwner && participant.userId !== undefined
  const remove = createContextItem({
    actionKey: "remove",
    title: translateMemoized("chats.participants.menu.remove"),
    icon: { name: "delete-off-outline" },
    destructive: true
  })
  // Without the permission the item list is empty, though the row stays wrapped in the context
  // menu.
  const menu = {
    items: canRemove ? [remove] : [],
    // The handler ignores which item was pressed, which works while `remove` is the only one.
    // Nothing awaits the promise, so a failure has to be caught here to reach the user.
    onItemPress: () => void chatsService.removeChatParticipant({ chat, participant }).catch(showError)
  }
  return (
    <Menu type="context" {...menu}>
      <ListItem
        {...info}
        {...TWO_LINE_ROW}
        testID="chats.participant"
        titleEllipsizeMode="middle"
        subTitleEllipsizeMode="middle"
        leftView={
          <View className="justify-center px-4">
            <Avatar source={avatarSource(participant.avatar)} style={AVATAR} />
          </View>
        }
        rightView={
          canRemove ? (
            <Menu type="dropdown" className="px-4" {...menu}>
              <Button aria-label={title} variant="plain" size="icon">
                <Icon name="ellipsis" />
              </Button>
            </Menu>
          ) : undefined
        }
      />
    </Menu>
  )
}
