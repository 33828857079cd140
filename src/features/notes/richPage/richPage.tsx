import { type Ref, useImperativeHandle, useMemo, useState } from "react"
import { translateMemoized } from "@/core/text/i18n"
import { EditorPage } from "@/ui/textPage/editorPage"
import type { TextPageHandle } from "@/ui/textPage/textPage"
import { useEditorPage, type ValueChange } from "@/ui/textPage/useEditorPage"
import { useColorScheme } from "@/ui/useColorScheme"
import source from "../../../../assets/pages/rich.page.html"
import { type RichPageData, TOOL_NAMES, type ToolLabels } from "./richPageMessages"

export type RichPageHandle = Pick<TextPageHandle, "replaceText">

interface RichPageProps {
  ref: Ref<RichPageHandle>
  /** The initial HTML, which is read only once. Use `replaceText` to change it later. */
  initialValue: string
  /** Called with the HTML after the user's changes, possibly once more after unmounting. */
  onValueChange: ValueChange
  title: string
  readOnly: boolean
}

/** An editor for HTML with a formatting bar. It follows the colour scheme and its properties without restarting. */
export function RichPage({ ref, onValueChange, title, readOnly, ...props }: RichPageProps) {
  const theme = useColorScheme().colors
  const colors = useMemo(
    () => ({ text: theme.foreground, muted: theme.grey2, accent: theme.primary, bar: theme.card }),
    [theme]
  )
  const { initialValue, pageRef, pageProps, replaceText } = useEditorPage(props.initialValue, onValueChange)
  const [labels] = useState(toolLabels)

  useImperativeHandle(ref, () => ({ replaceText }))

  const placeholder = translateMemoized("notes.content.placeholders.text")
  const data: RichPageData = { initialValue, initialRevision: 0, title, readOnly, placeholder, labels, colors }
  const autoFocus = initialValue === "" && !readOnly
  return <EditorPage ref={pageRef} source={source} title={title} data={data} autoFocus={autoFocus} {...pageProps} />
}

const toolLabels = (): ToolLabels =>
  Object.fromEntries(TOOL_NAMES.map(name => [name, translateMemoized(`notes.content.tools.${name}`)])) as ToolLabels
