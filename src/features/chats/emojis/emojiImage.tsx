import { View } from "react-native"
import { CachedImage } from "@/ui/cachedImage"
import type { CustomEmoji } from "./customEmojis"

/** The picture of an emoji. It can be placed inside a `Text`, where it flows with the words. */
export const EmojiImage = ({ emoji, size }: { emoji: CustomEmoji; size: number }) => (
  <View className="mx-px shrink-0 align-middle" style={{ width: size, height: size }}>
    <CachedImage
      source={{ uri: emoji.skins[0].src }}
      alt={emoji.name}
      cachePolicy="dataCache"
      resizeMode="contain"
      style={{ width: size, height: size }}
    />
  </View>
)
