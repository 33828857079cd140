import { Image, type ImageStyle } from "expo-image"
import type { StyleProp } from "react-native"
import { useResolveClassNames } from "uniwind"

export interface CachedImageProps {
  /** A web URL, or the URL of a local file from `files.url`. */
  source: { uri?: string }
  className?: string
  style?: StyleProp<ImageStyle>
  resizeMode?: "contain" | "cover"
  /** Caches the image on disk, so that showing it again needs no network. */
  cachePolicy?: "dataCache"
  /** Decodes the picture at its full resolution, so that it stays sharp when it is enlarged. */
  zoomable?: boolean
  /** The description for screen readers. Without it the image is treated as decorative. */
  alt?: string
  testID?: string
  onStart?: () => void
  /** Called with the image's natural size once it has loaded. */
  onSuccess?: (size: { width: number; height: number }) => void
  /** Called with an error message that can be shown to the user. */
  onFailure?: (error: string) => void
  onCompletion?: () => void
}

/** The image component that is used throughout the app. */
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
  alt = "", // Without an alt attribute, screen readers read out the file name.
  ...props
}: CachedImageProps) {
  // `withUniwind` is avoided, because in a browser this view ignores its style when it also has a class.
  const classStyle = useResolveClassNames(className)
  return (
    <Image
      {...props}
      alt={alt}
      // On the web, only `accessibilityLabel` is passed on to the <img> element.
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
