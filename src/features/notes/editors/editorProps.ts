import type { LoadedText } from "../note/useNoteText"

export interface EditorProps {
  loaded: LoadedText
  title: string
  readOnly: boolean
  markdownPreview: boolean
  backgroundColor: string
  /**
   * Called with the whole content after each change by the user, but not when a text is loaded. `previous` is the content
   * that was changed, which can be older than `loaded`.
   */
  onDidType: (content: string, previous: string) => void
}
