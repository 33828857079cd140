import type { Power } from "./power"
import { standIn } from "./web/standIn.web"

/** What runs in a browser need not spare a battery: it ends with its tab. */
const PLUGGED_IN = { lowPowerMode: false, level: 1, charging: true }

export const power: Power = { state: async () => standIn().power ?? PLUGGED_IN }
