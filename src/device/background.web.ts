import type { Background } from "./background"
import { standIn } from "./web/standIn.web"

/** Browsers have no background tasks. Tests can run the task through the stand-in phone. */
export const background: Background = {
  available: async () => false,
  define: (_name, body) => void (standIn().runBackgroundTask = body),
  register: async () => {},
  unregister: async () => {}
}
