import type { Network } from "./network"
import { monitor } from "./networkMonitor"
import { standInPhone } from "./web/standIn.web"

export const network: Network = monitor(state => {
  const { wifi, type = state.type } = standInPhone().network ?? {}
  return { ...state, isWifiEnabled: wifi, type }
})

// Refresh on the browser's online and offline events. NetInfo only listens for connection quality changes, which a
// browser that started offline does not report.
for (const event of ["online", "offline"]) window.addEventListener(event, () => void network.refresh())
