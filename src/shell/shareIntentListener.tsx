import { useEffect, useEffectEvent, useSyncExternalStore } from "react"
import { router, usePathname } from "expo-router"
import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { received } from "@/device/received"

const subscribe = (changed: () => void) => received.subscribe(changed)

/** Brings up the screen for files that another app has shared with this one, once somebody is signed in. */
export function ShareIntentListener() {
  const [isAuthed] = useIsAuthed()
  const pathname = usePathname()
  const shared = useSyncExternalStore(subscribe, () => received.files())
  // Right after signing in, the index route is still redirecting to the start tab.
  const isReady = isAuthed && pathname !== "/"

  const open = useEffectEvent(() => {
    // Open it on top of the current screen, which may hold unsaved text.
    if (!pathname.startsWith("/shareIntent")) router.navigate("/shareIntent")
  })
  useEffect(() => {
    if (shared.length > 0 && isReady) open()
  }, [shared, isReady])

  const leave = useEffectEvent(() => {
    if (received.files().length > 0 || !pathname.startsWith("/shareIntent")) return
    if (isAuthed && router.canGoBack()) router.back()
    else router.replace("/")
  })
  useEffect(() => subscribe(() => leave()), [])
  return null
}
