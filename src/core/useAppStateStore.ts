import { create } from "zustand"
import type { AppActivity } from "@/device/appState"

/** What the pieces of the shell tell each other. It outlives a sign-out: the app has been started only once. */
export const useAppStateStore = create<{
  appState: AppActivity
  /** The app lock covers the screen. */
  biometricVisible: boolean
  setupDone: boolean
}>(() => ({ appState: "active", biometricVisible: false, setupDone: false }))
