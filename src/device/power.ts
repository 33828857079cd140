import { BatteryState, getPowerStateAsync } from "expo-battery"

export interface PowerState {
  lowPowerMode: boolean
  /** 0 to 1, −1 when it cannot be told. */
  level: number
  /** false when it cannot be told. */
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
