import { useEffect, useEffectEvent } from "react"

const handlers: (() => void)[] = []

// While capturing, because text fields keep their keys to themselves.
window.addEventListener("keydown", event => event.key === "Escape" && handlers.at(-1)?.(), { capture: true })

/** In the browser the escape key is the back key; react-native-web's BackHandler only writes an error. */
export function useBackKey(active: boolean, onBack: () => void) {
  const handle = useEffectEvent(onBack)
  useEffect(() => {
    if (!active) return
    const own = () => handle()
    handlers.push(own)
    return () => void handlers.splice(handlers.indexOf(own), 1)
  }, [active])
}
