import { create } from "zustand"
import type { AppActivity } from "@/device/appState"

/** State shared by the parts of the shell. It describes the running app, so a sign-out does not reset it. */
export const useAppStateStore = create<{
  appState: AppActivity
  /** True while the app lock covers the screen. */
  biometricVisible: boolean
  setupDone: boolean
}>(() => ({ appState: "active", biometricVisible: false, setupDone: false }))
