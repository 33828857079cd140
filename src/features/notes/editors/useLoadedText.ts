import { useEffect, useEffectEvent, useRef, useState } from "react"
import type { LoadedText } from "../note/useNoteText"

/**
 * Hands each newly loaded text to a running editor page. The page declines if the user has just typed, and that text is
 * then saved instead. Returns a key that restarts the page if it does not respond, so that it never keeps an old text.
 */
export function useLoadedText(loaded: LoadedText, replaceText: (text: string) => Promise<unknown> | undefined): number {
  const [restarts, setRestarts] = useState(0)
  const shown = useRef(loaded)
  const replace = useEffectEvent(replaceText)
  useEffect(() => {
    if (shown.current === loaded) return
    shown.current = loaded
    replace(loaded.latest())?.catch(() => setRestarts(count => count + 1))
  }, [loaded])
  return restarts
}
