/*
 * Starts a download named after the title, and reports the file as viewed only if that succeeds.
 */
import type { Viewer } from "./viewer"
import { fileAt } from "./web/opfs"
import { saveAs } from "./web/saveAs.web"
import { report } from "./web/standIn.web"

export const viewer: Viewer = {
  async open(path, mime, title) {
    await saveAs(await fileAt(path), title)
    report({ what: "viewed", name: title, mime })
  }
}
