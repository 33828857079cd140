import { type ComponentType, memo } from "react"
import type { PreviewType } from "@/core/utils/previewType"
import { type HTTPServer, useHTTPServer } from "@/core/worker/useHTTPServer"
import type { GalleryItem } from "@/features/drive/useGalleryStore"
import { GalleryAudioPreview } from "./audioPreview"
import { GalleryImagePreview } from "./imagePreview"
import { LoadingPanel, NoPreviewPanel, type PreviewProps } from "./previewPanels"
import { GalleryVideoPreview } from "./videoPreview"

const PREVIEWS: Partial<Record<PreviewType, ComponentType<PreviewProps>>> = {
  image: GalleryImagePreview,
  video: GalleryVideoPreview,
  audio: GalleryAudioPreview
}

/** Only the current page has a live preview, so paging away ends its download and its playback. */
export const GalleryPage = memo(function GalleryPage({ item, isCurrent }: { item: GalleryItem; isCurrent: boolean }) {
  const address = mediaAddress(item, useHTTPServer())
  const Preview = PREVIEWS[item.previewType]
  if (isCurrent && !Preview) return <NoPreviewPanel />
  if (!isCurrent || !Preview || address === null) return <LoadingPanel type={item.previewType} />
  // The key remounts the preview when its URL changes, which clears an error caused by the previous stream server.
  return <Preview key={address} address={address} item={item} />
})

function mediaAddress({ itemType, data }: GalleryItem, server: HTTPServer): string | null {
  if (itemType === "remoteItem") return server.renewStreamURL(data.uri)
  return data.item.type === "file" ? server.buildStreamURL(data.item) : null
}
