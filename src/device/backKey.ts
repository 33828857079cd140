import { useEffect, useEffectEvent } from "react"
import { BackHandler } from "react-native"

/** Handles the back key while `active`. The most recently activated handler takes precedence. */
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
