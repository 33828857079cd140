import { Linking } from "react-native"

/** The program that the system opens addresses with. */
export const browser = {
  /** false when there is none for such an address. */
  async open(url: string): Promise<boolean> {
    if (!(await Linking.canOpenURL(url))) return false
    await Linking.openURL(url)
    return true
  }
}
