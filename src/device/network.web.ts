import type { Network } from "./network"
import { monitor } from "./networkMonitor"
import { standInPhone } from "./web/standIn.web"

const browser = monitor(state => {
  const { wifi, type = state.type } = standInPhone().network ?? {}
  return { ...state, isWifiEnabled: wifi, type }
})

export const network: Network = {
  ...browser,
  // Some browsers say that they are online although they started offline. They report no "online" event later, so only a
  // probe notices the reconnect.
  configure: probe => browser.configure({ ...probe, intervalWhenUnreachable: 5000 })
}

// Refresh on the browser's online and offline events. NetInfo only listens for connection quality changes, which a
// browser that started offline does not report.
for (const event of ["online", "offline"]) window.addEventListener(event, () => void network.refresh())
