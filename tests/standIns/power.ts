/*
 * Reports a charging battery at level 1, with low power mode off.
 */
import type { Power } from "@/device/power"

export const power: Power = { state: async () => ({ lowPowerMode: false, level: 1, charging: true }) }
