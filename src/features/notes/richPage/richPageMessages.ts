export type ToolLabels = Record<(typeof TOOL_NAMES)[number], string>

/** The catalogue keys of the formatting bar's buttons. */
export const TOOL_NAMES = [
  "bold",
  "italic",
  "underline",
  "strike",
  "heading",
  "bulletList",
  "orderedList",
  "quote",
  "code",
  "link",
  "undo",
  "redo"
] as const

export interface RichPageData {
  /** The HTML that the page starts with. Later texts are sent as a `Replacement`. */
  initialValue: string
  /** The number of edits that `initialValue` already contains. */
  initialRevision: number
  title: string
  readOnly: boolean
  placeholder: string
  labels: ToolLabels
  /** The editor's colours. Each becomes a CSS variable of the same name. */
  colors: Record<"text" | "muted" | "accent" | "bar", string>
}
