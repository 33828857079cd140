/*
 * Saves downloads through the browser: a file goes to `saveAs` directly, while a folder is first
 * zipped into the cache under a random name.
 */
import type { Downloads } from "./downloads"
import { files } from "./files"
import { fileAt } from "./web/opfs"
import { saveAs } from "./web/saveAs.web"
import { report } from "./web/standIn.web"

export const downloads: Downloads = {
  choosePlace: async () => ({
    async saveFile(path, name, mime) {
      await saveAs(await fileAt(path), name, path)
      report({ what: "downloaded", name, mime })
    },
    // Browsers save single files only, so a folder would arrive as loose files.
    async saveFolder(path, name) {
      const { zipFolder } = await import("./web/zipFolder.web")
      const archive = `${files.cache}/${crypto.randomUUID()}`
      try {
        await files.write(archive, zipFolder(path, name))
        await saveAs(await fileAt(archive), `${name}.zip`, archive)
      } finally {
        // Also runs when zipping or saving fails, so the archive does not stay in the cache.
        await files.remove(archive)
      }
    }
  })
}
