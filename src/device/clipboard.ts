/*
 * Copies text with expo-clipboard and drops the result of `setStringAsync`.
 */
import { setStringAsync } from "expo-clipboard"

/** The system's clipboard. */
export const clipboard = {
  async setText(text: string): Promise<void> {
    await setStringAsync(text)
  }
}
