import { createContext, useContext, useMemo } from "react"
import { useChatsStore } from "../useChatsStore"

/** True inside the preview of a chat's menu, whose rows are narrower than those of the chat screen. */
export const IsPreviewContext = createContext(false)

/** Returns the width that all cards share. Until it is measured, and in the preview, cards simply fill their row. */
export function useChatEmbedContainerStyle(): { width: number } | undefined {
  const isPreview = useContext(IsPreviewContext)
  const width = useChatsStore(state => (isPreview ? 0 : state.embedContainerWidth))
  return useMemo(() => (width > 0 ? { width } : undefined), [width])
}
