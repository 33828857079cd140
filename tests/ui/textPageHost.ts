/*
 * Runs a minimal React Native app that shows the text page and offers `textHost` for tests to
 * control it. `open`, `change` and `close` only write to a store, from which `Screen` renders the
 * page or nothing. What the page sends back is collected in arrays on the host.
 */
import { createElement, createRef } from "react"
import { AppRegistry } from "react-native"
import { create } from "zustand"
import languagesSource from "../../assets/pages/languages.page.html"
import source from "../../assets/pages/text.page.html"
import { Page } from "@/device/pages/page"
import { pageText } from "@/device/pages/pageText"
import type { PageHandle } from "@/device/pages/usePage"
import type { TextPageData, TextReport } from "@/ui/textPage/textPageMessages"

const DEFAULTS: TextPageData = {
  initialValue: "",
  initialRevision: 0,
  kind: "text",
  fileName: "letter.txt",
  readOnly: false,
  placeholder: "",
  markdownPreview: false,
  darkMode: false,
  textColor: "black",
  mutedColor: "grey",
  accentColor: "blue"
}

const useShown = create<{ key: number; data?: TextPageData }>(() => ({ key: 0 }))

/** Stands in for a screen around the text page, and records what the page sends. */
const host = {
  handle: createRef<PageHandle>(),
  reports: [] as TextReport[],
  links: [] as string[],
  open(data: Partial<TextPageData>) {
    // The callbacks look up the arrays on `host` at each call, so they fill the new ones.
    Object.assign(host, { reports: [], links: [] })
    // A new key makes React mount a fresh page instead of updating the previous one.
    useShown.setState(({ key }) => ({ key: key + 1, data: { ...DEFAULTS, ...data } }))
    // The languages follow once they are loaded, so a code page can appear before its colours.
    if (data.kind === "code") void pageText(languagesSource).then(languages => host.change({ languages }))
  },
  // After `close` there is no data to merge into, so a late change cannot reopen the page.
  change: (changed: Partial<TextPageData>) =>
    useShown.setState(({ data }) => ({ data: data && { ...data, ...changed } })),
  // The store merges this, so `key` survives and goes on counting at the next `open`.
  close: () => useShown.setState({ data: undefined })
}

function Screen() {
  const { key, data } = useShown()
  if (!data) return null
  return createElement(Page, {
    key,
    ref: host.handle,
    source,
    data,
    style: { height: 800 },
    onMessage: report => host.reports.push(report as TextReport),
    onLink: url => host.links.push(url)
  })
}

AppRegistry.registerComponent("Screen", () => Screen)
AppRegistry.runApplication("Screen", { rootTag: document.getElementById("root") })

declare global {
  var textHost: typeof host
}

Object.assign(globalThis, { textHost: host, device: {} })
