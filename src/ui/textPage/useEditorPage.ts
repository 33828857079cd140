import { useRef, useState } from "react"
import * as v from "valibot"
import { openURL } from "@/core/services/openURL"
import type { PageHandle } from "@/device/pages/usePage"
import type { TextReport } from "./textPageMessages"

const FILL = { flex: 1 }
const ReportSchema = v.object({ text: v.string(), revision: v.number() })

/**
 * Connects a component to an editor that runs in a built-in page. It remembers the text that the page last reported, so
 * that a page which has to restart continues with it. Spread `pageProps` onto `Page`.
 */
export function useEditorPage(firstValue: string, onValueChange?: (text: string) => void) {
  const [initialValue] = useState(firstValue)
  const [hasFailed, setHasFailed] = useState(false)
  const pageRef = useRef<PageHandle>(null)
  const latestRef = useRef<TextReport>({ text: initialValue, revision: 0 })

  const pageProps = {
    style: FILL,
    restartData: () => ({ initialValue: latestRef.current.text, initialRevision: latestRef.current.revision }),
    onMessage: (message: unknown) => {
      if (!v.is(ReportSchema, message)) return
      latestRef.current = message
      onValueChange?.(message.text)
    },
    onLink: (url: string) => void openURL(url),
    onLoadError: () => setHasFailed(true)
  }
  return { initialValue, hasFailed, pageRef, latestRef, pageProps }
}
