/*
 * Checks the upload conditions against mocked network and battery states. One partial state per
 * row is spread over network, battery and settings alike, so a row names only what differs from a
 * connected phone with a full battery.
 */
import { expect, test, vi } from "vitest"
import { network, type NetworkState } from "@/device/network"
import { power, type PowerState } from "@/device/power"
import { type CameraUploadState, EMPTY_STATE } from "../cameraUploadState"
import { networkAndBatteryAllow } from "./conditions"

// Math.fround(0.15) is slightly above 0.15, so a plain comparison would wrongly allow that row. A
// negative level does not count as low.
test.each<[Partial<NetworkState & PowerState & CameraUploadState>, boolean]>([
  [{ type: "unknown" }, true],
  [{ isConnected: false, cellular: true }, false],
  [{ isWifiEnabled: false }, false],
  [{ isWifiEnabled: true, type: "cellular" }, false],
  [{ isWifiEnabled: false, type: "cellular", cellular: true }, true],
  [{ level: Math.fround(0.15) }, false],
  [{ level: 0.16 }, true],
  [{ level: -1 }, true],
  [{ level: 0.1, charging: true }, true],
  [{ lowPowerMode: true }, false],
  [{ level: 0.1, lowPowerMode: true, lowBattery: true }, true]
])("%o allows uploads: %s", async (state, allowed) => {
  vi.spyOn(network, "state").mockResolvedValue({ isConnected: true, isInternetReachable: true, ...state })
  vi.spyOn(power, "state").mockResolvedValue({ lowPowerMode: false, level: 1, charging: false, ...state })
  expect(await networkAndBatteryAllow({ ...EMPTY_STATE, ...state })).toBe(allowed)
})
