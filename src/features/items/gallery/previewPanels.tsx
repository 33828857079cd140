import { View } from "react-native"
import Animated, { FadeOut } from "react-native-reanimated"
import { translateMemoized } from "@/core/text/i18n"
import type { PreviewType } from "@/core/utils/previewType"
import type { GalleryItem } from "@/features/drive/useGalleryStore"
import { ActivityIndicator } from "@/ui/activityIndicator"
import { Icon, type IconName } from "@/ui/icon"
import { Text } from "@/ui/text"
import { useColorScheme } from "@/ui/useColorScheme"

export interface PreviewProps {
  /** The URL of the media. It never changes while the preview is mounted. */
  address: string
  item: GalleryItem
}

export function LoadingPanel({ type }: { type: PreviewType }) {
  const { colors } = useColorScheme()
  const background = type === "image" || type === "video" ? "bg-white dark:bg-black" : "bg-background"
  return (
    <View className={`flex-1 items-center justify-center ${background}`}>
      <ActivityIndicator color={colors.foreground} />
    </View>
  )
}

/** Hides a preview until it has loaded, and then fades out. */
export function LoadingCover({ type }: { type: PreviewType }) {
  return (
    <Animated.View testID="gallery.loading" exiting={FadeOut.duration(120)} className="absolute inset-0">
      <LoadingPanel type={type} />
    </Animated.View>
  )
}

/** The views' own error messages are never shown, because they can contain the stream address with the file's key. */
export function NoPreviewPanel({ icon }: { icon?: IconName }) {
  const { colors } = useColorScheme()
  return (
    <View className="flex-1 items-center justify-center gap-2 px-8">
      {icon && <Icon name={icon} size={64} color={colors.destructive} />}
      <Text variant="subhead" className="text-center text-muted-foreground">
        {translateMemoized("gallery.noPreviewAvailable")}
      </Text>
    </View>
  )
}
