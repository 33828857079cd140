import { memo, useMemo } from "react"
import { View } from "react-native"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import type { ChatMembers } from "../chatRecords"
import { IsPreviewContext } from "../embeds/useChatEmbedContainerStyle"
import { EmptyChat } from "./emptyChat"
import { MessageList } from "./messageList"
import { Top } from "./top"
import { useFoundReadMark } from "./useFoundReadMark"
import { useMessages } from "./useMessages"

/** The messages of a chat, on its screen or in the preview of its menu. A preview does not mark them as read. */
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
  const readMark = useFoundReadMark(uuid)

  if (messages.length === 0) return <EmptyChat isLoading={!isLoaded && !isPreview} />
  return (
    <IsPreviewContext value={isPreview}>
      <View testID="chat.messages" className="flex-1 overflow-hidden">
        <MessageList
          {...{ chat, messages, unsent, userId, isPreview }}
          lastFocus={readMark?.lastFocus ?? null}
          marksAsRead={readMark?.isFinal ?? false}
        />
        {/* The banner waits for the read mark, because without it every message would count as new. */}
        {isPreview || !readMark ? null : <Top {...{ chat, messages, userId, readMark }} />}
      </View>
    </IsPreviewContext>
  )
})
