import { type Ref, useImperativeHandle, useMemo, useRef, useState } from "react"
import * as v from "valibot"
import { openURL } from "@/core/services/openURL"
import { translateMemoized } from "@/core/text/i18n"
import { Page } from "@/device/pages/page"
import type { PageHandle } from "@/device/pages/usePage"
import { ListEmpty } from "@/ui/lists/listEmpty"
import type { TextPageHandle } from "@/ui/textPage/textPage"
import type { Replacement, TextReport } from "@/ui/textPage/textPageMessages"
import { useColorScheme } from "@/ui/useColorScheme"
import source from "../../../../assets/pages/rich.page.html"
import { type RichPageData, TOOL_NAMES, type ToolLabels } from "./richPageMessages"

export type RichPageHandle = Pick<TextPageHandle, "replaceText">

interface RichPageProps {
  ref: Ref<RichPageHandle>
  /** Read once. For a later text use `replaceText`. */
  initialValue: string
  /** Called with the whole HTML after the user's changes, possibly once more after unmounting. */
  onValueChange: (html: string) => void
  title: string
  readOnly: boolean
}

const FILL = { flex: 1 }
const ReportSchema = v.object({ text: v.string(), revision: v.number() })

/** An editor for HTML with a formatting bar. It follows the colour scheme and its properties without restarting. */
export function RichPage({ ref, onValueChange, title, readOnly, ...props }: RichPageProps) {
  const theme = useColorScheme().colors
  const colors = useMemo(
    () => ({ text: theme.foreground, muted: theme.grey2, accent: theme.primary, bar: theme.card }),
    [theme]
  )
  const [initialValue] = useState(props.initialValue)
  const [labels] = useState(toolLabels)
  const [hasFailed, setHasFailed] = useState(false)
  const page = useRef<PageHandle>(null)
  const latest = useRef<TextReport>({ text: initialValue, revision: 0 })

  useImperativeHandle(ref, () => ({
    async replaceText(text) {
      // If the page declines, its own report arrives first and overwrites this.
      const replacement: Replacement = (latest.current = { text, revision: latest.current.revision })
      return (await page.current?.ask(replacement)) === true
    }
  }))

  if (hasFailed) return <ListEmpty queryStatus="error" />
  const placeholder = translateMemoized("notes.content.placeholders.text")
  const data: RichPageData = { initialValue, initialRevision: 0, title, readOnly, placeholder, labels, colors }
  return (
    <Page
      ref={page}
      source={source}
      title={title}
      style={FILL}
      data={data}
      restartData={() => ({ initialValue: latest.current.text, initialRevision: latest.current.revision })}
      onMessage={message => {
        if (!v.is(ReportSchema, message)) return
        latest.current = message
        onValueChange(message.text)
      }}
      onLink={url => void openURL(url)}
      onLoadError={() => setHasFailed(true)}
    />
  )
}

const toolLabels = (): ToolLabels =>
  Object.fromEntries(TOOL_NAMES.map(name => [name, translateMemoized(`notes.content.tools.${name}`)])) as ToolLabels
