import { StyleSheet, View } from "react-native"
import { CachedImage } from "@/ui/cachedImage"
import { COLORS } from "@/ui/colors"
import { Icon } from "@/ui/icon"

/** The still of a video with a play symbol on it. It fills its parent. */
export function PlayablePicture({ uri, onFailure }: { uri: string; onFailure?: () => void }) {
  return (
    <View className="absolute inset-0 items-center justify-center">
      <CachedImage
        source={{ uri }}
        cachePolicy="dataCache"
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
        onFailure={onFailure}
      />
      {/* The shade keeps the white symbol visible on a bright picture. */}
      <View className="rounded-full bg-black/40 p-1">
        <Icon name="play-circle-outline" size={32} color={COLORS.white} />
      </View>
    </View>
  )
}
