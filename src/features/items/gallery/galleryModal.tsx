/*
 * Shows the full-screen viewer while the gallery store is visible, and ties the pager to that
 * store. The store supplies the items and the current index. The pager's gestures write back the
 * new index, hide or show the header, and reset the store on dismissal. The pager is mounted only
 * once a width has been measured, because it divides drag distances by that width.
 */
import { useEffect } from "react"
import { Keyboard, View } from "react-native"
import Animated, { FadeIn, FadeOut } from "react-native-reanimated"
import { useBackKey } from "@/device/backKey"
import { useGalleryStore } from "@/features/drive/useGalleryStore"
import { useBlocksLayersBelow } from "@/ui/overlays/layers"
import { useOnRouteChange } from "@/ui/useOnRouteChange"
import { useViewLayout } from "@/ui/useViewLayout"
import { GalleryHeader } from "./galleryHeader"
import { GalleryPage } from "./galleryPage"
import { GalleryPager } from "./galleryPager"

/** The app's one full-screen media viewer. It shows whenever the gallery store has been opened. */
export function GalleryModal() {
  const visible = useGalleryStore(state => state.visible)
  // The content is a component of its own, so its hooks, such as the Back handler and the layer
  // block, run only while the gallery is open.
  return visible ? <OpenGallery /> : null
}

function OpenGallery() {
  const items = useGalleryStore(state => state.items)
  // Without a current index the first item is used. If the list is empty too, `items[0]` is
  // undefined and zooming is off.
  const index = useGalleryStore(state => state.currentVisibleIndex ?? 0)
  const { reset, setCurrentVisibleIndex, setShowHeader } = useGalleryStore.getState()
  const view = useBlocksLayersBelow("gallery")
  const { layout, onLayout } = useViewLayout(view)

  useBackKey(true, reset)
  // Close the gallery when the route changes, or it would hide the screen that the browser's Back button leads to.
  useOnRouteChange(reset)
  useEffect(() => Keyboard.dismiss(), [])

  return (
    <Animated.View entering={FadeIn.duration(150)} exiting={FadeOut.duration(120)} className="absolute inset-0">
      <View ref={view} testID="gallery" tabIndex={-1} onLayout={onLayout} className="flex-1">
        <GalleryHeader />
        {layout.width > 0 && (
          <GalleryPager
            count={items.length}
            index={index}
            width={layout.width}
            height={layout.height}
            zoomable={items[index]?.previewType === "image"}
            renderPage={page => items[page] && <GalleryPage item={items[page]} isCurrent={page === index} />}
            onIndexChange={setCurrentVisibleIndex}
            onZoomedChange={zoomed => setShowHeader(!zoomed)}
            onTap={() => setShowHeader(shown => !shown)}
            onLongPress={() => setShowHeader(false)}
            onDismissStart={() => setShowHeader(false)}
            onDismiss={reset}
          />
        )}
      </View>
    </Animated.View>
  )
}
