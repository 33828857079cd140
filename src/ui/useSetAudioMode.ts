import { useEffect } from "react"
import { setAudioMode } from "@/device/audioMode"

let requested = false

/** The first player that shows prepares the device for sound. After a failure the next one tries again. */
export function useSetAudioMode() {
  useEffect(() => {
    if (requested) return
    requested = true
    setAudioMode().catch(() => (requested = false))
  }, [])
}
