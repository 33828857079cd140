/*
 * Shows a note in a text page whose kind follows the note's type; later texts go through the
 * page's handle, and a changed key mounts it afresh if that fails.
 */
import { useRef } from "react"
import { translateMemoized } from "@/core/text/i18n"
import { TextPage, type TextPageHandle } from "@/ui/textPage/textPage"
import type { EditorProps } from "./editorProps"
import { useLoadedText } from "./useLoadedText"

/** The editor of plain text, Markdown and code notes. */
export function TextNoteEditor({ loaded, title, readOnly, markdownPreview, backgroundColor, onDidType }: EditorProps) {
  const page = useRef<TextPageHandle>(null)
  const key = useLoadedText(loaded, text => page.current?.replaceText(text))
  // Types other than md and code become "text". The placeholder knows only two cases, so md shares
  // the one for code.
  const kind = loaded.type === "md" || loaded.type === "code" ? loaded.type : "text"
  return (
    <TextPage
      key={key}
      ref={page}
      initialValue={loaded.content}
      kind={kind}
      fileName={title}
      readOnly={readOnly}
      markdownPreview={markdownPreview}
      backgroundColor={backgroundColor}
      placeholder={translateMemoized(`notes.content.placeholders.${kind === "text" ? "text" : "code"}`)}
      onValueChange={onDidType}
    />
  )
}
