/** What the app sends to a built-in page. */
export type MessageToPage =
  /** The first one holds all of the data, later ones only the fields that changed. */
  | { type: "data"; changed: object; removed: string[] }
  | { type: "question"; id: number; question: unknown }
  /** The app has handled the last report and is ready for the next. */
  | { type: "reportTaken" }

/** What a built-in page sends to the app, after the word "ready". */
export type MessageFromPage =
  | { type: "message" | "report"; message: unknown }
  | { type: "answer"; id: number; answer?: unknown; failed?: true }
  | { type: "link"; url: string }
