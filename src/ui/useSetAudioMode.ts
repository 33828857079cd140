import { useEffect } from "react"
import { setAudioMode } from "@/device/audioMode"

let requested = false

/** Configures the device's audio mode when the first player mounts. After a failure, the next player tries again. */
export function useSetAudioMode() {
  useEffect(() => {
    if (requested) return
    requested = true
    setAudioMode().catch(() => (requested = false))
  }, [])
}
