import { files } from "@/device/files"
import { share } from "@/device/share"
import { withLoader } from "../prompts/fullScreenLoadingModal"
import { paths } from "../storage/paths"
import { t } from "../text/i18n"

/** The loader needs this long to fade out before the share sheet opens. */
const LOADER_FADE_MS = 300

interface TextExport {
  /** A file name that is safe to use as one path segment. */
  name: string
  mime: string
  /** Returns the text to export. It is called while the loader shows, and only if the device can share files. */
  getText: () => string | Promise<string>
  disableLoader?: boolean
  /** Keeps the file for the caller instead of sharing it. */
  disableSharing?: boolean
}

/**
 * Writes a text to a file, opens the share sheet for it, and deletes the file whatever the outcome. If the app is killed
 * in between, the next start empties the exports folder. Returns the file's path.
 */
export async function exportTextFile({ name, mime, getText, disableLoader, disableSharing }: TextExport) {
  const path = `${paths.exports()}/${name}`
  await withLoader(disableLoader, async () => {
    if (!(await share.available())) throw new Error(t("errors.sharingNotAvailable"))
    await files.write(path, await getText())
  })
  if (disableSharing) return path
  try {
    await new Promise(resolve => setTimeout(resolve, LOADER_FADE_MS))
    await share.file(path, mime, name)
  } finally {
    await files.remove(path)
  }
  return path
}
