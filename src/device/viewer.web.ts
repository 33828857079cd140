import { fileAt } from "./opfs"
import { saveAs } from "./saveAs.web"
import { report } from "./standIn.web"
import type { Viewer } from "./viewer"

export const viewer: Viewer = {
  async open(path, mime, title) {
    await saveAs(await fileAt(path), title, mime)
    report({ what: "viewed", name: title, mime })
  }
}
