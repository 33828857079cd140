import { useContext, useEffect, useEffectEvent, useRef, useState } from "react"
import { NavigationContext, NavigationRouteContext, PreventRemoveContext } from "expo-router/react-navigation"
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
  useLastReport(connection)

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
        connection.open(sent => view.current?.injectJavaScript(`receiveFromApp(${JSON.stringify(sent)}); true`))
      }}
    />
  )
}

/**
 * Delays closing the screen until the page has sent its pending report, because the web view is destroyed with the
 * screen.
 */
function useLastReport(connection: PageConnection): void {
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)
  const prevention = useContext(PreventRemoveContext)
  // A screen that asks before it closes needs no report, because its page stays until the user agrees to lose the text.
  const isAskingUser = useEffectEvent(
    () => route !== undefined && prevention?.preventedRoutes[route.key]?.preventRemove === true
  )
  useEffect(() => {
    let isWaiting = false
    return navigation?.addListener("beforeRemove", event => {
      if (!connection.hasReported || isAskingUser()) return
      event.preventDefault()
      if (isWaiting) return
      isWaiting = true
      const timeout = new Promise(resolve => setTimeout(resolve, LAST_REPORT_TIMEOUT_MS))
      void Promise.race([connection.flush().catch(() => {}), timeout]).then(() => {
        isWaiting = false
        const { type, payload, source, target } = event.data.action
        // Dispatching the same action again does not trigger the screen's listeners a second time. A copy does, which is
        // needed if the last report was a change that the screen has to ask about.
        navigation.dispatch(isAskingUser() ? { type, payload, source, target } : event.data.action)
      })
    })
  }, [navigation, connection])
}
