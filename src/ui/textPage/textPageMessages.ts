/** Prose has the device's text font and spelling help; code has line numbers and is highlighted by its file name. */
export type TextKind = "text" | "md" | "code"

export interface TextPageData {
  /** Read only when the page starts. Later texts come as a `Replacement`. */
  initialValue: string
  /** The number of edits that `initialValue` already contains. */
  initialRevision: number
  kind: TextKind
  fileName: string
  readOnly: boolean
  placeholder: string
  markdownPreview: boolean
  darkMode: boolean
  textColor: string
  mutedColor: string
  accentColor: string
}

export interface TextReport {
  text: string
  /** Counts the user's edits. */
  revision: number
}

/** Asks the page to show another text. It refuses if the user has edited since `revision`. */
export type Replacement = TextReport
