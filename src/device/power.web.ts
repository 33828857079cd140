import type { Power } from "./power"
import { standInPhone } from "./web/standIn.web"

/** Browsers report full power, because nothing runs after the tab is closed. */
const PLUGGED_IN = { lowPowerMode: false, level: 1, charging: true }

export const power: Power = { state: async () => standInPhone().power ?? PLUGGED_IN }
