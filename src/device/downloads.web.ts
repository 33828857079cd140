import type { Downloads } from "./downloads"
import { fileAt } from "./web/opfs"
import { saveAs } from "./web/saveAs.web"
import { report } from "./web/standIn.web"

export const downloads: Downloads = {
  async save(path, { folder, name, mime }) {
    await saveAs(await fileAt(path), name, path)
    report({ what: "downloaded", name: `${folder}/${name}`, mime })
  }
}
