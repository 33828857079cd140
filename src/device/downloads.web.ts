import type { Downloads } from "./downloads"
import { fileAt } from "./opfs"
import { saveAs } from "./saveAs.web"
import { report } from "./standIn.web"

export const downloads: Downloads = {
  async save(path, { folder, name, mime }) {
    await saveAs(await fileAt(path), name, mime)
    report({ what: "downloaded", name: `${folder}/${name}`, mime })
  }
}
