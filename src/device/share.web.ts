import type { Share } from "./share"
import { fileAt } from "./web/opfs"
import { saveAs } from "./web/saveAs.web"
import { report, standIn } from "./web/standIn.web"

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
