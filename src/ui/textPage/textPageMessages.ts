/**
 * The kind of text in the editor. Prose uses the device's font and spell checking, while code has line numbers and
 * syntax highlighting.
 */
export type TextKind = "text" | "md" | "code"

export interface TextPageData {
  /** The text that the page starts with. Later texts are sent as a `Replacement`. */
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
  /** The HTML of the page that holds the programming languages. It comes after the text has been shown. */
  languages?: string
}

export interface TextReport {
  text: string
  /** The number of edits that the user has made so far. */
  revision: number
}

/** Asks the page to show another text. It refuses if the user has edited since `revision`. */
export type Replacement = TextReport
