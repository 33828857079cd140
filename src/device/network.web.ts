import type { Network } from "./network"
import { monitor } from "./networkMonitor"
import { standIn } from "./web/standIn.web"

export const network: Network = monitor(state => {
  const { wifi, type = state.type } = standIn().network ?? {}
  return { ...state, isWifiEnabled: wifi, type }
})

// The package listens for changes in quality alone, and a browser that started without a network tells none.
for (const event of ["online", "offline"]) window.addEventListener(event, () => void network.refresh())
