import { settings } from "@/settings"
import type { reach as Phone } from "./reach"
import { isOwnAddress } from "./worker/http"

/** Browsers let no page read another site's, so the platform fetches those. */
export const reach: typeof Phone = url =>
  /^https?:/i.test(url) && !isOwnAddress(new URL(url)) ? `${settings.api}/proxy?url=${encodeURIComponent(url)}` : url
