import type { Background } from "./background"
import { standIn } from "./web/standIn.web"

/** A closed tab runs nothing. */
export const background: Background = {
  available: async () => false,
  define: (_name, body) => void (standIn().runBackgroundTask = body),
  register: async () => {},
  unregister: async () => {}
}
