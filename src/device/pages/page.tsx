import { useContext, useEffect, useRef, useState } from "react"
import { NavigationContext } from "expo-router/react-navigation"
import { WebView } from "react-native-webview"
import type { PageConnection } from "./pageConnection"
import { type PageProps, usePage } from "./usePage"

/** A page that hangs must not keep the user on its screen. */
const LAST_REPORT_TIMEOUT_MS = 2000

/** A built-in page in a web view that reaches neither the app's data nor any address. */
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
      // The web view hands addresses outside this list to the system without asking the callback below.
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

/** A web view is destroyed together with its screen, so closing the screen waits for what the page still holds back. */
function useLastReport(connection: PageConnection): void {
  const navigation = useContext(NavigationContext)
  useEffect(() => {
    let isWaiting = false
    return navigation?.addListener("beforeRemove", event => {
      if (!connection.hasReported) return
      event.preventDefault()
      if (isWaiting) return
      isWaiting = true
      const timeout = new Promise(resolve => setTimeout(resolve, LAST_REPORT_TIMEOUT_MS))
      void Promise.race([connection.flush().catch(() => {}), timeout]).then(() => {
        isWaiting = false
        // The navigator does not announce the same action a second time.
        navigation.dispatch(event.data.action)
      })
    })
  }, [navigation, connection])
}
