import type { Album, Asset, MediaKind, MediaPermission } from "../media"

/**
 * Simulates the phone features that browsers lack. Tests can fill this object before or after the page loads, because
 * it is read on every call. Outside tests these features are unavailable.
 */
export interface Phone {
  biometrics?: { enrolled: boolean; succeeds: boolean }
  power?: { lowPowerMode: boolean; level: number; charging: boolean }
  /** `wifi` is the state of the radio, `type` the connection in use. */
  network?: { wifi: boolean; type?: "wifi" | "cellular" }
  media?: { permission: MediaPermission; albums: (Album & { assets: StoredAsset[] })[] }
  /** Set to false to simulate a device that cannot share. */
  shareSheet?: false
  /**
   * A log of the actions that the app handed to the system. It contains file names, so it is recorded only after a test
   * has set an array here.
   */
  done?: SystemAction[]
  /** Set by the app. Call it to simulate another app sharing files. */
  receive?: (files: { fileName: string; content: string | Uint8Array<ArrayBuffer> }[]) => Promise<void>
  /** Set by the app. Call it to simulate the system running the background task. */
  runBackgroundTask?: () => Promise<void>
}

/** `url` is where the asset's content is downloaded from. */
type StoredAsset = Asset & { kind: MediaKind; url: string }

interface SystemAction {
  what: "shared" | "downloaded" | "viewed" | "saved" | "unlocked"
  name?: string
  mime?: string
}

declare global {
  var phone: Phone | undefined
}

export const standInPhone = (): Phone => (globalThis.phone ??= {})

export function report(action: SystemAction): void {
  standInPhone().done?.push(action)
}
