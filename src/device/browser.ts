import { Linking } from "react-native"

/** Opens URLs in the system's default app. */
export const browser = {
  /** Returns false if no app can open the URL. */
  async open(url: string): Promise<boolean> {
    if (!(await Linking.canOpenURL(url))) return false
    await Linking.openURL(url)
    return true
  }
}
