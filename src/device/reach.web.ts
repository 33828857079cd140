import { settings } from "@/settings"
import { isOwnAddress } from "./http"

/** Browsers let no page read another site's, so the platform fetches those. */
export const reach = (url: string): string =>
  /^https?:/i.test(url) && !isOwnAddress(new URL(url)) ? `${settings.api}/proxy?url=${encodeURIComponent(url)}` : url
