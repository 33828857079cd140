import { createQueryModule } from "@/core/query/createQueryModule"
import { type ContentParams, loadContent } from "../content/loadContent"
import { decodeText } from "./decodeText"

interface TextContent {
  /** The file's text, including its byte order mark if it has one. */
  text: string
  /** Set if the file is not UTF-8. `text` must then never be written back, because its encoding was only guessed. */
  undecodableBytes?: Uint8Array
}

/** The content of a text file. It is loaded once and kept in memory only. */
export const { fetchData, useData: useTextEditorItemContentQuery } = createQueryModule({
  name: "useTextEditorItemContentQuery",
  hasParams: true,
  fetch: async (params: ContentParams) => decode(await loadContent(params)),
  staleTime: Infinity,
  local: true,
  quiet: true,
  persist: false
})

function decode(bytes: Uint8Array): TextContent {
  try {
    return { text: new TextDecoder("utf-8", { fatal: true, ignoreBOM: true }).decode(bytes) }
  } catch {
    return { text: decodeText(bytes), undecodableBytes: bytes }
  }
}
