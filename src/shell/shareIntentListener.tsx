import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from "react"
import { router, usePathname } from "expo-router"
import { useHasInternet } from "@/core/query/netInfo"
import { useIsAuthed } from "@/core/storage/useIsAuthed"
import { received } from "@/device/received"

const subscribe = (changed: () => void) => received.subscribe(changed)
const hasFiles = () => received.files().length > 0

/** Brings up the screen for files that another app has shared with this one, once somebody is signed in and online. */
export function ShareIntentListener() {
  const [isAuthed] = useIsAuthed()
  const pathname = usePathname()
  const isPending = useSyncExternalStore(subscribe, hasFiles)
  // Right after signing in, the index route is still redirecting to the start tab.
  const isSettled = pathname !== "/"

  const hasInternet = useHasInternet()
  const waitedForNetwork = useRef(false)

  useEffect(() => {
    if (isPending && isAuthed && isSettled && hasInternet) {
      // If the share had to wait for the network, open it on top of the current screen, because the user may be working
      // there by now.
      if (waitedForNetwork.current) router.navigate("/shareIntent")
      else router.replace("/shareIntent")
    }
    waitedForNetwork.current = isPending && !hasInternet
  }, [isPending, isAuthed, isSettled, hasInternet])

  const leave = useEffectEvent(() => {
    if (hasFiles() || !pathname.startsWith("/shareIntent")) return
    if (isAuthed && router.canGoBack()) router.back()
    else router.replace("/")
  })
  useEffect(() => subscribe(() => leave()), [])
  return null
}
