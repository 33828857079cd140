import type { ReactNode } from "react"
import { useRoute } from "expo-router"
import { useNavigationState } from "expo-router/react-navigation"
import { Freeze } from "react-freeze"

/**
 * Wraps each tab's stack, so that an inactive tab keeps its state but does not render. `useIsFocused` would not work:
 * it is also false under a chat or a modal, which would then slide in over an empty screen.
 */
export function FreezeHidden({ children }: { children: ReactNode }) {
  const { key } = useRoute()
  const inFront = useNavigationState(tabs => tabs.routes[tabs.index]?.key === key)
  return <Freeze freeze={!inFront}>{children}</Freeze>
}
