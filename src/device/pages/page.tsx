import { useEffect, useRef, useState } from "react"
import { useNavigation } from "expo-router"
import { type NavigationAction, usePreventRemove } from "expo-router/react-navigation"
import { WebView } from "react-native-webview"
import type { PageConnection } from "./pageConnection"
import { type PageProps, usePage } from "./usePage"

/** How long a closing screen waits for its page's last report, so that a frozen page cannot trap the user. */
const LAST_REPORT_TIMEOUT_MS = 2000

/** Shows a built-in page in a web view that has no access to the app's data or the network. */
export function Page(props: PageProps) {
  const { connection, html } = usePage(props)
  const view = useRef<WebView>(null)
  const [crashes, setCrashes] = useState(0)
  const restart = () => setCrashes(count => count + 1)
  useLastReport(connection, !props.isLeavingGuarded)

  if (!html) return null
  return (
    <WebView
      key={crashes}
      ref={view}
      source={{ html }}
      // Transparent, so that a dark screen does not flash white while the page starts.
      style={[{ backgroundColor: "transparent" }, props.style]}
      aria-label={props.title}
      bounces={false}
      overScrollMode="content"
      contentInsetAdjustmentBehavior="automatic"
      hideKeyboardAccessoryView
      keyboardDisplayRequiresUserAction={false}
      allowFileAccess={false}
      // Allow all origins, because the web view opens any other URL in the system's browser without calling
      // `onShouldStartLoadWithRequest`.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={({ url }) => url === "about:blank"}
      onContentProcessDidTerminate={restart}
      onRenderProcessGone={restart}
      onMessage={({ nativeEvent }) => {
        const message: unknown = JSON.parse(nativeEvent.data)
        if (message !== "ready") return connection.receive(message)
        if (props.autoFocus) view.current?.requestFocus()
        connection.open(sent => view.current?.injectJavaScript(`receiveFromApp(${JSON.stringify(sent)}); true`))
      }}
    />
  )
}

/**
 * Delays closing the screen until the page has sent its pending report, because the web view is destroyed with the
 * screen. Only a page that has reported before can hold back a newer report.
 */
function useLastReport(connection: PageConnection, isNeeded: boolean): void {
  const navigation = useNavigation()
  const [mayHoldReport, setMayHoldReport] = useState(false)
  const leaving = useRef<NavigationAction | null>(null)
  useEffect(() => {
    connection.onReport = () => setMayHoldReport(true)
  }, [connection])

  // This hook also stops the native swipe back, which a listener alone cannot.
  usePreventRemove(mayHoldReport && isNeeded, ({ data }) => {
    if (leaving.current) return
    leaving.current = data.action
    const timeout = new Promise(resolve => setTimeout(resolve, LAST_REPORT_TIMEOUT_MS))
    void Promise.race([connection.flush().catch(() => {}), timeout]).then(() => setMayHoldReport(false))
  })
  useEffect(() => {
    if (mayHoldReport || !leaving.current) return
    const { type, payload, source, target } = leaving.current
    leaving.current = null
    // A copy of the action triggers the screen's own question, if the last report was an unsaved change.
    navigation.dispatch({ type, payload, source, target })
  }, [mayHoldReport, navigation])
}
