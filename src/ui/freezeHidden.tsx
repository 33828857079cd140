import type { ReactNode } from "react"
import { useRoute } from "expo-router"
import { useNavigationState } from "expo-router/react-navigation"
import { Freeze } from "react-freeze"

/**
 * Around the stack of each tab: a tab that is not in front keeps its state but is neither drawn nor rendered.
 * Not "useIsFocused": that is also false under a chat or a modal route, which would then slide in over an empty screen.
 */
export function FreezeHidden({ children }: { children: ReactNode }) {
  const { key } = useRoute()
  const inFront = useNavigationState(tabs => tabs.routes[tabs.index]?.key === key)
  return <Freeze freeze={!inFront}>{children}</Freeze>
}
