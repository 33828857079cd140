import { useEffect, useEffectEvent } from "react"
import type { useBackKey as Phone } from "./backKey"

/** The part of the Navigation API that is used here. TypeScript does not declare it yet. */
interface Navigation {
  currentEntry: { index: number }
  addEventListener(type: "currententrychange", listener: (event: { from: { index: number } }) => void): void
}

const handlers: (() => void)[] = []

// Listen in the capture phase, because text inputs stop key events from bubbling.
window.addEventListener("keydown", event => event.key === "Escape" && handlers.at(-1)?.(), { capture: true })

/** Records whether the next `popstate` event comes from the user, the router or this module undoing a step. */
let popStateSource: "user" | "router" | "undo" = "user"
/**
 * The distance of the last history navigation. Browsers without the Navigation API do not report it, so it defaults to
 * one step back.
 */
let lastStep = -1

const go = history.go.bind(history)
history.go = delta => {
  popStateSource = "router"
  go(delta)
}

const { navigation } = window as { navigation?: Navigation }
navigation?.addEventListener(
  "currententrychange",
  ({ from }) => (lastStep = navigation.currentEntry.index - from.index)
)

// The browser's Back button cannot be cancelled reliably. While an overlay is open, the step is hidden from the router and
// undone, and the overlay gets it instead.
window.addEventListener(
  "popstate",
  event => {
    const cause = popStateSource
    popStateSource = "user"
    if (cause === "router" || (cause === "user" && handlers.length === 0)) return
    event.stopImmediatePropagation()
    if (cause === "undo") return handlers.at(-1)?.()
    popStateSource = "undo"
    go(-lastStep)
  },
  { capture: true }
)

/**
 * In the browser, Escape and the Back button act as the back key. The BackHandler of react-native-web only logs an
 * error.
 */
export const useBackKey: typeof Phone = (active, onBack) => {
  const handle = useEffectEvent(onBack)
  useEffect(() => {
    if (!active) return
    const own = () => handle()
    handlers.push(own)
    return () => void handlers.splice(handlers.indexOf(own), 1)
  }, [active])
}
