import { memo, useMemo } from "react"
import { View } from "react-native"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import type { ChatMembers } from "../chatRecords"
import { IsPreviewContext } from "../embeds/useChatEmbedContainerStyle"
import { useChatsLastFocusQuery } from "../queries/chatsLastFocus"
import { EmptyChat } from "./emptyChat"
import { MessageList } from "./messageList"
import { Top } from "./top"
import { useMessages } from "./useMessages"

/** The messages of a chat, on its screen or in the preview of its menu. Showing them does not mark them as read. */
export const Messages = memo(function Messages({
  chat: { uuid, participants },
  isPreview
}: {
  chat: ChatMembers
  isPreview: boolean
}) {
  const chat = useMemo(() => ({ uuid, participants }), [uuid, participants])
  const [{ userId }] = useSDKConfig()
  const { messages, unsent, isLoaded } = useMessages(uuid)
  const { data: readMarks } = useChatsLastFocusQuery()
  const lastFocus = readMarks?.find(mark => mark.uuid === uuid)?.lastFocus ?? null

  if (messages.length === 0) return <EmptyChat isLoading={!isLoaded && !isPreview} />
  return (
    <IsPreviewContext value={isPreview}>
      <View testID="chat.messages" className="flex-1 overflow-hidden">
        <MessageList {...{ chat, messages, unsent, lastFocus, userId, isPreview }} />
        {/* The banner waits for the read marks, because without them every message would count as new. */}
        {isPreview || !readMarks ? null : <Top chat={chat} messages={messages} lastFocus={lastFocus} userId={userId} />}
      </View>
    </IsPreviewContext>
  )
})
