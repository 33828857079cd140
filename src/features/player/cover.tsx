/*
 * Draws a square cover of the given size and swaps in an icon of its own size when no image can be
 * shown. The outer view has fixed dimensions, so the layout stays put when the image gives way to
 * the icon.
 */
import { useState } from "react"
import { View } from "react-native"
import { twMerge } from "tailwind-merge"
import { CachedImage } from "@/ui/cachedImage"
import { Icon } from "@/ui/icon"

interface CoverProps {
  uri?: string
  size: number
  iconSize: number
  className?: string
}

/** A track's cover, or a music note when there is none or it cannot be decoded. */
export function Cover({ uri, size, iconSize, className }: CoverProps) {
  // Holds the URI that failed instead of a flag, so another track's cover is tried without any
  // reset.
  const [failedUri, setFailedUri] = useState<string>()
  return (
    <View
      className={twMerge("items-center justify-center overflow-hidden rounded-md bg-muted/30", className)}
      style={{ width: size, height: size }}
    >
      {uri && uri !== failedUri ? (
        <CachedImage
          source={{ uri }}
          cachePolicy="dataCache"
          style={{ width: size, height: size }}
          onFailure={() => setFailedUri(uri)}
        />
      ) : (
        <Icon name="music-note" size={iconSize} />
      )}
    </View>
  )
}
