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
  /** Read only when the page starts. Later texts come as a replacement. */
  initialValue: string
  /** The number of edits that `initialValue` already contains. */
  initialRevision: number
  title: string
  readOnly: boolean
  placeholder: string
  labels: ToolLabels
  /** Each becomes a CSS variable of that name. */
  colors: Record<"text" | "muted" | "accent" | "bar", string>
}
