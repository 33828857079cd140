import type { LoadedText } from "../note/useNoteText"

export interface EditorProps {
  loaded: LoadedText
  title: string
  readOnly: boolean
  markdownPreview: boolean
  backgroundColor: string
  /** Called with the whole content after each change that the user makes, and never for loading. */
  onDidType: (content: string) => void
}
