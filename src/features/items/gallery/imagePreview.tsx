/*
 * Shows one picture, covered until it has loaded and replaced by a panel if it fails. After
 * loading, it publishes the picture's proportions to the preview metrics, from which the zoom
 * works out how far the picture may move.
 */
import { useEffect, useState } from "react"
import { StyleSheet, View } from "react-native"
import { useStopMediaOnUnmount } from "@/device/useStopMediaOnUnmount"
import { CachedImage } from "@/ui/cachedImage"
import { LoadingCover, NoPreviewPanel, type PreviewProps } from "./previewPanels"
import { usePreviewMetrics } from "./usePreviewMetrics"

export function GalleryImagePreview({ address, item }: PreviewProps) {
  const [status, setStatus] = useState<"loading" | "loaded" | "failed">("loading")
  const view = useStopMediaOnUnmount()
  // Otherwise the next page would get this picture's movement limits. With null, the zoom falls
  // back to the page's own proportions.
  useEffect(() => () => usePreviewMetrics.setState({ aspectRatio: null }), [])

  const onSuccess = ({ width, height }: { width: number; height: number }) => {
    setStatus("loaded")
    // A picture of 4000 by 3000 gives about 1.33. A zero side would give 0, Infinity or NaN and
    // spoil the limits.
    if (width > 0 && height > 0) usePreviewMetrics.setState({ aspectRatio: width / height })
  }

  if (status === "failed") return <NoPreviewPanel icon="image-outline" />
  return (
    <View ref={view} testID="gallery.image" className="flex-1">
      <CachedImage
        source={{ uri: address }}
        alt={item.itemType === "cloudItem" ? item.data.item.name : undefined}
        style={StyleSheet.absoluteFill}
        resizeMode="contain"
        cachePolicy="dataCache"
        zoomable
        onSuccess={onSuccess}
        onFailure={() => setStatus("failed")}
      />
      {status === "loading" && <LoadingCover type="image" />}
    </View>
  )
}
