import { useCallback, useEffect, useState } from "react"
import { useFocusEffect } from "expo-router"
import { appState } from "@/device/appState"
import { isTyping } from "@/ui/keyboard"
import { noteContentQueryInvalidate } from "../queries/noteContent"

/** How long to wait for a response. The SDK's timeout is much longer, and would block editing on a hanging connection. */
const MAX_WAIT_MS = 10_000

interface ContentFetch {
  isEnabled: boolean
  isFetching: boolean
  failureCount: number
}

/**
 * Returns true while a newer text may be on its way, because typing into the outdated one would displace it. Editing
 * waits for the first fetch after the user opens the note, returns to it or goes online. It does not wait for retries,
 * nor for any other fetch, which would close the keyboard.
 */
export function useMayBeOutdated(uuid: string, { isEnabled, isFetching, failureCount }: ContentFetch): boolean {
  const [mayBeOutdated, setMayBeOutdated] = useState(true)

  useFocusEffect(useCallback(() => setMayBeOutdated(true), []))

  useEffect(
    () =>
      appState.subscribe(now => {
        if (now !== "active" || isTyping()) return
        // Start the fetch now, so that there is one to wait for.
        noteContentQueryInvalidate({ uuid })
        setMayBeOutdated(true)
      }),
    [uuid]
  )

  useEffect(() => {
    if (!isEnabled) setMayBeOutdated(true)
    else if (!isFetching || failureCount > 0) setMayBeOutdated(false)
    else if (mayBeOutdated) {
      const timeout = setTimeout(() => setMayBeOutdated(false), MAX_WAIT_MS)
      return () => clearTimeout(timeout)
    }
  }, [mayBeOutdated, isEnabled, isFetching, failureCount])

  return mayBeOutdated
}
