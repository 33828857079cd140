import { setAudioModeAsync } from "expo-audio"

/** Plays audio in silent mode and in the background, and interrupts the audio of other apps. */
export const setAudioMode = (): Promise<void> =>
  setAudioModeAsync({ playsInSilentMode: true, interruptionMode: "doNotMix", shouldPlayInBackground: true })
