import { Linking } from "react-native"

/** Opens URLs in the system's default app. */
export const browser = {
  /** Returns false if no app can open the URL. */
  async open(url: string): Promise<boolean> {
    // Just try it, because Android does not tell whether there is an app for mail and phone addresses.
    return Linking.openURL(url).then(
      () => true,
      () => false
    )
  }
}
