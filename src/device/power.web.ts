import type { Power } from "./power"
import { standIn } from "./web/standIn.web"

/** Browsers report full power, because nothing runs after the tab is closed. */
const PLUGGED_IN = { lowPowerMode: false, level: 1, charging: true }

export const power: Power = { state: async () => standIn().power ?? PLUGGED_IN }
