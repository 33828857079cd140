import { BatteryState, getPowerStateAsync } from "expo-battery"

export interface PowerState {
  lowPowerMode: boolean
  /** From 0 to 1, or −1 if unknown. */
  level: number
  /** False if unknown. */
  charging: boolean
}

export interface Power {
  state(): Promise<PowerState>
}

export const power: Power = {
  async state() {
    const { lowPowerMode, batteryLevel, batteryState } = await getPowerStateAsync()
    const charging = batteryState === BatteryState.CHARGING || batteryState === BatteryState.FULL
    return { lowPowerMode, level: batteryLevel, charging }
  }
}
