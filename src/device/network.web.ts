import type { Network } from "./network"
import { monitor } from "./networkMonitor"
import { standIn } from "./standIn.web"

export const network: Network = monitor(state => ({ ...state, isWifiEnabled: standIn().network?.wifi }))
