// The page's side of the message channel to the app. It is used by the *.page.ts scripts, which run in their own frame
// or web view.

import type { MessageFromPage, MessageToPage } from "./pageMessages"

declare global {
  interface Window {
    /**
     * On phones, the web view receives messages through `receiveFromApp` and sends them through `ReactNativeWebView`.
     */
    receiveFromApp?: (message: MessageToPage) => void
    ReactNativeWebView?: { postMessage(text: string): void }
  }
}

interface PageScript<Data, Question> {
  /** Called with all of the app's data, at the start and after each change. `changed` names the fields that differ. */
  show(data: Data, changed: ReadonlySet<keyof Data>): void
  /** Returns the response to a request that the app sent with `ask`. */
  answer?(question: Question): unknown
}

interface App {
  /** Sends a message to the app immediately. */
  send(message: unknown): void
  /**
   * Sends a state of which only the newest matters, such as an editor's text. One report is under way at a time, and
   * `read` is called only when it is sent, no sooner than `delayMs` after the last call. A waiting report is sent at once
   * when the app asks a question, and when the page loses the focus or closes.
   */
  report(read: () => unknown, delayMs?: number): void
  /** Asks the app to open an address outside. Presses on links do this by themselves, except in editable content. */
  openLink(url: string): void
}

export function connectApp<Data extends object, Question = never>(script: PageScript<Data, Question>): App {
  const data: Record<string, unknown> = {}
  const post = openChannel(message => {
    if (message.type === "data") {
      Object.assign(data, message.changed)
      for (const name of message.removed) delete data[name]
      const changed = [...Object.keys(message.changed), ...message.removed]
      script.show({ ...data } as Data, new Set(changed as (keyof Data)[]))
    } else if (message.type === "question") void answer(message.id, message.question)
    else reports.taken()
  })
  const reports = createReports(message => post({ type: "report", message }))

  async function answer(id: number, question: unknown): Promise<void> {
    try {
      reports.flush()
      // The app sends a null question when it only wants the pending report to be flushed.
      post({ type: "answer", id, answer: question === null ? null : await script.answer?.(question as Question) })
    } catch {
      post({ type: "answer", id, failed: true })
    }
  }

  const app: App = {
    send: message => post({ type: "message", message }),
    report: reports.add,
    openLink: url => post({ type: "link", url })
  }
  for (const event of ["blur", "pagehide", "visibilitychange"]) window.addEventListener(event, reports.flush)
  for (const event of ["click", "auxclick"]) window.addEventListener(event, event => followLink(event, app), true)
  return app
}

function openChannel(receive: (message: MessageToPage) => void): (message: MessageFromPage) => void {
  const webView = window.ReactNativeWebView
  if (webView) {
    window.receiveFromApp = receive
    webView.postMessage(JSON.stringify("ready"))
    return message => webView.postMessage(JSON.stringify(message))
  }
  const { port1, port2 } = new MessageChannel()
  port1.onmessage = ({ data }: MessageEvent<MessageToPage>) => receive(data)
  window.parent.postMessage("ready", "*", [port2])
  return message => port1.postMessage(message)
}

function createReports(send: (message: unknown) => void) {
  let waiting: (() => unknown) | undefined
  let delay: ReturnType<typeof setTimeout> | undefined
  let pendingCount = 0

  const flush = () => {
    clearTimeout(delay)
    delay = undefined
    const read = waiting
    waiting = undefined
    if (!read) return
    send(read())
    pendingCount++
  }
  const sendIfDue = () => {
    if (pendingCount === 0 && delay === undefined) flush()
  }
  return {
    flush,
    add: (read: () => unknown, delayMs = 0) => {
      waiting = read
      clearTimeout(delay)
      delay = undefined
      if (delayMs === 0) return sendIfDue()
      delay = setTimeout(() => {
        delay = undefined
        sendIfDue()
      }, delayMs)
    },
    taken: () => {
      pendingCount--
      sendIfDue()
    }
  }
}

/** No link navigates the page: it either scrolls to a place in the same document or is handed to the app. */
function followLink(event: Event, app: App): void {
  const link = event.target instanceof Element ? event.target.closest("a") : null
  if (!link) return
  event.preventDefault()
  const href = link.getAttribute("href")
  if (!href || link.isContentEditable || event.type !== "click") return
  if (href.startsWith("#")) document.getElementById(href.slice(1))?.scrollIntoView()
  else app.openLink(href)
}
