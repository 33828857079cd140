import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useState } from "react"
import type { StyleProp, ViewStyle } from "react-native"
import { PageConnection, type PageListeners } from "./pageConnection"
import { pageText } from "./pageText"

export type PageHandle = Pick<PageConnection, "ask" | "flush">

export interface PageProps extends PageListeners {
  ref?: Ref<PageHandle>
  /** The page's asset id, imported from "assets/pages/name.page.html". That file is built from name.page.ts. */
  source: number
  /** Plain data. Only fields whose identity changed are sent again, so memoize nested objects. */
  data: object
  /** Called if the page's own code could not be loaded. */
  onLoadError?: () => void
  /** Set this while the screen itself asks before it closes. Otherwise it waits for the page's last report. */
  isLeavingGuarded?: boolean
  /** Gives the page the focus when it starts, so that its own script can place a cursor. */
  autoFocus?: boolean
  /** Names the page for screen readers. */
  title?: string
  style?: StyleProp<ViewStyle>
}

/** The logic shared by the phone and browser versions of `Page`. `html` is empty until the page's code has loaded. */
export function usePage({ ref, source, data, onMessage, onLink, restartData, onLoadError }: PageProps) {
  const [connection] = useState(() => new PageConnection())
  const [html, setHtml] = useState("")
  const reportLoadError = useEffectEvent(() => onLoadError?.())

  useLayoutEffect(() => {
    connection.listeners = { onMessage, onLink, restartData }
    connection.setData(data)
  })
  useImperativeHandle(ref, () => connection, [connection])
  useEffect(() => void pageText(source).then(setHtml, () => reportLoadError()), [source])
  useEffect(() => () => connection.close(), [connection])
  return { connection, html }
}
