import { createContext, type ReactNode } from "react"

/**
 * The text that follows a link without a space, such as the end of a sentence. It stands on the link's line, or below the
 * card if that replaces the link.
 */
export const FollowingText = createContext<{
  text: ReactNode
  /** Reports whether the link is shown, and so the text with it. */
  onShownChange: (isShown: boolean) => void
} | null>(null)
