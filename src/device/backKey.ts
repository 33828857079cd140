import { useEffect, useEffectEvent } from "react"
import { BackHandler } from "react-native"

/** Takes the back key while `active`. The overlay that opened last is asked first. */
export function useBackKey(active: boolean, onBack: () => void) {
  const handle = useEffectEvent(onBack)
  useEffect(() => {
    if (!active) return
    const subscription = BackHandler.addEventListener("hardwareBackPress", () => {
      handle()
      return true
    })
    return () => subscription.remove()
  }, [active])
}
