/*
 * Mounts a rich text page with the loaded content, then sends later texts through the page's
 * handle; if that call fails, a changed key mounts the page afresh.
 */
import { useRef } from "react"
import { RichPage, type RichPageHandle } from "../richPage/richPage"
import type { EditorProps } from "./editorProps"
import { useLoadedText } from "./useLoadedText"

/** The editor of rich text notes. */
export function RichNoteEditor({ loaded, title, readOnly, onDidType }: EditorProps) {
  const page = useRef<RichPageHandle>(null)
  const key = useLoadedText(loaded, html => page.current?.replaceText(html))
  return (
    <RichPage
      key={key}
      ref={page}
      initialValue={loaded.content}
      title={title}
      readOnly={readOnly}
      onValueChange={onDidType}
    />
  )
}
