import * as SplashScreen from "expo-splash-screen"

/** The splash screen that the system shows before the app can render. */
export interface SplashPicture {
  /** Keeps the splash screen visible until `hide`, which fades it out over `fade` milliseconds. */
  hold(fade: number): void
  hide(): void
}

export const splash: SplashPicture = {
  hold(fade) {
    SplashScreen.setOptions({ duration: fade, fade: true })
    void SplashScreen.preventAutoHideAsync().catch(() => {})
  },
  hide: () => void SplashScreen.hideAsync().catch(() => {})
}
