import { View } from "react-native"
import Animated, { SlideInUp, SlideOutUp } from "react-native-reanimated"
import { Icon } from "../icon"
import { Text } from "../text"

/** The error banner. `Notices` mounts it for three seconds, with a new key for each error. */
export function Banner({ title, description }: { title: string; description: string }) {
  return (
    <Animated.View
      entering={SlideInUp.duration(250)}
      exiting={SlideOutUp.duration(200)}
      role="alert"
      accessibilityLiveRegion="assertive"
      className="absolute inset-x-0 top-0 flex-row gap-4 bg-alert px-4 pt-safe-offset-3 pb-3"
      // Let touches pass through, so that the back arrow underneath stays usable.
      style={{ pointerEvents: "none" }}
    >
      <Icon name="alert-circle" color="white" />
      <View className="flex-1">
        <Text variant="heading" numberOfLines={1} className="text-white">
          {title}
        </Text>
        <Text variant="subhead" numberOfLines={10} className="leading-5 text-white">
          {description}
        </Text>
      </View>
    </Animated.View>
  )
}
