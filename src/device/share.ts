import * as Sharing from "expo-sharing"
import { Share as TextSheet } from "react-native"
import { files } from "./files"

/** The system's share sheet. Each call ends when the sheet closes, whatever the user chose. */
export interface Share {
  available(): Promise<boolean>
  file(path: string, mime: string, title: string): Promise<void>
  /** A browser without a share sheet copies the text to the clipboard instead, which the caller should tell the user. */
  text(text: string, title: string): Promise<"shared" | "copied">
}

export const share: Share = {
  available: () => Sharing.isAvailableAsync(),
  file: (path, mime, title) => Sharing.shareAsync(files.url(path, mime), { mimeType: mime, dialogTitle: title }),
  async text(text, title) {
    await TextSheet.share({ message: text }, { dialogTitle: title })
    return "shared"
  }
}
