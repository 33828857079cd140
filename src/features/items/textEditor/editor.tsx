/*
 * Loads a file's text into an editable page and offers to share or save it. The page owns the
 * typed text; this component tracks just whether it is unsaved or empty, and asks the page for the
 * text when it is needed. A save hands the new version to the parent through `onSaved`, and the
 * next save builds on the `item` that comes back. Unsaved text also guards against leaving the
 * screen.
 */
import { useEffect, useRef, useState } from "react"
import { alerts, showError } from "@/core/prompts/alerts"
import { withLoader } from "@/core/prompts/fullScreenLoadingModal"
import { registerUnsavedData } from "@/core/storage/unsavedData"
import { singleLine } from "@/core/text/direction"
import { t, translateMemoized } from "@/core/text/i18n"
import { getPreviewType } from "@/core/utils/previewType"
import { nameOfPreviewItem, type PreviewItem } from "@/features/drive/previewItem"
import { utf8 } from "@/sdk/crypto/bytes"
import { Container } from "@/ui/container"
import { Toolbar, ToolbarCTA, ToolbarIcon } from "@/ui/controls/toolbar"
import { KeyboardAvoidingView } from "@/ui/keyboard"
import { Text } from "@/ui/text"
import { bgColors } from "@/ui/textPage/bgColors"
import { TextPage, type TextPageHandle } from "@/ui/textPage/textPage"
import { useColorScheme } from "@/ui/useColorScheme"
import { useConfirmLeaving } from "@/ui/useConfirmLeaving"
import type { DriveFile } from "@/worker/records"
import { ContentPlaceholder } from "../content/contentPlaceholder"
import { useSourceURL } from "../content/useSourceURL"
import { useTextEditorItemContentQuery } from "./textEditorItemContent"
import { saveTextFile, shareTextFile } from "./textFileService"

const MAX_TEXT_SIZE = 10 * 1024 * 1024
const FILL = { flex: 1 }

interface EditorProps {
  item: PreviewItem
  markdownPreview: boolean
  /** Called with the new version after a save. The parent must pass it back as `item`. */
  onSaved: (file: DriveFile) => void
}

export const isMarkdown = (name: string): boolean => name.toLowerCase().trim().endsWith(".md")

/** The text of a file with the toolbar that shares and saves it. */
export function Editor({ item, markdownPreview, onSaved }: EditorProps) {
  const { colorScheme } = useColorScheme()
  const url = useSourceURL(item)
  const { data: content, error } = useTextEditorItemContentQuery(
    { url, maxSize: MAX_TEXT_SIZE },
    { enabled: url !== "" }
  )
  const page = useRef<TextPageHandle>(null)
  // Counts changes. It is a ref because a running save must see the latest number, which state
  // captured by its closure would not show.
  const edits = useRef(0)
  const [isUnsaved, setIsUnsaved] = useState(false)
  // Undefined until the first change; until then the loaded text decides whether there is anything
  // to share.
  const [isTypedTextEmpty, setIsTypedTextEmpty] = useState<boolean>()
  useConfirmLeaving(isUnsaved, "textEditor.unsavedChanges")

  const name = nameOfPreviewItem(item)
  // The effect runs again when the name changes, so that the registered name stays current, and
  // ends the registration once the text is saved.
  useEffect(() => (isUnsaved ? registerUnsavedData({ names: () => [singleLine(name)] }) : undefined), [isUnsaved, name])
  const backgroundColor = bgColors[markdownPreview ? "markdown" : "normal"][colorScheme]
  // A remote text stays editable, so that a changed copy can be shared. A drive file that cannot be saved is read-only.
  const readOnly = (item.type === "cloud" && item.readOnly === true) || content?.undecodableBytes !== undefined
  // Files that are not in the drive stay unsaveable even when edited, although `readOnly` is false
  // for them.
  const canSave = item.type === "cloud" && !readOnly && isUnsaved
  // If a loaded "abc" is deleted completely, the typed state wins and sharing is disabled; an
  // untouched empty file cannot be shared either.
  const canShare = content !== undefined && !(isTypedTextEmpty ?? content.text === "")

  async function currentText(): Promise<string> {
    // The page is mounted only once the content has loaded, so there may be no text to ask for
    // yet.
    if (!page.current) throw new Error("The editor is not open.")
    return page.current.getText()
  }

  async function save(): Promise<void> {
    if (!canSave) return
    const { separatePath } = await withLoader(false, async () => {
      const text = await currentText()
      // If the count is 5 here and 6 after the upload, something was typed that the saved file
      // lacks, so the text stays marked as unsaved.
      const savedEdits = edits.current
      const saved = await saveTextFile(item.driveItem, text)
      // Without this, the next save would start from the outdated version and end up in a separate
      // file.
      onSaved(saved.file)
      setIsUnsaved(edits.current !== savedEdits)
      return saved
    })
    // Wait until the loader has finished before telling the user where the text went.
    alerts.normal(separatePath ? t("textEditor.savedBeside", { name: separatePath }) : t("textEditor.savedSuccess"))
  }

  // A file that is not UTF-8 is shared with its original bytes, because encoding the guessed text
  // would alter it.
  const share = () => shareTextFile(item, async () => content?.undecodableBytes ?? utf8(await currentText()))

  return (
    <>
      <Container viewProps={{ style: { backgroundColor } }}>
        {content ? (
          <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={100} style={FILL}>
            <TextPage
              ref={page}
              initialValue={content.text}
              onValueChange={text => {
                // Count before anything else, so that a save in progress notices this change.
                edits.current++
                setIsUnsaved(true)
                setIsTypedTextEmpty(text === "")
              }}
              kind={isMarkdown(name) ? "md" : getPreviewType(name) === "code" ? "code" : "text"}
              fileName={name}
              readOnly={readOnly}
              isLeavingGuarded={isUnsaved}
              markdownPreview={markdownPreview}
              backgroundColor={backgroundColor}
            />
          </KeyboardAvoidingView>
        ) : (
          <ContentPlaceholder error={error} />
        )}
      </Container>
      <Toolbar
        leftView={
          <ToolbarIcon
            icon={{ name: "share-outline" }}
            aria-label={translateMemoized("drive.list.item.menu.share")}
            disabled={!canShare}
            onPress={() => void share().catch(showError)}
          />
        }
        rightView={
          readOnly ? (
            <Text className="px-2 text-muted-foreground">{translateMemoized("textEditor.readOnly")}</Text>
          ) : (
            <ToolbarCTA
              testID="texteditor.save_button"
              icon={{ name: "check" }}
              aria-label={translateMemoized("selectDriveItems.header.done")}
              disabled={!canSave}
              onPress={() => void save().catch(showError)}
            />
          )
        }
      />
    </>
  )
}
