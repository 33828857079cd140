import { useState } from "react"
import { useHTTPServer } from "@/core/worker/useHTTPServer"
import type { PreviewItem } from "@/features/drive/previewItem"

/**
 * The address of the item's content, empty until the worker's server is known. It then stays the same for as long as the
 * screen is open, so that neither a restart of the worker nor a save loads the file a second time.
 */
export function useSourceURL(item: PreviewItem): string {
  const { buildStreamURL } = useHTTPServer()
  const [url, setURL] = useState("")
  if (url !== "") return url

  const first = item.type === "remote" ? item.uri : (buildStreamURL(item.driveItem) ?? "")
  if (first !== "") setURL(first)
  return first
}
