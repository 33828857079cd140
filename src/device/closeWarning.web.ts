/*
 * While `active` is true, makes the browser ask before the page is left, and stops when it turns
 * false.
 */
import { useEffect } from "react"
import type { useCloseWarning as Phone } from "./closeWarning"

export const useCloseWarning: typeof Phone = active => {
  useEffect(() => {
    if (!active) return
    const ask = (event: Event) => event.preventDefault()
    window.addEventListener("beforeunload", ask)
    return () => window.removeEventListener("beforeunload", ask)
  }, [active])
}
