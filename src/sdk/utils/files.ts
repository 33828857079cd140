import { environment } from "../constants"
import { type Files, host } from "../host"
import { normalizePath } from "./paths"
import { sleep } from "./sleep"

const RETRIES = 600
const RETRY_PAUSE = 100

/** The runtime's files, for work that needs them. */
export function filesOfHost(): Files {
  const { files } = host()
  if (!files) throw new Error("There is no file access here.")
  return files
}

/** Removes a file or a whole folder, and waits while something in it is still in use. */
export async function removePath(path: string): Promise<void> {
  for (let retries = 0; ; retries++) {
    try {
      return await filesOfHost().remove(path)
    } catch (error) {
      if (retries === RETRIES) throw error
      await sleep(RETRY_PAUSE)
    }
  }
}

/** Leaves an empty folder. Only where the SDK has files of its own. */
export async function clearTempDirectory({ tmpDir }: { tmpDir?: string } = {}): Promise<void> {
  if (environment !== "node") return
  const path = normalizePath(tmpDir ?? `${host().tmpPath}/orvex-sdk`)
  await removePath(path)
  await filesOfHost().ensureFolder(path)
}
