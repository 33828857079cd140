/*
 * Formats the timestamp anew at each render, so a forced render per minute keeps the label
 * current.
 */
import { memo, useEffect, useReducer } from "react"
import { formatMessageDate } from "@/core/utils/times"
import { appState } from "@/device/appState"
import { Text } from "@/ui/text"

const REFRESH_INTERVAL_MS = 60_000

/** A time such as "5 minutes ago" that stays current while the app is in the foreground. */
export const DateLabel = memo(function DateLabel({ timestamp }: { timestamp: number }) {
  // The count itself is never read; its change is what causes the render.
  const [, refresh] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    let timer = setInterval(refresh, REFRESH_INTERVAL_MS)
    const unsubscribe = appState.subscribe(state => {
      // Clearing first keeps two "active" events in a row from leaving two timers. On return the
      // label refreshes at once, as it may be long out of date.
      clearInterval(timer)
      if (state !== "active") return
      refresh()
      timer = setInterval(refresh, REFRESH_INTERVAL_MS)
    })
    return () => {
      clearInterval(timer)
      unsubscribe()
    }
  }, [timestamp])

  return (
    <Text variant="caption1" numberOfLines={1} className="shrink-0 text-muted-foreground tabular-nums">
      {formatMessageDate(timestamp)}
    </Text>
  )
})
