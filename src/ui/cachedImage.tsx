import { Image, type ImageStyle } from "expo-image"
import type { StyleProp } from "react-native"
import { useResolveClassNames } from "uniwind"
import { emptyAtSignOut } from "@/core/storage/accountData"

export interface CachedImageProps {
  /** A web address, or that of a local file from `files.url`. */
  source: { uri?: string }
  className?: string
  style?: StyleProp<ImageStyle>
  resizeMode?: "contain" | "cover"
  /** Keeps the file, so that the next view of it needs no network. */
  cachePolicy?: "dataCache"
  /** Decodes the picture at its full resolution, so that it stays sharp when it is enlarged. */
  zoomable?: boolean
  /** For screen readers. Without it the picture counts as decoration. */
  alt?: string
  testID?: string
  onStart?: () => void
  /** Told the picture's natural size. */
  onSuccess?: (size: { width: number; height: number }) => void
  /** Told a text that can be shown. */
  onFailure?: (error: string) => void
  onCompletion?: () => void
}

/** The one image view of the app. */
export function CachedImage({
  className = "",
  style,
  cachePolicy: _always,
  resizeMode = "cover",
  zoomable = false,
  onStart,
  onSuccess,
  onFailure,
  onCompletion,
  source,
  alt = "", // without any, readers spell out the file's name
  ...props
}: CachedImageProps) {
  // Not `withUniwind`: in a browser this view drops its style as soon as it has a class too.
  const classStyle = useResolveClassNames(className)
  return (
    <Image
      {...props}
      alt={alt}
      // The browser form passes only this one on to its <img>.
      accessibilityLabel={alt}
      source={source.uri ? source : null}
      style={[classStyle, style]}
      cachePolicy="disk"
      contentFit={resizeMode}
      allowDownscaling={!zoomable}
      draggable={false}
      onLoadStart={onStart}
      onLoad={onSuccess && (({ source: { width, height } }) => onSuccess({ width, height }))}
      onError={onFailure && (({ error }) => onFailure(error))}
      onLoadEnd={onCompletion}
    />
  )
}

CachedImage.clearDiskCache = () => Image.clearDiskCache()
CachedImage.clearMemoryCache = () => Image.clearMemoryCache()

// On phones these caches hold whole decrypted pictures.
emptyAtSignOut(() => void Promise.allSettled([CachedImage.clearDiskCache(), CachedImage.clearMemoryCache()]))
