import { BatteryState, getPowerStateAsync } from "expo-battery"

export interface PowerState {
  lowPowerMode: boolean
  /** The battery level from 0 to 1, or −1 if it is unknown. */
  level: number
  /** Whether the device is charging. It is false if that is unknown. */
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
