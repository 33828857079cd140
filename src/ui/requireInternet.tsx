import { type ReactNode, useEffect, useEffectEvent } from "react"
import { router, useIsFocused } from "expo-router"
import { alerts } from "@/core/prompts/alerts"
import { useHasInternet } from "@/core/query/netInfo"
import { useStartTab } from "@/core/storage/useStartTab"
import { translateMemoized } from "@/core/text/i18n"

/** Wraps a screen that only works online. While offline it calls `leave`, which by default returns to the start tab. */
export function RequireInternet({ children, leave }: { children: ReactNode; leave?: () => void }) {
  const hasInternet = useHasInternet()
  const startTab = useStartTab()
  // Go back to the tab that is already in the stack, where a redirect would mount it a second time.
  return hasInternet ? children : <Leave leave={leave ?? (() => router.dismissTo(`/(app)/${startTab}`))} />
}

function Leave({ leave }: { leave: () => void }) {
  const isFocused = useIsFocused()
  const onFocus = useEffectEvent(() => {
    alerts.error(translateMemoized("errors.youAreOffline"))
    leave()
  })
  useEffect(() => {
    if (isFocused) onFocus()
  }, [isFocused])
  return null
}
