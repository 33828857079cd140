import type { ComponentType } from "react"
import { useHasInternet } from "@/core/query/netInfo"
import { translateMemoized } from "@/core/text/i18n"
import { useSDKConfig } from "@/features/account/useSDKConfig"
import { Container } from "@/ui/container"
import { KeyboardAvoidingView } from "@/ui/keyboard"
import { ListEmpty } from "@/ui/lists/listEmpty"
import { bgColors } from "@/ui/textPage/bgColors"
import { useColorScheme } from "@/ui/useColorScheme"
import type { NoteRecord, NoteType } from "@/worker/records"
import { Checklist } from "../editors/checklist"
import type { EditorProps } from "../editors/editorProps"
import { RichNoteEditor } from "../editors/richNoteEditor"
import { TextNoteEditor } from "../editors/textNoteEditor"
import { canWrite } from "../noteRules"
import { useNoteText } from "./useNoteText"

const EDITORS = {
  text: TextNoteEditor,
  md: TextNoteEditor,
  code: TextNoteEditor,
  rich: RichNoteEditor,
  checklist: Checklist
} satisfies Record<NoteType, ComponentType<EditorProps>>

interface NoteContentViewProps {
  note: NoteRecord
  /** True for the read-only preview above a note's context menu. */
  isPreview: boolean
  markdownPreview: boolean
}

/** The body of a note: the editor of its type, connected to the saver. */
export function NoteContentView({ note, isPreview, markdownPreview }: NoteContentViewProps) {
  const { colors, colorScheme } = useColorScheme()
  const [{ userId }] = useSDKConfig()
  const online = useHasInternet()
  const mayWrite = canWrite(note, userId)
  const { loaded, failed, onDidType } = useNoteText(note, mayWrite)

  if (!loaded) {
    return (
      <ListEmpty
        queryStatus={failed || !online ? "error" : "pending"}
        texts={{ error: translateMemoized(online ? "notes.list.error" : "errors.youAreOffline") }}
        icons={{ error: { name: "wifi-alert" } }}
      />
    )
  }

  // Choose the editor by the loaded content's type, because the list may have a new type before the converted content
  // arrives.
  const { type } = loaded
  const Editor = EDITORS[type]
  const writable = !isPreview && mayWrite
  const rendered = type === "md" && markdownPreview
  const backgroundColor =
    type === "md" || type === "code" ? bgColors[rendered ? "markdown" : "normal"][colorScheme] : colors.background
  return (
    // Keyboard avoidance is off for checklists, which scroll their focused row above the keyboard by themselves.
    <KeyboardAvoidingView behavior="padding" enabled={type !== "checklist"} style={{ flex: 1, backgroundColor }}>
      <Container>
        <Editor
          loaded={loaded}
          title={note.title}
          readOnly={!writable}
          markdownPreview={rendered}
          backgroundColor={backgroundColor}
          onDidType={(content, previous) => writable && onDidType({ content, type }, { content: previous, type })}
        />
      </Container>
    </KeyboardAvoidingView>
  )
}
