import { setAudioModeAsync } from "expo-audio"

/** Sound also while the phone is switched to silent or the app is away, and never mixed with that of other apps. */
export const setAudioMode = (): Promise<void> =>
  setAudioModeAsync({ playsInSilentMode: true, interruptionMode: "doNotMix", shouldPlayInBackground: true })
