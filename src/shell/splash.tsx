import { useEffect, useState } from "react"
import { View } from "react-native"
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { splash } from "@/device/splash"
import { Logo } from "@/ui/logo"
import { Text } from "@/ui/text"
import { SPLASH_FADE } from "./startUp"

/**
 * Replaces the system's splash screen, which could not show a startup error. It fades out once the app has rendered.
 */
export function Splash({ isStarted, failure }: { isStarted: boolean; failure?: string }) {
  const [isGone, setIsGone] = useState(false)
  const opacity = useSharedValue(1)
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }))

  useEffect(() => splash.hide(), [])
  useEffect(() => {
    if (isStarted) opacity.set(withTiming(0, { duration: SPLASH_FADE }, () => scheduleOnRN(setIsGone, true)))
  }, [isStarted, opacity])

  if (isGone) return null
  return (
    <Animated.View
      testID="splash"
      className="absolute inset-0 items-center justify-center bg-background"
      style={[{ pointerEvents: isStarted ? "none" : "auto" }, fading]}
    >
      <Logo size={96} />
      {failure === undefined ? null : (
        // The error is positioned below the logo, so that the logo stays where the system's splash screen had it.
        <View className="absolute inset-x-0 top-1/2 mt-20 px-6">
          <Text className="text-center text-muted-foreground">{failure}</Text>
        </View>
      )}
    </Animated.View>
  )
}
