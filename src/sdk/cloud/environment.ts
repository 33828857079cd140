import { environment } from "../constants"

/** For methods that need local files ("node") or a browser's `File`. Ahead of every callback. */
export function requireEnvironment(needed: "node" | "browser", method: string): void {
  if (environment !== needed) throw new Error(`cloud.${method} is not implemented for ${environment}`)
}
