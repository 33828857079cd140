import type { Background } from "./background"
import { standInPhone } from "./web/standIn.web"

/** Browsers have no background tasks. Tests can run the task through the stand-in phone. */
export const background: Background = {
  available: async () => false,
  define: (_name, body) => void (standInPhone().runBackgroundTask = body),
  register: async () => {},
  unregister: async () => {}
}
