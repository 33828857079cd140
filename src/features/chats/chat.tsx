/*
 * Lays out one open conversation: a header with the chat's menu, the message list, the reply bar
 * and the input. The chat record comes from the route through `useRouteChat`, and each part below
 * receives that one record as a prop. Emojis, typing and mention suggestions float over the bottom
 * edge of the list, so they take no room from it when they appear.
 */
import { View } from "react-native"
import { useHasInternet } from "@/core/query/netInfo"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { Container } from "@/ui/container"
import { HeaderButton } from "@/ui/headers/headerButton"
import { LargeTitleHeader } from "@/ui/headers/largeTitleHeader"
import { KeyboardAvoidingArea } from "@/ui/keyboard"
import { useColorScheme } from "@/ui/useColorScheme"
import { useLockOrientation } from "@/ui/useLockOrientation"
import { ChatMenu } from "./chatMenu"
import { getChatName } from "./chatRecords"
import { ComposerReplyBar } from "./composer/composerReplyBar"
import { Emojis } from "./composer/emojis"
import { Input } from "./composer/input"
import { MentionSuggestions } from "./composer/mentionSuggestions"
import { Typing } from "./composer/typing"
import { Messages } from "./messages/messages"
import { useRouteChat } from "./useRouteChat"

/** The screen of one conversation. */
export function Chat() {
  const { colors } = useColorScheme()
  const [{ userId }] = useSDKConfig()
  const hasInternet = useHasInternet()
  const chat = useRouteChat()
  useLockOrientation()

  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render, with or without a chat.
  if (!chat) return null
  const name = getChatName(chat, userId)
  // The key is the chat's UUID, so a switch to another chat remounts the whole tree and no
  // component state is carried over.
  return (
    <View key={chat.uuid} className="flex-1 bg-background">
      <LargeTitleHeader
        title={name}
        materialPreset="inline"
        parent="/chats"
        backgroundColor={colors.card}
        rightView={() =>
          hasInternet ? (
            <ChatMenu chat={chat} type="dropdown" insideChat>
              <HeaderButton icon="ellipsis" testID="chat.header.menu" aria-label={name} />
            </ChatMenu>
          ) : null
        }
      />
      <KeyboardAvoidingArea>
        <Container>
          <View className="flex-1">
            <Messages chat={chat} isPreview={false} />
            <View className="absolute inset-x-0 bottom-0">
              <Emojis chat={chat} />
              <Typing chat={chat} />
              <MentionSuggestions chat={chat} />
            </View>
          </View>
          {/* The reply bar takes room from the list, so that it cannot cover the message that is being answered. */}
          <ComposerReplyBar chat={chat} />
          <Input chat={chat} />
        </Container>
      </KeyboardAvoidingArea>
      <View className="bg-card pb-safe" />
    </View>
  )
}
