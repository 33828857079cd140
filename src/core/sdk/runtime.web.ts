/*
 * Supplies the same runtime in a browser, where SHA-512 comes from Web Crypto.
 */
import { webPrimitives } from "@/sdk/crypto/primitives-web"
import type { Runtime } from "./runtime"

export const runtime: Runtime = {
  environment: "browser",
  crypto: webPrimitives(),
  sha512: async data => new Uint8Array(await crypto.subtle.digest("SHA-512", data))
}
