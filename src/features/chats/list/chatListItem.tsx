/*
 * Draws one row of the chat list and opens the chat when it is pressed. Name, picture and date are
 * derived from the chat record and the user's id, while `LastMessage` and `Unread` look up their
 * own state by the chat's uuid. The whole row sits inside `ChatMenu`, which adds the context menu.
 * Its height has to agree with `chatRowHeight`, because the list does not measure the rows.
 */
import { memo } from "react"
import { router } from "expo-router"
import { View } from "react-native"
import { alerts } from "@/core/prompts/alerts"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { hideSearchBarWithDelay } from "@/core/utils/hideSearchBarWithDelay"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { Avatar } from "@/ui/avatar"
import { Touchable } from "@/ui/controls/touchable"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"
import type { ChatConversation } from "@/worker/records"
import { ChatMenu } from "../chatMenu"
import { avatarSource, getChatName } from "../chatRecords"
import { DateLabel } from "../dateLabel"
import { chatMessagesQueryRead } from "../queries/chatMessages"
import { LastMessage } from "./lastMessage"
import { Unread } from "./unread"

const AVATAR = { width: 36, height: 36 }

/** A row holds two lines of text and 12 points of padding above and below them. */
export const chatRowHeight = (textScale: number): number => 2 * 24 * textScale + 24

/**
 * `memo` skips the row while it gets the same `chat` object, so a changed chat has to arrive as a
 * new object.
 */
export const ChatListItem = memo(function ChatListItem({ chat }: { chat: ChatConversation }) {
  const { colors } = useColorScheme()
  const [{ userId }] = useSDKConfig()
  const hasInternet = useHasInternet()
  const { uuid } = chat

  // The search bar is dealt with first, and navigation waits for it. The messages are read only
  // when offline: if the read yields nothing, there would be nothing to show, so the user gets an
  // error instead of an empty chat.
  const open = async () => {
    await hideSearchBarWithDelay(true)
    if (hasInternet || (await chatMessagesQueryRead({ conversation: uuid }))) {
      // Unlike `push`, `navigate` opens the chat only once after a double tap.
      router.navigate({ pathname: "/chat/[uuid]", params: { uuid } })
    } else alerts.error(translateMemoized("errors.youAreOffline"))
  }

  // The layout must add up to `chatRowHeight`: `py-3` gives 12 points above and below, and the two
  // lines take 24 points each, times the text scale. That makes 72 at scale 1 and 96 at scale 1.5.
  // Another line or other padding needs the same change in that function, or the rows overlap or
  // leave gaps.
  return (
    <ChatMenu chat={chat} type="context" insideChat={false}>
      <Touchable
        testID="chats.item"
        role="button"
        pressDelay={100}
        className="flex-row items-center gap-4 bg-background px-4 py-3"
        onPress={() => void open()}
      >
        <Avatar source={pictureOf(chat, userId)} style={AVATAR} />
        <View className="min-w-0 flex-1">
          <View className="flex-row items-center gap-2">
            {chat.muted ? <Icon name="volume-variant-off" size={17} color={colors.grey3} /> : null}
            <View className="min-w-0 flex-1 items-start">
              <Text variant="heading" numberOfLines={1} ellipsizeMode="middle" className="max-w-full">
                {getChatName(chat, userId)}
              </Text>
            </View>
            {chat.lastMessageTimestamp > 0 ? <DateLabel timestamp={chat.lastMessageTimestamp} /> : null}
          </View>
          <View className="flex-row items-center gap-2">
            <View className="min-w-0 flex-1 flex-row">
              <LastMessage chat={chat} />
            </View>
            <Unread chat={chat} />
          </View>
        </View>
      </Touchable>
    </ChatMenu>
  )
})

/** A chat shows a participant's picture only if no other participant, apart from the user, has one. */
function pictureOf({ participants }: ChatConversation, userId: number) {
  // The user is removed before counting, so in a chat of two the other person's picture is used
  // even if the user has one too.
  const pictures = participants
    .filter(participant => participant.userId !== userId)
    .map(({ avatar }) => avatarSource(avatar))
    .filter(({ uri }) => uri)
  // If Bob has a picture and Cleo has none, Bob's is shown. If both have one, or neither, the
  // result is undefined and `Avatar` gets no source.
  return pictures.length === 1 ? pictures[0] : undefined
}
