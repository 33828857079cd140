import { getNetInfoState } from "@/core/query/netInfo"
import { power } from "@/device/power"
import type { CameraUploadState } from "../cameraUploadState"

const LOW_BATTERY_LEVEL = 0.15

/** Whether the user's settings allow an upload with the present network and battery. */
export async function networkAndBatteryAllow({ cellular, lowBattery }: CameraUploadState): Promise<boolean> {
  const [network, { lowPowerMode, level, charging }] = await Promise.all([getNetInfoState(), power.state()])
  const usesMobileData = network.isCellular || !network.isWifiEnabled
  // Compare battery levels as 32-bit floats, because phones report 0.15 as 0.150000006.
  const isLow = level >= 0 && Math.fround(level) <= Math.fround(LOW_BATTERY_LEVEL) && !charging
  return network.hasInternet && (cellular || !usesMobileData) && (lowBattery || !(lowPowerMode || isLow))
}
