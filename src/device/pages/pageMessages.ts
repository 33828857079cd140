/** What the app sends to a built-in page. */
export type MessageToPage =
  /** The page's data. The first message contains all fields, and later ones only those that changed. */
  | { type: "data"; changed: object; removed: string[] }
  | { type: "question"; id: number; question: unknown }
  /** The app has handled the last report and is ready for the next. */
  | { type: "reportTaken" }

/** The messages that a built-in page sends to the app after its initial "ready". */
export type MessageFromPage =
  | { type: "message" | "report"; message: unknown }
  | { type: "answer"; id: number; answer?: unknown; failed?: true }
  | { type: "link"; url: string }
