import * as SplashScreen from "expo-splash-screen"

/** The picture that the system shows before the app can draw. */
export interface SplashPicture {
  /** Until `hide`, which then fades it out in so many milliseconds. */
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
