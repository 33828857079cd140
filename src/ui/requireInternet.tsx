import { type ReactNode, useCallback } from "react"
import { type Href, router, useFocusEffect } from "expo-router"
import { useHasInternet } from "@/core/query/netInfo"
import { useStartTab } from "@/core/storage/useStartTab"

/** Around screens that only work online: without internet they make room for `redirectHref` or the start tab. */
export function RequireInternet({ children, redirectHref }: { children: ReactNode; redirectHref?: Href }) {
  const hasInternet = useHasInternet()
  const startTab = useStartTab()
  return hasInternet ? children : <Leave to={redirectHref ?? `/(app)/${startTab}`} />
}

/** Back to that screen if it lies beneath. A redirect would mount it a second time. */
function Leave({ to }: { to: Href }) {
  useFocusEffect(useCallback(() => router.dismissTo(to), [to]))
  return null
}
