import { useEffect, useEffectEvent, useRef, useState } from "react"
import { View } from "react-native"
import type { PageProps } from "./page"
import { pageText } from "./pageText"

const FRAME = { border: 0, width: "100%", height: "100%", display: "block" } as const

export function Page({ source, data, onMessage, style }: PageProps) {
  const [html, setHtml] = useState("")
  const [ready, setReady] = useState(false)
  const frame = useRef<HTMLIFrameElement>(null)
  const receive = useEffectEvent(onMessage)

  useEffect(() => void pageText(source).then(setHtml), [source])
  useEffect(() => {
    const listen = ({ source, data }: MessageEvent<unknown>) => {
      if (source !== frame.current?.contentWindow) return
      if (data === "ready") setReady(true)
      else receive(data)
    }
    window.addEventListener("message", listen)
    return () => window.removeEventListener("message", listen)
  }, [])
  useEffect(() => {
    // The frame has no origin of its own.
    if (ready) frame.current?.contentWindow?.postMessage({ show: data }, "*")
  }, [ready, data])

  return (
    <View style={style}>
      {html !== "" && <iframe ref={frame} sandbox="allow-scripts" srcDoc={html} style={FRAME} />}
    </View>
  )
}
