import { View } from "react-native"
import { Icon } from "../icon"
import { Text } from "../text"
import { useColorScheme } from "../useColorScheme"

/** The content of a toast. The toaster stacks toasts and lets the user swipe them away. */
export function Toast({ text, failed }: { text: string; failed: boolean }) {
  const { colors } = useColorScheme()
  return (
    <View
      role="alert"
      accessibilityLiveRegion="polite"
      className="mx-4 min-h-12 flex-row items-center gap-4 rounded-xl border border-border/40 bg-popover px-4 py-3 shadow-lg"
    >
      <Icon
        name={failed ? "alert-circle-outline" : "check-circle-outline"}
        color={failed ? colors.destructive : colors.primary}
      />
      <Text variant="subhead" className="flex-1 leading-5">
        {text}
      </Text>
    </View>
  )
}
