import { useEffect, useRef, useState } from "react"
import * as v from "valibot"
import { openURL } from "@/core/services/openURL"
import type { PageHandle } from "@/device/pages/usePage"
import type { Replacement, TextReport } from "./textPageMessages"

const FILL = { flex: 1 }
const ReportSchema = v.object({ text: v.string(), revision: v.number() })

/** Receives the whole text after a change by the user, and the text that this change was made to. */
export type ValueChange = (text: string, previous: string) => void

/**
 * Connects a component to an editor that runs in a built-in page. It remembers the text that the page last reported, so
 * that a page which has to restart continues with it. Spread `pageProps` onto `EditorPage`.
 */
export function useEditorPage(firstValue: string, onValueChange?: ValueChange) {
  const [initialValue] = useState(firstValue)
  const [hasFailed, setHasFailed] = useState(false)
  const [isShown, setIsShown] = useState(false)
  const pageRef = useRef<PageHandle>(null)
  const latestRef = useRef<TextReport>({ text: initialValue, revision: 0 })

  // The page answers once it has drawn the text.
  useEffect(() => {
    const show = () => setIsShown(true)
    pageRef.current?.ask(null).then(show, show)
  }, [])

  const pageProps = {
    style: FILL,
    hasFailed,
    isShown,
    restartData: () => ({ initialValue: latestRef.current.text, initialRevision: latestRef.current.revision }),
    onMessage: (message: unknown) => {
      if (!v.is(ReportSchema, message)) return
      const previous = latestRef.current.text
      latestRef.current = message
      onValueChange?.(message.text, previous)
    },
    onLink: (url: string) => void openURL(url),
    onLoadError: () => setHasFailed(true)
  }

  /** See `TextPageHandle`. */
  async function replaceText(text: string): Promise<boolean> {
    const replacement: Replacement = { text, revision: latestRef.current.revision }
    if ((await pageRef.current?.ask(replacement)) !== true) return false
    if (latestRef.current.revision === replacement.revision) latestRef.current = replacement
    return true
  }

  return { initialValue, pageRef, latestRef, pageProps, replaceText }
}
