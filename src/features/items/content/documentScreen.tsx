import type { ComponentType } from "react"
import { Redirect } from "expo-router"
import { nameOfPreviewItem, type PreviewItem } from "@/features/drive/previewItem"
import { RequireInternet } from "@/ui/requireInternet"
import { ItemHeader } from "../itemHeader"
import { usePreviewItemParam } from "../useItemParam"

/** The frame of a screen that shows the document of its route, read-only and only while online. */
export function DocumentScreen({ preview: Preview }: { preview: ComponentType<{ item: PreviewItem }> }) {
  const item = usePreviewItemParam()
  if (!item) return <Redirect href="/(app)/home" />
  return (
    <RequireInternet>
      <ItemHeader title={nameOfPreviewItem(item)} />
      <Preview item={item} />
    </RequireInternet>
  )
}
