import { useState } from "react"
import { Redirect, useNavigation } from "expo-router"
import type { NavigationProp } from "expo-router/react-navigation"
import { translateMemoized } from "@/core/text/i18n"
import { nameOfPreviewItem, type PreviewItem } from "@/features/drive/previewItem"
import { HeaderButton } from "@/ui/headers/headerButton"
import { packRecord } from "@/ui/routeRecord"
import type { DriveFile } from "@/worker/records"
import { ItemHeader } from "../itemHeader"
import { usePreviewItemParam } from "../useItemParam"
import { Editor, isMarkdown } from "./editor"

/** Shows one text or code file. A file of the user's own drive can be changed and saved. */
export function TextEditor() {
  const item = usePreviewItemParam()
  const navigation = useNavigation<NavigationProp<{ textEditor: { item: string } }, "textEditor">>()
  const [markdownPreview, setMarkdownPreview] = useState(false)
  if (!item) return <Redirect href="/(app)/home" />

  const name = nameOfPreviewItem(item)
  // Put the saved version into the route. Otherwise a reload would open the old one, and the next save would replace
  // the newer text.
  const keepInRoute = (driveItem: DriveFile) =>
    navigation.setParams({ item: packRecord({ type: "cloud", driveItem } satisfies PreviewItem) })

  return (
    <>
      <ItemHeader
        title={name}
        rightView={() =>
          isMarkdown(name) ? (
            <HeaderButton
              icon={markdownPreview ? "eye-off-outline" : "eye-outline"}
              aria-label={translateMemoized(
                markdownPreview ? "editPublicLink.items.edit" : "drive.list.item.menu.preview"
              )}
              onPress={() => setMarkdownPreview(!markdownPreview)}
            />
          ) : null
        }
      />
      <Editor item={item} markdownPreview={markdownPreview} onSaved={keepInRoute} />
    </>
  )
}
