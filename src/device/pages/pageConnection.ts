import type { MessageToPage } from "./pageMessages"

/** How long to wait for a page's response. It is long enough for the largest text on a slow phone. */
const RESPONSE_TIMEOUT_MS = 30_000

export interface PageListeners {
  /**
   * Receives the page's messages. Validate them, because pages show untrusted content. It may be called once more after
   * unmounting.
   */
  onMessage?: (message: unknown) => void
  /** The user pressed a link. Only web, mail and phone addresses are passed on, and the page itself never navigates. */
  onLink?: (url: string) => void
  /** A phone may end a web view in the background. These fields replace those of `data` when the page starts again. */
  restartData?: () => object
}

/** The app's side of the message channel to one built-in page, which runs in a web view or a frame. */
export class PageConnection {
  listeners: PageListeners = {}
  /** Called after each report. */
  onReport: (() => void) | undefined

  private post: ((message: MessageToPage) => void) | undefined
  private hasStarted = false
  private data: Record<string, unknown> = {}
  private lastQuestionId = 0
  private readonly questions = new Map<number, { question: unknown; settle: (answer: PageResponse) => void }>()

  /** Called when the page's script has started. `post` sends a message to the page. */
  open(post: (message: MessageToPage) => void): void {
    const restored = this.hasStarted ? this.listeners.restartData?.() : undefined
    this.post = post
    this.hasStarted = true
    post({ type: "data", changed: { ...this.data, ...restored }, removed: [] })
    for (const [id, { question }] of this.questions) post({ type: "question", id, question })
  }

  /** Sends the fields that differ from the last call, compared by identity. */
  setData(data: object): void {
    const previous = this.data
    this.data = Object.fromEntries(Object.entries(data).filter(([, value]) => value !== undefined))
    const changed = Object.entries(this.data).filter(([name, value]) => !Object.is(value, previous[name]))
    const removed = Object.keys(previous).filter(name => !(name in this.data))
    if (changed.length + removed.length > 0)
      this.post?.({ type: "data", changed: Object.fromEntries(changed), removed })
  }

  /** Waits for the page to start if necessary. A report that the page was holding back arrives before the answer. */
  ask(question: unknown): Promise<unknown> {
    const id = ++this.lastQuestionId
    return new Promise((resolve, reject) => {
      const timer = setTimeout(() => settle({ failed: true }), RESPONSE_TIMEOUT_MS)
      const settle = ({ answer, failed }: PageResponse) => {
        clearTimeout(timer)
        this.questions.delete(id)
        if (failed) reject(new Error("The page did not answer."))
        else resolve(answer)
      }
      this.questions.set(id, { question, settle })
      this.post?.({ type: "question", id, question })
    })
  }

  /** Resolves once everything the user has done so far has been reported. A page that has not started has no changes. */
  async flush(): Promise<void> {
    if (this.post) await this.ask(null)
  }

  receive(received: unknown): void {
    if (typeof received !== "object" || received === null) return
    const { type, message, id, url, answer, failed }: Partial<Record<string, unknown>> = received
    if (type === "message") this.listeners.onMessage?.(message)
    else if (type === "report") this.handleReport(message)
    else if (type === "answer" && typeof id === "number") this.questions.get(id)?.settle({ answer, failed })
    else if (type === "link" && typeof url === "string" && /^(https?:\/\/|mailto:|tel:)/i.test(url))
      this.listeners.onLink?.(url)
  }

  /** Rejects all pending requests once the page is gone. Messages that are still in transit are delivered. */
  close(): void {
    for (const { settle } of [...this.questions.values()]) settle({ failed: true })
  }

  private handleReport(message: unknown): void {
    try {
      this.listeners.onMessage?.(message)
    } finally {
      this.onReport?.()
      this.post?.({ type: "reportTaken" })
    }
  }
}

interface PageResponse {
  answer?: unknown
  failed?: unknown
}
