/*
 * Shows a bar over the top of the gallery with a back button and, for cloud items, the name and
 * menu. The gallery store decides which item it describes and whether it appears, and the bar
 * reports its measured height back to that store.
 */
import { useLayoutEffect, useRef } from "react"
import { View } from "react-native"
import Animated, { FadeIn, FadeOut } from "react-native-reanimated"
import { translateMemoized } from "@/core/text/i18n"
import { ItemMenuButton } from "@/features/drive/list/itemMenuButton"
import { type GalleryItem, useGalleryStore } from "@/features/drive/useGalleryStore"
import { useItemMenu } from "@/features/drive/useItemMenu"
import { Button } from "@/ui/controls/button"
import { Icon } from "@/ui/icon"
import { Text } from "@/ui/text"
import { useViewLayout } from "@/ui/useViewLayout"

/** The gallery's header. It is always shown for videos and audio, while for a picture a tap toggles it. */
export function GalleryHeader() {
  // Without a visible index, -1 finds no item, so no header is drawn.
  const item = useGalleryStore(state => state.items[state.currentVisibleIndex ?? -1])
  const showHeader = useGalleryStore(state => state.showHeader)
  return item && (item.previewType !== "image" || showHeader) ? <HeaderBar item={item} /> : null
}

function HeaderBar({ item }: { item: GalleryItem }) {
  // Reads the two actions once without subscribing, so other changes in the store do not render
  // the bar again.
  const { reset, setHeaderHeight } = useGalleryStore.getState()
  const bar = useRef<View>(null)
  const { layout, onLayout } = useViewLayout(bar)
  // Passes the height on before the next paint. A height of 0 means the bar has not been measured
  // yet and is skipped.
  useLayoutEffect(() => {
    if (layout.height > 0) setHeaderHeight(layout.height)
  }, [layout.height, setHeaderHeight])

  return (
    <Animated.View
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(120)}
      className="absolute inset-x-0 top-0 z-10"
    >
      <View ref={bar} testID="gallery.header" onLayout={onLayout} className="bg-card px-safe pt-safe">
        <View className="min-h-16 flex-row items-center pl-4">
          <Button variant="plain" size="icon" aria-label={translateMemoized("settings.index.back")} onPress={reset}>
            <Icon name="arrow-left" />
          </Button>
          {item.itemType === "cloudItem" && <NameAndMenu {...item.data} />}
        </View>
      </View>
    </Animated.View>
  )
}

/**
 * A component of its own, because the menu hook needs a cloud item's data and hooks cannot be
 * called conditionally.
 */
function NameAndMenu({ item, queryParams }: Extract<GalleryItem, { itemType: "cloudItem" }>["data"]) {
  const menu = useItemMenu({ item, queryParams, place: "preview" })
  return (
    <>
      <Text role="heading" numberOfLines={1} ellipsizeMode="middle" className="ml-5 min-w-0 flex-1">
        {item.name}
      </Text>
      <ItemMenuButton testID="gallery.menu" name={item.name} menu={menu} />
    </>
  )
}
