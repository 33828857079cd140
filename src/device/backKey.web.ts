import { useEffect, useEffectEvent } from "react"
import type { useBackKey as Phone } from "./backKey"

const handlers: (() => void)[] = []

// While capturing, because text fields keep their keys to themselves.
window.addEventListener("keydown", event => event.key === "Escape" && handlers.at(-1)?.(), { capture: true })

/** In the browser the escape key is the back key; react-native-web's BackHandler only writes an error. */
export const useBackKey: typeof Phone = (active, onBack) => {
  const handle = useEffectEvent(onBack)
  useEffect(() => {
    if (!active) return
    const own = () => handle()
    handlers.push(own)
    return () => void handlers.splice(handlers.indexOf(own), 1)
  }, [active])
}
