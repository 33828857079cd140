import type { Share } from "./share"
import { fileAt } from "./web/opfs"
import { saveAs } from "./web/saveAs.web"
import { report, standInPhone } from "./web/standIn.web"

export const share: Share = {
  available: async () => standInPhone().shareSheet !== false,
  async file(path, mime, title) {
    await saveAs(await fileAt(path), title)
    report({ what: "shared", name: title, mime })
  },
  async text(text, title) {
    if (await openShareSheet({ title, text })) return "shared"
    await navigator.clipboard.writeText(text)
    return "copied"
  }
}

/** Returns false if the browser has no share sheet or refuses to open it. */
async function openShareSheet(data: ShareData): Promise<boolean> {
  if (!("share" in navigator)) return false
  try {
    await navigator.share(data)
    return true
  } catch (error) {
    // An AbortError means that the user closed the share sheet without choosing anything.
    return error instanceof DOMException && error.name === "AbortError"
  }
}
