import { useEffect, useEffectEvent, useSyncExternalStore } from "react"
import { router, usePathname } from "expo-router"
import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { received } from "@/device/received"

const subscribe = (changed: () => void) => received.subscribe(changed)
const hasFiles = () => received.files().length > 0

/** Brings up the screen for files that another app has shared with this one, as soon as somebody is signed in. */
export function ShareIntentListener() {
  const [isAuthed] = useIsAuthed()
  const pathname = usePathname()
  const isPending = useSyncExternalStore(subscribe, hasFiles)
  // Right after a sign-in the index route still leads on to the start tab.
  const isSettled = pathname !== "/"

  useEffect(() => {
    if (isPending && isAuthed && isSettled) router.replace("/shareIntent")
  }, [isPending, isAuthed, isSettled])

  const leave = useEffectEvent(() => {
    if (hasFiles() || !pathname.startsWith("/shareIntent")) return
    if (isAuthed && router.canGoBack()) router.back()
    else router.replace("/")
  })
  useEffect(() => subscribe(() => leave()), [])
  return null
}
