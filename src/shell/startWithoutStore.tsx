import { useEffect } from "react"
import { registerRootComponent, reloadAppAsync } from "expo"
import { Text, useColorScheme, View } from "react-native"
import { BACKGROUND_TASK_IDENTIFIER } from "@/core/constants"
import { appState } from "@/device/appState"
import { background } from "@/device/background"
import { openKV } from "@/device/kv"

/**
 * Runs in place of the app when the phone's key-value store cannot be opened. It uses nothing of the kit, because the
 * app's modules read that store while they load.
 */
export function startWithoutStore(error: unknown): void {
  // Define an empty background task, because the system would unregister a task that is not defined.
  background.define(BACKGROUND_TASK_IDENTIFIER, async () => {})
  registerRootComponent(() => <Failure reason={error instanceof Error ? error.message : String(error)} />)
}

function Failure({ reason }: { reason: string }) {
  const isDark = useColorScheme() === "dark"

  // This process may have begun as a background run before the first unlock, so the keystore may work by now.
  useEffect(() => {
    reloadIfReadable()
    return appState.subscribe(reloadIfReadable)
  }, [])

  return (
    <View style={{ flex: 1, justifyContent: "center", padding: 24, backgroundColor: isDark ? "black" : "white" }}>
      <Text style={{ textAlign: "center", color: isDark ? "white" : "black" }}>{reason}</Text>
    </View>
  )
}

function reloadIfReadable(): void {
  try {
    openKV()
    void reloadAppAsync()
  } catch {
    // The store is still unreadable, so the error stays on screen.
  }
}
