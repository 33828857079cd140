import { settings } from "@/settings"
import type { fetchableURL as Phone } from "./fetchableURL"
import { isOwnAddress } from "./worker/http"

/** Browsers block cross-origin reads, so URLs of other sites go through the platform's proxy. */
export const fetchableURL: typeof Phone = url =>
  /^https?:/i.test(url) && !isOwnAddress(new URL(url)) ? `${settings.api}/proxy?url=${encodeURIComponent(url)}` : url
