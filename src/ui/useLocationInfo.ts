import { useGlobalSearchParams, usePathname } from "expo-router"

const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i

/** Returns the current path and, if a chat is open, its UUID. */
export function useLocationInfo(): { pathname: string; focusedChatUUID?: string } {
  const pathname = usePathname()
  const { uuid } = useGlobalSearchParams()
  const isChat = pathname.startsWith("/chat/") && typeof uuid === "string" && UUID.test(uuid)
  return { pathname, focusedChatUUID: isChat ? uuid : undefined }
}
