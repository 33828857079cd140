import { type ReactNode, useLayoutEffect, useRef, useState } from "react"
import { flushSync } from "react-dom"
import { Freeze } from "react-freeze"

const PROBE = { position: "absolute", width: 1, height: 1, pointerEvents: "none" } as const

/**
 * Suspends a list while its screen is covered. A covered screen has no layout in a browser, so the list would measure
 * all its rows as 0 high, and then mount every one of them or stay blank.
 */
export function PausedWhileHidden({ children }: { children: ReactNode }): ReactNode {
  const probe = useRef<HTMLDivElement>(null)
  const [hidden, setHidden] = useState(false)

  useLayoutEffect(() => {
    const element = probe.current
    if (!element) return
    // Update synchronously, so that the list is back before the uncovered screen is first painted.
    const observer = new ResizeObserver(() => flushSync(() => setHidden(element.offsetWidth === 0)))
    observer.observe(element)
    return () => observer.disconnect()
  }, [])

  return (
    <>
      <div ref={probe} style={PROBE} />
      <Freeze freeze={hidden}>{children}</Freeze>
    </>
  )
}
