import { createQueryModule } from "@/core/query/createQueryModule"
import { toBase64 } from "@/sdk/crypto/base64"
import { type ContentParams, loadContent } from "../content/loadContent"

/** The content of a file as Base64, the form in which it can enter a web view. It is loaded once and kept in memory only. */
export const { fetchData, useData: useFileBase64Query } = createQueryModule({
  name: "useFileBase64Query",
  hasParams: true,
  fetch: async (params: ContentParams) => toBase64(await loadContent(params)),
  staleTime: Infinity,
  local: true,
  quiet: true,
  persist: false
})
