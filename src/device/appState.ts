/*
 * Maps React Native's app states to three values, for a single reading or for each change until
 * the returned function is called.
 */
import { AppState, type AppStateStatus } from "react-native"

export type AppActivity = "active" | "background" | "inactive"

/**
 * Any other status, including React Native's `unknown`, counts as background.
 */
const activity = (status: AppStateStatus): AppActivity =>
  status === "active" || status === "inactive" ? status : "background"

/** Reports whether the app is in the foreground. */
export const appState = {
  current: (): AppActivity => activity(AppState.currentState),
  subscribe(changed: (now: AppActivity) => void): () => void {
    const subscription = AppState.addEventListener("change", status => changed(activity(status)))
    return () => subscription.remove()
  }
}
