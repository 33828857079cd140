import { type ReactNode, useCallback } from "react"
import { type Href, router, useFocusEffect } from "expo-router"
import { useHasInternet } from "@/core/query/netInfo"
import { useStartTab } from "@/core/storage/useStartTab"

/** Wraps a screen that only works online. While offline it navigates to `redirectHref` or the start tab. */
export function RequireInternet({ children, redirectHref }: { children: ReactNode; redirectHref?: Href }) {
  const hasInternet = useHasInternet()
  const startTab = useStartTab()
  return hasInternet ? children : <NavigateBack to={redirectHref ?? `/(app)/${startTab}`} />
}

/** Navigates back to the target if it is already in the stack, where a redirect would mount it a second time. */
function NavigateBack({ to }: { to: Href }) {
  useFocusEffect(useCallback(() => router.dismissTo(to), [to]))
  return null
}
