import { saveAs } from "./saveAs.web"
import type { Share } from "./share"
import { report, standIn } from "./standIn.web"
import { fileAt } from "./opfs"

export const share: Share = {
  available: async () => standIn().shareSheet !== false,
  async file(path, mime, title) {
    await saveAs(await fileAt(path), title, mime)
    report({ what: "shared", name: title, mime })
  },
  async text(text) {
    await saveAs(new Blob([text]), "Orvex.txt", "text/plain")
    report({ what: "shared", name: text, mime: "text/plain" })
  }
}
