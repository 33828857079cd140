import { Platform } from "react-native"
import BlobUtil from "react-native-blob-util"
import { share } from "./share"

export interface Downloads {
  /**
   * Saves a temporary file into a folder ("Orvex/Photos") of the device's public downloads; on iPhones the user chooses a
   * place. The source may be gone afterwards.
   */
  save(path: string, target: { folder: string; name: string; mime: string }): Promise<void>
}

export const downloads: Downloads = {
  async save(path, { folder, name, mime }) {
    if (Platform.OS === "ios") return share.file(path, mime, name)
    await BlobUtil.MediaCollection.copyToMediaStore({ name, parentFolder: folder, mimeType: mime }, "Download", path)
  }
}
