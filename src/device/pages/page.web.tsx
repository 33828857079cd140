import { useEffect, useRef } from "react"
import { View } from "react-native"
import { type PageProps, usePage } from "./usePage"

// The style of the frame. A frame whose colour scheme differs from its document's gets an opaque background.
const FRAME = { border: 0, width: "100%", height: "100%", display: "block", colorScheme: "light" } as const

export function Page(props: PageProps) {
  const { autoFocus } = props
  const { connection, html } = usePage(props)
  const frame = useRef<HTMLIFrameElement>(null)

  useEffect(() => {
    const connect = ({ source, data, ports: [port] }: MessageEvent<unknown>) => {
      if (source !== frame.current?.contentWindow || data !== "ready" || !port) return
      if (autoFocus) frame.current.focus()
      // The message port outlives the frame, so messages that the page sends while it is being removed still arrive.
      port.onmessage = ({ data }) => connection.receive(data)
      connection.open(message => port.postMessage(message))
    }
    window.addEventListener("message", connect)
    return () => window.removeEventListener("message", connect)
  }, [connection, autoFocus])

  return (
    <View style={props.style}>
      {html !== "" && <iframe ref={frame} title={props.title} sandbox="allow-scripts" srcDoc={html} style={FRAME} />}
    </View>
  )
}
