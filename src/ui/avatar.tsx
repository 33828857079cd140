import { useState } from "react"
import type { ImageStyle } from "expo-image"
import { type StyleProp, StyleSheet } from "react-native"
import { assets } from "@/core/services/assets"
import { CachedImage } from "./cachedImage"

const SIZE = 40

interface AvatarProps {
  source?: { uri?: string | null }
  style?: StyleProp<ImageStyle>
  className?: string
}

/** A user's profile picture, or a placeholder if it is missing or fails to load. */
export function Avatar({ source, style, className }: AvatarProps) {
  // Only the URI that failed is remembered, so a new picture is still tried.
  const [failedURI, setFailedURI] = useState<string | null>()
  const uri = !source?.uri || source.uri === failedURI ? assets.uri.images.avatar_fallback() : source.uri
  const { width, height, ...given } = StyleSheet.flatten(style) ?? {}
  return (
    <CachedImage
      source={{ uri }}
      className={className}
      style={[
        given,
        styles.avatar,
        { width: typeof width === "number" ? width : SIZE, height: typeof height === "number" ? height : SIZE }
      ]}
      cachePolicy="dataCache"
      onFailure={() => setFailedURI(source?.uri)}
    />
  )
}

const styles = StyleSheet.create({
  avatar: { borderRadius: 9999, aspectRatio: 1, overflow: "hidden", flexShrink: 0 }
})
