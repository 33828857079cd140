import Animated, { FadeIn, FadeOut } from "react-native-reanimated"
import { useLoader } from "@/core/prompts/fullScreenLoadingModal"
import { useBackKey } from "@/device/backKey"
import { ActivityIndicator } from "../activityIndicator"
import { useColorScheme } from "../useColorScheme"
import { useBlocksLayersBelow } from "./layers"

/** The loader that blocks the screen while an action runs. It is mounted once, at startup. */
export function FullScreenLoadingModal() {
  const shown = useLoader(({ count }) => count > 0)
  return shown ? <Overlay /> : null
}

function Overlay() {
  const { colors, isDarkColorScheme } = useColorScheme()
  useBlocksLayersBelow("loader")
  // Ignore the back key: the loader only closes when the work has finished.
  useBackKey(true, () => {})
  return (
    <Animated.View
      testID="fullScreenLoadingModal"
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(100)}
      className="absolute inset-0 items-center justify-center"
      style={{ backgroundColor: isDarkColorScheme ? "rgba(0, 0, 0, 0.50)" : "rgba(255, 255, 255, 0.50)" }}
    >
      <ActivityIndicator size="small" color={colors.foreground} />
    </Animated.View>
  )
}
