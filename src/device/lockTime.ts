import { Platform, Settings } from "react-native"

/**
 * Tells an iPhone when the app locks, in milliseconds, or 0 without an app lock. The system's own screens lie above the
 * app's, so that only native code can cover them: see plugins/withSwitcherCover.js.
 */
export function setLockTime(time: number): void {
  if (Platform.OS === "ios") Settings.set({ lockTime: time })
}
