import type { Album, Asset, MediaKind, MediaPermission } from "../media"

/**
 * What a browser lacks and a phone has. A test fills the record before the page loads or while it runs; every call reads
 * it anew. For everybody else it stays empty: a phone without these facilities.
 */
export interface Phone {
  biometrics?: { enrolled: boolean; succeeds: boolean }
  power?: { lowPowerMode: boolean; level: number; charging: boolean }
  /** `wifi` is the state of the radio, `type` the connection in use. */
  network?: { wifi: boolean; type?: "wifi" | "cellular" }
  media?: { permission: MediaPermission; albums: (Album & { assets: StoredAsset[] })[] }
  /** "Sharing is not available on this device." */
  shareSheet?: false
  /** What the app handed to the system, in order. Recorded only once a test has put a list here: it holds file names. */
  done?: Deed[]
  /** Set by the app: another app shares these files with it. */
  receive?: (files: { fileName: string; content: string | Uint8Array<ArrayBuffer> }[]) => Promise<void>
  /** Set by the app: what the system's scheduler does now and then. */
  runBackgroundTask?: () => Promise<void>
}

/** `url` is the address of its bytes. */
export type StoredAsset = Asset & { kind: MediaKind; url: string }

export interface Deed {
  what: "shared" | "downloaded" | "viewed" | "saved" | "unlocked"
  name?: string
  mime?: string
}

declare global {
  var phone: Phone | undefined
}

export const standIn = (): Phone => (globalThis.phone ??= {})

export function report(deed: Deed): void {
  standIn().done?.push(deed)
}
