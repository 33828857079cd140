import { View } from "react-native"
import { COLORS } from "./colors"
import { Icon, type IconName } from "./icon"

/** A white icon on a coloured tile, at the left of settings rows. */
export function IconTile({ name, color = COLORS.light.grey3 }: { name: IconName; color?: string }) {
  return (
    <View className="h-8 w-8 items-center justify-center rounded-lg" style={{ backgroundColor: color }}>
      <Icon name={name} size={20} color="white" />
    </View>
  )
}
