import { createQueryModule } from "@/core/query/createQueryModule"
import { paths } from "@/core/storage/paths"
import { files } from "@/device/files"
import { utf8 } from "@/sdk/crypto/bytes"
import { xxHash32 } from "@/sdk/crypto/xxhash32"
import { readSource } from "../content/loadContent"

/** The path of a PDF's local copy. The copy serves every later opening until the temporary folders are cleared. */
export const { fetchData, useData: useDownloadFileTemporaryLocalQuery } = createQueryModule({
  name: "useDownloadFileTemporaryLocalQuery",
  hasParams: true,
  fetch: async ({ url }: { url: string }) => {
    const path = `${paths.temporaryDownloads()}/${xxHash32(utf8(url)).toString(16)}.pdf`
    if (!(await files.exists(path))) {
      await readSource(url, (address, signal) => files.download(address, path, { signal }))
    }
    return path
  },
  local: true,
  quiet: true,
  persist: false
})
