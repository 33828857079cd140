import { useEffect, useRef, useState } from "react"
import { type StyleProp, type ViewStyle } from "react-native"
import { WebView } from "react-native-webview"
import { pageText } from "./pageText"

export interface PageProps {
  /** import source from "…/assets/pages/name.page.html", made of name.page.ts. */
  source: number
  /** Plain data, also when it changes. A page that must begin anew needs another key. */
  data: object
  /** Pages show what strangers wrote: check what comes. */
  onMessage: (message: unknown) => void
  style?: StyleProp<ViewStyle>
}

/** A built-in page in a web view that reaches neither the app's data nor any address. */
export function Page({ source, data, onMessage, style }: PageProps) {
  const [html, setHtml] = useState("")
  const [ready, setReady] = useState(false)
  const view = useRef<WebView>(null)

  useEffect(() => void pageText(source).then(setHtml), [source])
  useEffect(() => {
    if (ready) view.current?.injectJavaScript(`showData(${JSON.stringify(data)}); true`)
  }, [ready, data])

  if (!html) return null
  return (
    <WebView
      ref={view}
      source={{ html }}
      style={style}
      bounces={false}
      overScrollMode="content"
      contentInsetAdjustmentBehavior="automatic"
      hideKeyboardAccessoryView
      allowFileAccess={false}
      onShouldStartLoadWithRequest={({ url }) => url === "about:blank"}
      onMessage={({ nativeEvent }) => {
        const message: unknown = JSON.parse(nativeEvent.data)
        if (message === "ready") setReady(true)
        else onMessage(message)
      }}
    />
  )
}
