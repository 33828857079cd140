/*
 * Draws the app icon as a square, clipped to corners of a quarter its size: 64 gives 16.
 */
import { Image, View, type ImageSourcePropType } from "react-native"

const ICON = require("../../assets/icon.png") as ImageSourcePropType

export function Logo({ size }: { size: number }) {
  return (
    <View className="overflow-hidden" style={{ borderRadius: size / 4 }}>
      <Image source={ICON} style={{ width: size, height: size }} />
    </View>
  )
}
