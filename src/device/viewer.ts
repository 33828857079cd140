/*
 * Hands a local file to the system's viewer as a URL built from its path and MIME type, granting
 * read access only.
 */
import { viewDocument } from "@react-native-documents/viewer"
import { files } from "./files"

export interface Viewer {
  /** Opens a local file in the system's viewer. */
  open(path: string, mime: string, title: string): Promise<void>
}

export const viewer: Viewer = {
  async open(path, mime, title) {
    await viewDocument({
      uri: files.url(path, mime),
      mimeType: mime,
      headerTitle: title,
      grantPermissions: "read",
      presentationStyle: "pageSheet"
    })
  }
}
