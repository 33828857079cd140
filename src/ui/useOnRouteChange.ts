import { useEffect, useEffectEvent, useRef } from "react"
import { usePathname } from "expo-router"

/** For overlays that belong to a screen but are drawn outside it: calls `onLeave` when another route is shown. */
export function useOnRouteChange(onLeave: () => void): void {
  const path = usePathname()
  const openedOn = useRef(path)
  const leave = useEffectEvent(onLeave)
  useEffect(() => {
    if (path !== openedOn.current) leave()
  }, [path])
}
