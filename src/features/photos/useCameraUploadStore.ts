import { createAccountStore } from "@/core/storage/accountData"

interface CameraUploadProgress {
  /** How many of the missing photos have reached the drive. The count is kept after a pass that left some behind. */
  syncState: { done: number; count: number }
  /** Why the platform or a full device refused a photo of the pass that `syncState` counts, in a text for the user. */
  refusal: string | null
  running: boolean
  /** A changed setting is waiting for its pass, which starts when the cooldown is over. */
  scheduled: boolean
  /** The last pass left nothing to upload. */
  synced: boolean
  /** Identifies the settings that `syncState` and `synced` apply to, as returned by `scopeOf`. */
  scope: string | null
}

export const useCameraUploadStore = createAccountStore<CameraUploadProgress>(() => ({
  syncState: { done: 0, count: 0 },
  refusal: null,
  running: false,
  scheduled: false,
  synced: false,
  scope: null
}))
