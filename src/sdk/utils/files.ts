import { environment } from "../constants"
import { type Files, host } from "../host"
import { normalizePath } from "./paths"
import { sleep } from "./sleep"

const RETRIES = 600
const RETRY_PAUSE = 100

/** Returns the host's file system, or throws if it has none. */
export function filesOfHost(): Files {
  const { files } = host()
  if (!files) throw new Error("There is no file access here.")
  return files
}

/** Removes a file or folder recursively. Retries for up to a minute, because a file may still be in use. */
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

/** Empties the temporary folder. Does nothing in environments without local files. */
export async function clearTempDirectory({ tmpDir }: { tmpDir?: string } = {}): Promise<void> {
  if (environment !== "node") return
  const path = normalizePath(tmpDir ?? `${host().tmpPath}/orvex-sdk`)
  await removePath(path)
  // This fails on a full device, where the app must still start. Writing a file creates the folder too.
  await filesOfHost()
    .ensureFolder(path)
    .catch(() => {})
}
