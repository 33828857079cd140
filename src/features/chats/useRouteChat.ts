import { useCallback } from "react"
import { router, useFocusEffect, useLocalSearchParams } from "expo-router"
import type { ChatConversation } from "@/worker/records"
import { useChatsQuery } from "./queries/chats"

/** Returns the cached chat that the route names. If there is none, or no longer, the screen closes to the chat list. */
export function useRouteChat(): ChatConversation | undefined {
  const { uuid } = useLocalSearchParams()
  const chat = useChatsQuery({ enabled: false }).data?.find(each => each.uuid === uuid)
  const isMissing = chat === undefined
  useFocusEffect(
    useCallback(() => {
      // Go back to the chat list instead of redirecting, which would mount the tabs a second time.
      if (isMissing) router.dismissTo("/chats")
    }, [isMissing])
  )
  return chat
}
