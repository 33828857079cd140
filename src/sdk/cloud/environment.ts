import { environment } from "../constants"

/**
 * Throws unless the runtime has local files ("node") or `File` objects ("browser"). Call it before any callback fires.
 */
export function requireEnvironment(needed: "node" | "browser", method: string): void {
  if (environment !== needed) throw new Error(`cloud.${method} is not implemented for ${environment}`)
}
