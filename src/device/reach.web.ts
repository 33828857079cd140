import { settings } from "@/settings"
import { isOwnAddress } from "./http"
import type { reach as Phone } from "./reach"

/** Browsers let no page read another site's, so the platform fetches those. */
export const reach: typeof Phone = url =>
  /^https?:/i.test(url) && !isOwnAddress(new URL(url)) ? `${settings.api}/proxy?url=${encodeURIComponent(url)}` : url
