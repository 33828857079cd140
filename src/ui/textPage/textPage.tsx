import { type Ref, useEffect, useImperativeHandle, useState } from "react"
import { View } from "react-native"
import { pageText } from "@/device/pages/pageText"
import languagesSource from "../../../assets/pages/languages.page.html"
import source from "../../../assets/pages/text.page.html"
import { useColorScheme } from "../useColorScheme"
import { EditorPage } from "./editorPage"
import type { TextKind, TextPageData } from "./textPageMessages"
import { useEditorPage, type ValueChange } from "./useEditorPage"

export interface TextPageHandle {
  /** The text including the last key press. A change that had not been reported yet goes to `onValueChange` first. */
  getText(): Promise<string>
  /**
   * Shows another text without restarting the page, and without calling `onValueChange`. Returns false and changes
   * nothing if the user has typed something that was not yet reported when this was called.
   */
  replaceText(text: string): Promise<boolean>
}

interface TextPageProps {
  ref?: Ref<TextPageHandle>
  /**
   * The initial text, which is read only once. To change it, call `replaceText` or remount the page with another key.
   */
  initialValue: string
  /** Called after the user's changes, possibly once more after unmounting. */
  onValueChange?: ValueChange
  kind: TextKind
  /** The file's name, whose extension selects the syntax highlighting. */
  fileName: string
  readOnly?: boolean
  placeholder?: string
  /** Set this while the screen asks before it closes, because it has unsaved text. */
  isLeavingGuarded?: boolean
  /** Shows the text rendered as Markdown. The editor keeps its cursor and undo history meanwhile. */
  markdownPreview?: boolean
  backgroundColor: string
}

/**
 * An editor for plain text, Markdown and code. It follows the colour scheme and all properties without restarting, and
 * keeps the text's byte order mark and line ends.
 */
export function TextPage({ ref, onValueChange, backgroundColor, ...props }: TextPageProps) {
  const { colors, isDarkColorScheme } = useColorScheme()
  const page = useEditorPage(props.initialValue, onValueChange)
  const { initialValue, pageRef, latestRef, pageProps, replaceText } = page

  useImperativeHandle(ref, () => ({
    async getText() {
      await pageRef.current?.flush()
      return latestRef.current.text
    },
    replaceText
  }))

  // Most of the editor's code is programming languages, so they are loaded once the text is visible.
  const needsLanguages = pageProps.isShown && props.kind !== "text"
  const [languages, setLanguages] = useState<string>()
  useEffect(() => {
    // Without them, the text only lacks its colours.
    if (needsLanguages) void pageText(languagesSource).then(setLanguages, () => {})
  }, [needsLanguages])

  const data: TextPageData = {
    initialValue,
    initialRevision: 0,
    kind: props.kind,
    fileName: props.fileName,
    readOnly: props.readOnly ?? false,
    placeholder: props.placeholder ?? "",
    markdownPreview: props.markdownPreview ?? false,
    darkMode: isDarkColorScheme,
    textColor: colors.foreground,
    mutedColor: colors.grey2,
    accentColor: colors.primary,
    languages
  }

  return (
    <View className="flex-1" style={{ backgroundColor }}>
      <EditorPage
        ref={pageRef}
        source={source}
        title={props.fileName}
        autoFocus={initialValue === "" && !props.readOnly}
        isLeavingGuarded={props.isLeavingGuarded}
        data={data}
        {...pageProps}
      />
    </View>
  )
}
