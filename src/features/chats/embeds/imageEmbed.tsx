/*
 * Shows a linked image in a box whose proportions come from a size stored by an earlier load. The
 * first load stores that size, so later mounts reserve the right space before the picture arrives.
 * A failed load replaces the card with the bare link.
 */
import { useRef, useState } from "react"
import { StyleSheet, View } from "react-native"
import { twMerge } from "tailwind-merge"
import { openURL } from "@/core/services/openURL"
import { useStoredRecord } from "@/core/storage/mmkvInstance"
import { useStopMediaOnUnmount } from "@/device/useStopMediaOnUnmount"
import { CachedImage } from "@/ui/cachedImage"
import { useDimensions } from "@/ui/useDimensions"
import { CardPressable } from "./cardPressable"
import { consumingPress } from "./consumingPress"
import { Fallback } from "./fallback"
import type { FileCardProps } from "./fileCards"
import { imageBox, type Size } from "./imageBox"
import { linkHash } from "./linkHash"
import { openInGallery } from "./openInGallery"
import { useChatEmbedContainerStyle } from "./useChatEmbedContainerStyle"

/** The card for an image link, at most a quarter of the screen high. A press opens the image in the gallery. */
export function ImageEmbed({ link, source, name }: FileCardProps) {
  const containerStyle = useChatEmbedContainerStyle()
  const { screen } = useDimensions()
  const [size, setSize] = useStoredRecord<Size>(`chatEmbedImageDimensions:${linkHash(link)}`)
  const [failed, setFailed] = useState(false)
  // A picture that is seen for the first time keeps the height of its placeholder, so that it does not move the text below.
  const [isNew] = useState(size === undefined)
  // A ref is enough, since only the press handler reads it and no render depends on it.
  const isLoaded = useRef(false)
  const view = useStopMediaOnUnmount()

  const onSuccess = (loaded: Size) => {
    isLoaded.current = true
    // Writes only a size that differs from the stored one, so loading a known picture again does
    // not touch the storage.
    if (loaded.width !== size?.width || loaded.height !== size.height) setSize(loaded)
  }
  // Until the picture has loaded, a press opens the link instead of the gallery.
  const open = () => (isLoaded.current ? openInGallery("image", source) : void openURL(link))

  if (failed) return <Fallback link={link} />
  // On a screen 800 high the limit is 200. A new picture of 200 × 100 then gets a box 100 high,
  // centred in a card that stays 200 high. On the next mount `isNew` is false and the card shrinks
  // to the picture.
  const maxHeight = screen.height / 4
  const { maxWidth, shape } = imageBox(size, maxHeight)
  return (
    <CardPressable
      role="button"
      aria-label={name}
      className={twMerge("min-h-6 self-stretch", isNew && "items-center justify-center rounded-[6px] bg-grey6")}
      style={[containerStyle, isNew && { minHeight: maxHeight }]}
      onPress={consumingPress(open)}
    >
      <View ref={view} className="w-full" style={{ maxWidth }}>
        <View className="w-full overflow-hidden rounded-[6px] bg-grey6" style={shape}>
          <CachedImage
            source={{ uri: source }}
            alt={name}
            cachePolicy="dataCache"
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
            onSuccess={onSuccess}
            onFailure={() => setFailed(true)}
          />
        </View>
      </View>
    </CardPressable>
  )
}
