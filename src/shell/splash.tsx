import { useEffect } from "react"
import * as SplashScreen from "expo-splash-screen"
import Animated, { FadeOut } from "react-native-reanimated"
import { Logo } from "./logo"
import { SPLASH_FADE } from "./startUp"

/** Takes over from the system's splash screen, which would hide the notice of a failed start. */
export function Splash() {
  useEffect(() => void SplashScreen.hideAsync().catch(() => {}), [])
  return (
    <Animated.View
      testID="splash"
      exiting={FadeOut.duration(SPLASH_FADE)}
      className="absolute inset-0 items-center justify-center bg-background"
    >
      <Logo size={96} />
    </Animated.View>
  )
}
