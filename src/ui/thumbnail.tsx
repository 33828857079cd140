import { memo, useEffect, useState } from "react"
import type { ImageStyle } from "expo-image"
import { type StyleProp, View } from "react-native"
import { thumbnails } from "@/core/services/thumbnails"
import { cache } from "@/core/storage/cache"
import { files } from "@/device/files"
import { CachedImage, type CachedImageProps } from "./cachedImage"
import { ColoredFolderSVGIcon, FileNameToSVGIcon } from "./fileIcons/fileIcons"
import { useColorScheme } from "./useColorScheme"

type DriveItem = Parameters<typeof thumbnails.generate>[0]["item"]

interface ThumbnailProps {
  item: DriveItem
  /** The width and height, in points. */
  size: number
  imageClassName?: string
  imageCachePolicy?: CachedImageProps["cachePolicy"]
  imageResizeMode?: CachedImageProps["resizeMode"]
  /** Replaces the image's default style. */
  imageStyle?: StyleProp<ImageStyle>
  /** With "photos", a file without a thumbnail is shown as a square with a small icon. */
  type?: "drive" | "photos"
  /** The right and bottom margin of the placeholder square in "photos" mode. */
  spacing?: number
}

/** The picture of a drive item: a folder in its colour, a small image, or the icon of the file's type. */
export const Thumbnail = memo(function Thumbnail(props: ThumbnailProps) {
  const { item, size } = props
  if (item.type === "directory") return <ColoredFolderSVGIcon color={item.color} width={size} height={size} />
  return <FileThumbnail key={item.uuid} {...props} />
})
export default Thumbnail

function FileThumbnail({
  item,
  size,
  imageClassName,
  imageCachePolicy = "dataCache",
  imageResizeMode = "contain",
  imageStyle,
  type = "drive",
  spacing = 0
}: ThumbnailProps) {
  const { colors } = useColorScheme()
  const [path, setPath] = useState(() => cache.availableThumbnails.get(item.uuid))
  const [aspectRatio, setAspectRatio] = useState(1)

  useEffect(() => {
    if (path !== undefined || !thumbnails.canGenerate(item.name)) return
    const request = new AbortController()
    thumbnails
      .generate({ item, abortSignal: request.signal })
      .then(made => request.signal.aborted || setPath(made))
      .catch(() => {}) // If the thumbnail cannot be generated, the file's icon stays.
    return () => request.abort()
  }, [item, path])

  if (path !== undefined) {
    return (
      <CachedImage
        source={{ uri: files.url(path, "image/png") }}
        className={imageClassName}
        style={[
          imageStyle ?? { width: size, height: size, backgroundColor: colors.background },
          fitted(size, aspectRatio)
        ]}
        onSuccess={
          imageResizeMode === "contain" ? ({ width, height }) => setAspectRatio(width / height || 1) : undefined
        }
        resizeMode={imageResizeMode}
        cachePolicy={imageCachePolicy}
        // Delete a thumbnail that fails to load, or the cache would keep returning it.
        onFailure={() => void thumbnails.discardBroken(item).finally(() => setPath(undefined))}
      />
    )
  }
  if (type === "drive") return <FileNameToSVGIcon name={item.name} width={size} height={size} />
  return (
    <View
      className="items-center justify-center bg-card"
      style={{ width: size, height: size, marginRight: spacing, marginBottom: spacing }}
    >
      <FileNameToSVGIcon name={item.name} width={size / 2} height={size / 2} />
    </View>
  )
}

/** Shrinks the image's box to the picture within its square, so that rounded corners apply to the picture itself. */
function fitted(size: number, aspectRatio: number): ImageStyle | undefined {
  if (aspectRatio === 1) return undefined
  const width = size * Math.min(1, aspectRatio)
  const height = size / Math.max(1, aspectRatio)
  return { width, height, marginHorizontal: (size - width) / 2, marginVertical: (size - height) / 2 }
}
